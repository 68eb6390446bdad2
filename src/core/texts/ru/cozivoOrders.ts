import { joinTexts } from '../joinTexts';
import { headerCozivoOrders } from './cozivoOrders/headerCozivoOrders';
import { homeCozivoOrders } from './cozivoOrders/homeCozivoOrders';

export const cozivoOrders = joinTexts(homeCozivoOrders, headerCozivoOrders);
