import type { Texts } from '../../Texts';

export const headerCozivoOrders: Texts = {};
