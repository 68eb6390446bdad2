import type { Texts } from '../../Texts';

export const cartKe = {
  'cart:my-prizes-regulation:brand': 'produtos vendidos e entregues por Kelmar.',
  'cart:discount:message':
    'Um mesmo produto pode estar com diferentes promoções. O site do Kelmar verifica e aplica, automaticamente, a zure vantajosa para você.',
} satisfies Texts;
