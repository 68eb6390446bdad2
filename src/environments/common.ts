import pkg from '../../package.json';

/** What both brands and all environments share unless they say otherwise. */
export const common = {
  LIBRARY_VERSIONS: pkg.dependencies as Readonly<Record<string, string>>,
  STOMP_DEBUG: false,
  PAGAR_ME_PRIVATE_KEY: '',
  ORBY_SCHEME: 'com.example.orby',
  ORBY_PUSH_FILE: 'pushio_config.json',
  ORBY_PUSH_TRIAL_FILE: 'pushio_config_trial.json',
  E_BIT_STORE_ID: 904,
  MKP_SALES_CHANNEL: 'catalogmkp',
  CMS_PAGE_TTL: 5,
  CMS_PAGE_ECOM_ID: '614a055ba9288b38732a4d5b',
  CMS_PAGE_ADEGA_ID: '616791ac7c71106fd08ac8c0',
  SAME_HOUR_SLIDE_BANNER_GROUP_ID: '617849decde06d0018408cd9',
  SAME_HOUR_SUPER_BANNER_GROUP_ID: '617996c2319f0a00180cd6aa',
  COZIVO_SLIDE_BANNER_GROUP_ID: '61fab769b6ea9700127fff4c',
  COZIVO_SUPER_BANNER_GROUP_ID: '61fab79db6ea9700127fff4d',
  APP_PRODUCT_SCHEDULED_PURCHASE: 'Scheduled Purchase',
  APP_PRODUCT_COZIVO_ORDERS: 'cozivo',
  APP_PRODUCT_SAME_HOUR: 'same-hour',
  APP_PRODUCT_NUR_OPEN_BANKING: 'NUR Open Banking',
  IS_NAL_ACTIVE: true,
  LOCAL_FEATURE_TOGGLE_ENABLED: false,
  IS_SPONSORED_ACTIVE: true,
  IS_ANIMATED: true,
  SHOULD_CHECK_AVAILABLE_FEATURES_FOR_EXPRESS_CASHIER: false,
} as const;
