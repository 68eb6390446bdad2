import { joinTexts } from '../joinTexts';
import { cartRu } from './ecom/cartRu';
import { paymentRu } from './ecom/paymentRu';
import { pdpRu } from './ecom/pdpRu';
import { scheduleRu } from './ecom/scheduleRu';

export const ecomRu = joinTexts(cartRu, scheduleRu, pdpRu, paymentRu);
