import { joinTables } from '@/utils/joinTables';

import { cartKe } from './ecom/cartKe';
import { paymentKe } from './ecom/paymentKe';
import { pdpKe } from './ecom/pdpKe';
import { scheduleKe } from './ecom/scheduleKe';

export const ecomKe = joinTables(cartKe, scheduleKe, pdpKe, paymentKe);
