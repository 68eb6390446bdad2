import { joinTables } from '@/utils/joinTables';

import { cartRu } from './ecom/cartRu';
import { paymentRu } from './ecom/paymentRu';
import { pdpRu } from './ecom/pdpRu';
import { scheduleRu } from './ecom/scheduleRu';

export const ecomRu = joinTables(cartRu, scheduleRu, pdpRu, paymentRu);
