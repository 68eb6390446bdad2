import type { Texts } from '../../Texts';

export const homeCozivoOrders = {
  'home:how-to-withdraw': 'Como retirar',
  'home:preparation-time': 'Tempo de preparo',
} satisfies Texts;
