import type { Texts } from '../../Texts';

export const myPrizesKe = {
  'my-prizes:home-buttons:earn-brand': 'Ganhe no Kelmar',
} satisfies Texts;
