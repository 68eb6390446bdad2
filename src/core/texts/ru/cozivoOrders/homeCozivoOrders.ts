import type { Texts } from '../../Texts';

export const homeCozivoOrders: Texts = {};
