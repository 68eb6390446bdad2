import type { Texts } from '../Texts';
import { cartRu } from './ecom/cartRu';
import { paymentRu } from './ecom/paymentRu';
import { pdpRu } from './ecom/pdpRu';
import { scheduleRu } from './ecom/scheduleRu';

export const ecomRu: Texts = {
  ...cartRu,
  ...scheduleRu,
  ...pdpRu,
  ...paymentRu,
};
