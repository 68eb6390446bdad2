import { joinTexts } from '../joinTexts';
import { cartKe } from './ecom/cartKe';
import { paymentKe } from './ecom/paymentKe';
import { pdpKe } from './ecom/pdpKe';
import { scheduleKe } from './ecom/scheduleKe';

export const ecomKe = joinTexts(cartKe, scheduleKe, pdpKe, paymentKe);
