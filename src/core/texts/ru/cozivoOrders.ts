import type { Texts } from '../Texts';
import { headerCozivoOrders } from './cozivoOrders/headerCozivoOrders';
import { homeCozivoOrders } from './cozivoOrders/homeCozivoOrders';

export const cozivoOrders: Texts = {
  ...homeCozivoOrders,
  ...headerCozivoOrders,
};
