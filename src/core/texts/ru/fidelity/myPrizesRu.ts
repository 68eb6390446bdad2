import type { Texts } from '../../Texts';

export const myPrizesRu = {
  'my-prizes:home-buttons:earn-brand': 'Ganhe no Ruvena',
} satisfies Texts;
