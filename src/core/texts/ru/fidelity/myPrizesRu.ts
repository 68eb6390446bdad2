import type { Texts } from '../../Texts';

export const myPrizesRu: Texts = {
  'my-prizes:home-buttons:earn-brand': 'Ganhe no Ruvena',
};
