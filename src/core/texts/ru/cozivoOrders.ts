import { joinTables } from '@/utils/joinTables';

import { headerCozivoOrders } from './cozivoOrders/headerCozivoOrders';
import { homeCozivoOrders } from './cozivoOrders/homeCozivoOrders';

export const cozivoOrders = joinTables(homeCozivoOrders, headerCozivoOrders);
