import type { Texts } from '../../Texts';

export const myPrizesKe: Texts = {
  'my-prizes:home-buttons:earn-brand': 'Ganhe no Kelmar',
};
