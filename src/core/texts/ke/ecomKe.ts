import type { Texts } from '../Texts';
import { cartKe } from './ecom/cartKe';
import { paymentKe } from './ecom/paymentKe';
import { pdpKe } from './ecom/pdpKe';
import { scheduleKe } from './ecom/scheduleKe';

export const ecomKe: Texts = {
  ...cartKe,
  ...scheduleKe,
  ...pdpKe,
  ...paymentKe,
};
