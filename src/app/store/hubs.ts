import type { Hub } from '@/core/hub';
import { account } from '@/features/account';
import { address } from '@/features/address';
import { avaiableFeatures } from '@/features/avaiableFeatures';
import { banners } from '@/features/banners';
import { bestSellers } from '@/features/bestSellers';
import { bought } from '@/features/bought';
import { cart } from '@/features/cart';
import { categories } from '@/features/categories';
import { deliveryOptions } from '@/features/deliveryOptions';
import { dynamicLink } from '@/features/dynamicLink';
import { ebit } from '@/features/ebit';
import { ecomCore } from '@/features/ecomCore';
import { events } from '@/features/events';
import { guidedPurchase } from '@/features/guidedPurchase';
import { guidedPurchaseFidelity } from '@/features/guidedPurchaseFidelity';
import { guidedPurchaseStore } from '@/features/guidedPurchaseStore';
import { homeModules } from '@/features/homeModules';
import { mobilePayment } from '@/features/mobilePayment';
import { myCards } from '@/features/myCards';
import { myOrders } from '@/features/myOrders';
import { notification } from '@/features/notification';
import { nurOffer } from '@/features/nurOffer';
import { offers } from '@/features/offers';
import { payment } from '@/features/payment';
import { pix } from '@/features/pix';
import { preferences } from '@/features/preferences';
import { productDetail } from '@/features/productDetail';
import { promotions } from '@/features/promotions';
import { schedule } from '@/features/schedule';
import { scheduledPurchase } from '@/features/scheduledPurchase';
import { search } from '@/features/search';
import { specialProduct } from '@/features/specialProduct';
import { sponsoredProducts } from '@/features/sponsoredProducts';
import { stamps } from '@/features/stamps';
import { store } from '@/features/store';
import { storeHome } from '@/features/storeHome';
import { taxCoupon } from '@/features/taxCoupon';

import { core, shell } from './core';

/** Every area of the app, in the order in which its sagas start. */
export const hubs: readonly Hub[] = [
  core,
  shell,
  account,
  dynamicLink,
  ecomCore,
  homeModules,
  banners,
  notification,
  promotions,
  address,
  events,
  deliveryOptions,
  cart,
  schedule,
  nurOffer,
  myCards,
  payment,
  pix,
  ebit,
  guidedPurchase,
  guidedPurchaseFidelity,
  guidedPurchaseStore,
  mobilePayment,
  preferences,
  store,
  avaiableFeatures,
  taxCoupon,
  bought,
  search,
  sponsoredProducts,
  categories,
  storeHome,
  myOrders,
  productDetail,
  offers,
  bestSellers,
  specialProduct,
  scheduledPurchase,
  stamps,
];
