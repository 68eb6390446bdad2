/** Settings that differ between brands and environments. Each build contains one such object. */
export interface Settings extends Endpoints, Pages {
  readonly BRAND: 'ru' | 'ke';
  /** Name of the environment in crash reports. */
  readonly NAME: 'production' | 'sandbox';
  /** Name of the environment in the partner programme. */
  readonly ENV_ORBY: string;
  /** "app" in builds of the partner programme's own app; undefined when it is embedded in this one. */
  readonly DIST?: 'app';
  readonly STOMP_DEBUG: boolean;
  /** Name and version of each library in the build. */
  readonly LIBRARY_VERSIONS: Readonly<Record<string, string>>;

  readonly STORE_ID: number;
  readonly E_BIT_STORE_ID: number;
  readonly MKP_SALES_CHANNEL: string;
  readonly GB_CHANNEL: string;
  /** Minutes for which a fetched CMS page is cached. */
  readonly CMS_PAGE_TTL: number;
  readonly CMS_PAGE_ECOM_ID: string;
  readonly CMS_PAGE_ADEGA_ID: string;
  readonly SAME_HOUR_SLIDE_BANNER_GROUP_ID: string;
  readonly SAME_HOUR_SUPER_BANNER_GROUP_ID: string;
  readonly COZIVO_SLIDE_BANNER_GROUP_ID: string;
  readonly COZIVO_SUPER_BANNER_GROUP_ID: string;

  readonly APP_PRODUCT_ECOM: string;
  readonly APP_PRODUCT_FIDELITY: string;
  readonly APP_PRODUCT_SCAN_AND_GO: string;
  readonly APP_PRODUCT_SHOP_AND_GO: string;
  readonly APP_PRODUCT_SCHEDULED_PURCHASE: string;
  readonly APP_PRODUCT_COZIVO_ORDERS: string;
  readonly APP_PRODUCT_SAME_HOUR: string;
  readonly APP_PRODUCT_NUR_OPEN_BANKING: string;

  /** Name and toll-free number of the customer service. */
  readonly CUSTOMER_SERVICE_NAME: string;
  readonly CUSTOMER_SERVICE_PHONE: string;

  /** Short URL on printed brochures that opens the digital one. */
  readonly URL_BROCHURE_SHORT_LINK?: string;

  readonly IS_NAL_ACTIVE: boolean;
  readonly LOCAL_FEATURE_TOGGLE_ENABLED: boolean;
  readonly IS_SPONSORED_ACTIVE: boolean;
  readonly IS_ANIMATED: boolean;
  readonly SHOULD_CHECK_AVAILABLE_FEATURES_FOR_EXPRESS_CASHIER: boolean;

  readonly AUTH_KEY: string;
  readonly APPSFLYER_KEY: string;
  readonly APPSFLYER_IOS_APP_ID: string;
  readonly APPSFLYER_ANDROID_APP_ID: string;
  readonly DSN_SENTRY: string;
  readonly SMARTLOOK_KEY: string;
  readonly LINX_API_KEY: string;
  readonly GOOGLE_SIGNIN_WEB_CLIENT_ID: string;
  readonly ADOBE_ANALYTICS_ID: string;
  readonly GTM_CONTAINER: string;
  readonly FLOODLIGHT_ID: string;
  readonly FLOODLIGHT_CAT: string;
  readonly ADVERIO_UNIT_ID: string;
  /** Id of the app at the retail-media service. */
  readonly ADVERIO_PARTNER_ID: string;
  /** Like `ORBY_SUBSCRIPTION_KEY`, for the coins that members convert points into. */
  readonly ORBY_COIN_SUBSCRIPTION_KEY: string;
  /** Keys of the payment gateway. The private one is unused: an app must not contain it. */
  readonly PAGAR_ME_PUBLIC_KEY: string;
  readonly PAGAR_ME_PRIVATE_KEY: string;
  /**
   * Attribution events of the partner programme's standalone app: prize viewed, prize redeemed, points exchanged, prizes
   * searched, recommended prize pressed, exchange cancelled.
   */
  readonly ORBY_PRIZE_EVENT: string;
  readonly ORBY_REDEMPTION_EVENT: string;
  readonly ORBY_EXCHANGE_EVENT: string;
  readonly ORBY_SEARCH_EVENT: string;
  readonly ORBY_RECOMMENDATION_EVENT: string;
  readonly ORBY_CANCELLATION_EVENT: string;
  /** The app's token at the attribution service, and the address for its crash reports. */
  readonly ORBY_ADJUST_TOKEN: string;
  readonly ORBY_DSN: string;
  /** Site key of the reCAPTCHA, and the host that it is registered for. */
  readonly RECAPTCHA_KEY: string;
  readonly APP_ID: string;
  /** Ids of the partner programme's own app in the app stores. */
  readonly ORBY_APPLE_ID: string;
  readonly ORBY_ANDROID_PACKAGE: string;
  /** Key of the session recorder in the partner programme's own app. */
  readonly UXCAM_KEY: string;
  /**
   * URL scheme of the partner programme's own app, and the configuration files of its push service, for releases and
   * for test builds.
   */
  readonly ORBY_SCHEME: string;
  readonly ORBY_PUSH_FILE: string;
  readonly ORBY_PUSH_TRIAL_FILE: string;
  /** Identifies this app at the API gateway of the partner programme's back-end. */
  readonly ORBY_SUBSCRIPTION_KEY: string;
  /** Phone numbers of the partner programme, as displayed: for capitals, and toll-free for other places. */
  readonly ORBY_PHONE_CAPITALS: string;
  readonly ORBY_PHONE_COUNTRY: string;
}

/** Base URLs, without a trailing slash. */
export interface Endpoints {
  readonly URL_STOMP: string;
  readonly URL_LOGIN: string;
  readonly URL_FIDELITY: string;
  readonly URL_DISCOUNT: string;
  readonly URL_FOCUSED_DISCOUNT: string;
  readonly URL_ECOMMERCE: string;
  readonly URL_EXPRESS_CHECKOUT: string;
  readonly URL_STORE: string;
  readonly URL_PRODUCT: string;
  readonly URL_IMAGE: string;
  readonly URL_IMAGE_NEW: string;
  readonly URL_SEARCH: string;
  readonly URL_MOB: string;
  readonly URL_SETTINGS: string;
  readonly URL_THEMES: string;
  readonly URL_PROMOTIONS: string;
  readonly URL_INFORMATION: string;
  readonly URL_CLIENT: string;
  readonly URL_NOTIFICATION: string;
  readonly URL_NOTIFICATION_API: string;
  readonly URL_SPECIAL: string;
  readonly URL_MOBILEPAYMENT: string;
  readonly URL_MOBILEPAYMENT_INFORMATION: string;
  readonly URL_SCHEDULED_PURCHASE: string;
  readonly URL_BANNER: string;
  readonly URL_EVENTS: string;
  readonly URL_RESEARCH: string;
  readonly URL_MEMBER_GET_MEMBER: string;
  readonly URL_HOME_MODULES: string;
  readonly URL_GUIDED_PURCHASE: string;
  readonly URL_CHATBOT: string;
  readonly URL_MY_PRIZES: string;
  readonly URL_CASHBACK: string;
  readonly URL_CONSUMPTION_HABIT: string;
  readonly URL_ORBY_COIN: string;
  readonly URL_PAGAR_ME: string;
  /** Back-end of the partner programme. Members, catalogue and content have their own paths below it. */
  readonly URL_ORBY: string;
  readonly E_BIT_URL: string;
  readonly ADVERIO_TRACKING_URL: string;
  readonly FLOODLIGHT_URL: string;
  readonly URL_LINX_EVENTS: string;
  readonly URL_STATIC_FILES: string;
  /** Remote config file: a flat JSON object with string values. */
  readonly URL_REMOTE_CONFIG: string;
  /** Base URL for the app's replacements of vendor SDKs, which append "/" and the SDK's name. */
  readonly URL_VENDORS: string;
  /** Map tiles in a browser, with the placeholders `{z}`, `{x}` and `{y}`. */
  readonly URL_MAP_TILES: string;
  /** Web font service for pages shown in the app: URL of the style sheets and of the font files. */
  readonly URL_FONT_SERVICE: string;
  readonly URL_FONT_FILES: string;
}

export interface Pages {
  readonly URL_WEBVIEW_ECOMMERCE: string;
  readonly URL_WEBVIEW_ADEGA: string;
  readonly URL_VINORRA: string;
  readonly URL_WEBVIEW_SCHEDULED_PURCHASE: string;
  readonly URL_WEBVIEW_PRE_APPROVED_NUR: string;
  readonly URL_WEBVIEW_NUR: string;
  readonly URL_WEBVIEW_COZIVO_ORDERS: string;
  /** Prefix for a document's URL, to display the document on Android. */
  readonly URL_WEBVIEW_DOCS: string;
  readonly URL_BLOG: string;
  readonly URL_DIGITAL_BROCHURE: string;
  /** The brand's website, with a trailing slash. */
  readonly URL_ORIGIN: string;
  /** Host of the brand's website. */
  readonly URL_SITE: string;
  /** Web map for customers without a maps app, followed by latitude and longitude. */
  readonly URL_WEB_MAP: string;
  /** Maps that the partner programme links to. */
  readonly URL_ORBY_MAPS: string;
  readonly URL_CEP: string;
  /** The card networks' pages about the benefits of their cards. */
  readonly URL_VISA_BENEFITS: string;
  readonly URL_MASTERCARD_BENEFITS: string;
  /** Web app of the partner programme for receipts, with a trailing slash. */
  readonly URL_TAX_RECEIPT: string;
  /** Download pages of the partner programme's own app. */
  readonly URL_ORBY_ANDROID_STORE: string;
  readonly URL_ORBY_IOS_STORE: string;
  /** Help centre of the partner programme's own app. */
  readonly URL_ORBY_HELP: string;
  /** Public website of the partner programme. */
  readonly URL_ORBY_SITE: string;
  /** "mailto:" address for companies that want to join the partner programme. */
  readonly URL_ORBY_PARTNERSHIPS: string;
  readonly URL_INSTAGRAM: string;
  readonly URL_YOUTUBE: string;
  readonly URL_TWITTER: string;
  readonly URL_FACEBOOK: string;
  readonly APPSFLYER_ONELINK_BASE_URL: string;
  /** Style sheet with the font of receipts; empty to use the system's font. */
  readonly URL_RECEIPT_FONT: string;
  /** Domain of the attribution vendor's short links. */
  readonly APPSFLYER_SHORT_LINK_DOMAIN: string;
  /** Base URL of campaigns' short links. */
  readonly URL_APP_DYNAMIC_LINK_BASE: string;
}
