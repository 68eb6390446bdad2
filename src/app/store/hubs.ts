import type { Hub } from '@/core/hub';
import { ecomCore } from '@/core/shop';
import { account } from '@/features/account';
import { bestSellers } from '@/features/catalogue/bestSellers';
import { bought } from '@/features/catalogue/bought';
import { categories } from '@/features/catalogue/categories';
import { offers } from '@/features/catalogue/offers';
import { productDetail } from '@/features/catalogue/productDetail';
import { search } from '@/features/catalogue/search';
import { specialProduct } from '@/features/catalogue/specialProduct';
import { sponsoredProducts } from '@/features/catalogue/sponsoredProducts';
import { address } from '@/features/checkout/address';
import { cart } from '@/features/checkout/cart';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { ebit } from '@/features/checkout/ebit';
import { myCards } from '@/features/checkout/myCards';
import { payment } from '@/features/checkout/payment';
import { pix } from '@/features/checkout/pix';
import { schedule } from '@/features/checkout/schedule';
import { stamps } from '@/features/checkout/stamps';
import { creditCard } from '@/features/creditCard';
import { homeModules } from '@/features/home/homeModules';
import { dynamicLink } from '@/features/home/links';
import { myOrders } from '@/features/orders/myOrders';
import { banners } from '@/features/promotions/banners';
import { guidedPurchaseFidelity } from '@/features/promotions/discountsTab';
import { events } from '@/features/promotions/events';
import { promotions } from '@/features/promotions/leaflets';
import { guidedPurchase } from '@/features/promotions/personalOffers';
import { guidedPurchaseStore } from '@/features/promotions/shopOffers';
import { memberGetMember } from '@/features/rewards/memberGetMember';
import { partnerProgramme } from '@/features/rewards/partnerProgramme';
import { prize } from '@/features/rewards/prize';
import { prizeCancelation } from '@/features/rewards/prizeCancelation';
import { prizeMissions } from '@/features/rewards/prizeMissions';
import { prizeRedeem } from '@/features/rewards/prizeRedeem';
import { wallet } from '@/features/rewards/wallet';
import { qrReader } from '@/features/scan/qrReader';
import { scanCart } from '@/features/scan/scanCart';
import { scanMenuCoffee } from '@/features/scan/scanMenuCoffee';
import { scanMyCards } from '@/features/scan/scanMyCards';
import { scanOrders } from '@/features/scan/scanOrders';
import { scanPayment } from '@/features/scan/scanPayment';
import { scanProduct } from '@/features/scan/scanProduct';
import { scanProductDetail } from '@/features/scan/scanProductDetail';
import { scanStore } from '@/features/scan/scanStore';
import { shopAndGo } from '@/features/scan/shopAndGo';
import { scheduledPurchase } from '@/features/shops/scheduledPurchase';
import { shopBanners } from '@/features/shops/shopBanners';
import { storeHome } from '@/features/shops/storeHome';
import { expressCashier } from '@/features/stores/expressCashier';
import { avaiableFeatures } from '@/features/stores/nearestStore';
import { taxCoupon } from '@/features/stores/receipts';
import { consumptionHabit } from '@/features/stores/savings';
import { store } from '@/features/stores/storeFinder';
import { mobilePayment } from '@/features/stores/tillIdentification';
import { preferences } from '@/features/stores/tillPreferences';
import { chatbot } from '@/features/support/chatbot';
import { faq } from '@/features/support/faq';
import { inappReview } from '@/features/support/inappReview';
import { notification } from '@/features/support/notification';
import { research } from '@/features/support/research';

import { core, shell } from './core';

/** The hubs of all areas, in the order in which their sagas start. */
export const hubs: readonly Hub[] = [
  core,
  shell,
  account,
  dynamicLink,
  ecomCore,
  homeModules,
  banners,
  notification,
  faq,
  chatbot,
  research,
  inappReview,
  promotions,
  address,
  events,
  deliveryOptions,
  cart,
  schedule,
  creditCard,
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
  expressCashier,
  taxCoupon,
  consumptionHabit,
  bought,
  search,
  sponsoredProducts,
  categories,
  storeHome,
  shopBanners,
  myOrders,
  productDetail,
  offers,
  bestSellers,
  specialProduct,
  scheduledPurchase,
  stamps,
  partnerProgramme,
  prize,
  prizeMissions,
  wallet,
  memberGetMember,
  prizeRedeem,
  prizeCancelation,
  qrReader,
  scanCart,
  scanProduct,
  scanStore,
  scanProductDetail,
  scanMenuCoffee,
  scanOrders,
  shopAndGo,
  scanPayment,
  scanMyCards,
];
