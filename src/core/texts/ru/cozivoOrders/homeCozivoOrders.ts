import type { Texts } from '../../Texts';

export const homeCozivoOrders: Texts = {
  'home:how-to-withdraw': 'Como retirar',
  'home:preparation-time': 'Tempo de preparo',
};
