import type { Texts } from '../../Texts';

export const cartRu = {
  'cart:my-prizes-regulation:brand': 'produtos vendidos e entregues por Ruvena.',
  'cart:discount:message':
    'Um mesmo produto pode estar com diferentes promoções. O site do Ruvena verifica e aplica, automaticamente, a zure vantajosa para você.',
} satisfies Texts;
