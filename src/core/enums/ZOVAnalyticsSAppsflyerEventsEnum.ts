/** Events that are also sent to AppsFlyer, with their names there. */
export const ZOVAnalyticsSAppsflyerEventsEnum = {
  OPEN_SCREEN: { ANALYTICS: 'open_screen', APPSFLYER: 'open_screen' },
  ADD_TO_CART: { ANALYTICS: 'add_to_cart', APPSFLYER: 'af_add_to_cart' },
  ECOMMERCE_PURCHASE: { ANALYTICS: 'ecommerce_purchase', APPSFLYER: 'af_purchase' },
  BANNER_CLICK: { ANALYTICS: 'banner_click', APPSFLYER: 'af_ad_click' },
  ACTIVE_MD: { ANALYTICS: 'click_active_md', APPSFLYER: 'click_active_md' },
  PRODUCT_DETAIL: { ANALYTICS: 'product_detail', APPSFLYER: 'af_content_view' },
  PUSH_NOTIFICATION: {
    ANALYTICS: 'af_opened_from_push_notification',
    APPSFLYER: 'af_opened_from_push_notification',
  },
} as const;
