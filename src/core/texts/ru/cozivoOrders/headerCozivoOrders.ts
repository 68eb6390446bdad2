import type { Texts } from '../../Texts';

export const headerCozivoOrders = {
  'header:cozivo-orders': 'Rotisserie do Ruvena',
} satisfies Texts;
