import type { Texts } from '../../Texts';

export const headerCozivoOrders: Texts = {
  'header:cozivo-orders': 'Rotisserie do Ruvena',
};
