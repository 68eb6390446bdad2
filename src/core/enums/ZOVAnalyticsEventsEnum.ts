import { ZOVGuidedPurchaseAnalyticsEventsEnum } from './ZOVGuidedPurchaseAnalyticsEventsEnum';
import { ZOVSignupAnalyticsEventsEnum } from './ZOVSignupAnalyticsEventsEnum';

/** Event names: the app's own (`ANALYTICS`), and those for tracking SDKs that use other ones. */
export const ZOVAnalyticsEventsEnum = {
  ...ZOVGuidedPurchaseAnalyticsEventsEnum,

  OPEN_SCREEN: { ANALYTICS: 'open_screen', APPSFLYER: 'open_screen', FIREBASE: 'open_screen' },
  PRODUCT_DETAIL: { ANALYTICS: 'product_detail', ADVERIO: 'PRODUCT' },
  ECOMMERCE_PURCHASE: { ANALYTICS: 'ecommerce_purchase', ADVERIO: 'PURCHASE' },
  ADD_TO_CART: { ANALYTICS: 'add_to_cart', ADOBE: 'cartAdd', ADVERIO: 'ADD_TO_BASKET' },
  SHIPPING_SELECT: { ANALYTICS: 'shippingSelect' },
  SHIPPING_IMPRESSION: { ANALYTICS: 'shippingImpression' },
  PROMOTION: {
    ACTIVATE: { ANALYTICS: 'click_active_md', APPSFLYER: 'click_active_md', ADOBE: 'activatePromotion' },
    ACTIVATE_ALL: { ANALYTICS: 'click_active_all_promotions', ADOBE: 'activatePromotion' },
  },
  INTERACTION: { ANALYTICS: 'interaction' },
  REBUY: { ANALYTICS: 'rebuy', ADOBE: 'rebuy' },

  SPONSORED_SEARCH: { ANALYTICS: 'sponsored_search', ADVERIO: 'SEARCH' },
  SPONSORED_CATEGORY: { ANALYTICS: 'list_product', ADVERIO: 'LIST_PRODUCT' },

  LOGIN: { ANALYTICS: 'login' },

  BANNER_CLICK: { ANALYTICS: 'banner_click', ADOBE: 'bannerClick', APPSFLYER: 'af_ad_click' },
  BANNER_IMPRESSION: { ANALYTICS: 'banner_impression', ADOBE: 'bannerImpression' },

  ...ZOVSignupAnalyticsEventsEnum,

  SEARCH: { ANALYTICS: 'search', ADOBE: 'search' },
} as const;
