/** Feature names in the e-commerce back-end's list and in `features` of the settings file. */
export const ZOVFeaturesEnum = {
  BANNER_EVENT_API: 'eventBannerApi',
  BANNER_HOME_API: 'homeBannerApi',
  BANNER_ECOM_API: 'ecomBannerApi',
  CHATBOT_HOME: 'CHATBOT_HOME',
  CHATBOT_LOGIN: 'CHATBOT_LOGIN',
  CHATBOT_CONTACT_US: 'CHATBOT_CONTACT_US',
  USE_NUR_FIRST_PURCHASE: 'USE_NUR_FIRST_PURCHASE',
  GUIDED_PURCHASE_MASSIVE_ACTIVATION: 'massiveActivation',
  CASHBACK: 'cashback',
  USE_NUR_OPEN_BANKING: 'USE_NUR_OPEN_BANKING',
  DISABLE_MY_FAVORITES: 'DISABLE_MY_FAVORITES',
} as const;
export type ZOVFeaturesEnum = (typeof ZOVFeaturesEnum)[keyof typeof ZOVFeaturesEnum];
