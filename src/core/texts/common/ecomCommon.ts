/*
 * Joins the shop's tables into one, which `common` then joins with the texts of other areas.
 */
import { joinTables } from '@/utils/joinTables';

import { cardProductCommon } from './ecom/cardProductCommon';
import { cartCommon } from './ecom/cartCommon';
import { couponCommon } from './ecom/couponCommon';
import { deliveryCommon } from './ecom/deliveryCommon';
import { orderCommon } from './ecom/orderCommon';
import { orderTracking } from './ecom/orderTracking';
import { paymentCommon } from './ecom/paymentCommon';
import { pdpCommon } from './ecom/pdpCommon';
import { productsListCommon } from './ecom/productsListCommon';
import { scheduleCommon } from './ecom/scheduleCommon';
import { searchFiltersCommon } from './ecom/searchFiltersCommon';

/**
 * The tables share no keys at present, so their order has no effect. If two tables did define the
 * same key, the later one would win.
 */
export const ecomCommon = joinTables(
  scheduleCommon,
  couponCommon,
  cartCommon,
  orderTracking,
  paymentCommon,
  pdpCommon,
  deliveryCommon,
  cardProductCommon,
  orderCommon,
  productsListCommon,
  searchFiltersCommon,
);
