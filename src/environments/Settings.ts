/** Everything that differs between brands and environments. One build carries one such object. */
export interface Settings extends Endpoints, Pages {
  readonly BRAND: 'ru' | 'ke';
  /** The environment's name, given to the crash reporter. */
  readonly NAME: 'production' | 'sandbox';
  /** What the partner programme calls the environment. */
  readonly ENV_ORBY: string;
  /** "app" in the partner programme's own app; absent where it is shown inside this one. */
  readonly DIST?: 'app';
  readonly STOMP_DEBUG: boolean;
  /** Name and version of each library in the build. */
  readonly LIBRARY_VERSIONS: Readonly<Record<string, string>>;

  readonly STORE_ID: number;
  readonly E_BIT_STORE_ID: number;
  readonly MKP_SALES_CHANNEL: string;
  readonly GB_CHANNEL: string;
  /** Minutes that a fetched CMS page stays fresh. */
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

  /** Whom customers call when the app can't help, and the free number. */
  readonly CUSTOMER_SERVICE_NAME: string;
  readonly CUSTOMER_SERVICE_PHONE: string;

  /** The short address on printed brochures, which opens the digital one. */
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
  /** What the retail-media service calls the app. */
  readonly ADVERIO_PARTNER_ID: string;
  /** The same for the coins that the programme's points become. */
  readonly ORBY_COIN_SUBSCRIPTION_KEY: string;
  /** The payment gateway's keys. Nothing uses the private one: it must not lie in an app. */
  readonly PAGAR_ME_PUBLIC_KEY: string;
  readonly PAGAR_ME_PRIVATE_KEY: string;
  /**
   * For the attribution of the partner programme's own app: a prize was seen, and taken; points were exchanged, prizes
   * searched, an exchange cancelled.
   */
  readonly ORBY_PRIZE_EVENT: string;
  readonly ORBY_REDEMPTION_EVENT: string;
  readonly ORBY_EXCHANGE_EVENT: string;
  readonly ORBY_SEARCH_EVENT: string;
  readonly ORBY_CANCELLATION_EVENT: string;
  /** The app's name to that service, and the address that takes its crash reports. */
  readonly ORBY_ADJUST_TOKEN: string;
  readonly ORBY_DSN: string;
  /** For the challenge that proves a person: its site key, and the host under whose name it runs. */
  readonly RECAPTCHA_KEY: string;
  readonly APP_ID: string;
  /** What the app stores call that app. */
  readonly ORBY_APPLE_ID: string;
  readonly ORBY_ANDROID_PACKAGE: string;
  /** For the session recorder of the partner programme's own app. */
  readonly UXCAM_KEY: string;
  /** The URL scheme of the partner programme's own app, and its push service's files: for releases, and for trials. */
  readonly ORBY_SCHEME: string;
  readonly ORBY_PUSH_FILE: string;
  readonly ORBY_PUSH_TRIAL_FILE: string;
  /** Names this app to the gateway before the partner programme's back-end. */
  readonly ORBY_SUBSCRIPTION_KEY: string;
  /** The partner programme's telephone numbers as they are shown: for capitals, and toll-free for all other places. */
  readonly ORBY_PHONE_CAPITALS: string;
  readonly ORBY_PHONE_COUNTRY: string;
}

/** Base addresses without a trailing slash. */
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
  readonly URL_ORBY_COIN: string;
  readonly URL_PAGAR_ME: string;
  /** The partner programme's back-end; members, catalogue and content lie in paths of their own below. */
  readonly URL_ORBY: string;
  readonly E_BIT_URL: string;
  readonly ADVERIO_TRACKING_URL: string;
  readonly FLOODLIGHT_URL: string;
  readonly URL_LINX_EVENTS: string;
  readonly URL_STATIC_FILES: string;
  /** Remote configuration: a flat JSON object from key to text. */
  readonly URL_REMOTE_CONFIG: string;
  /** Where our own stand-ins for the vendors' SDKs report to, followed by "/" and the SDK's name. */
  readonly URL_VENDORS: string;
  /** The pictures of a browser's map; `{z}`, `{x}` and `{y}` stand for a tile's zoom and place. */
  readonly URL_MAP_TILES: string;
  /** A service of web fonts, for pages that are shown inside the app: its style sheets and its files. */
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
  /** Put before the address of a document to read it on Android. */
  readonly URL_WEBVIEW_DOCS: string;
  readonly URL_BLOG: string;
  readonly URL_DIGITAL_BROCHURE: string;
  /** The brand's web site, ending in "/". */
  readonly URL_ORIGIN: string;
  /** The web site's host alone. */
  readonly URL_SITE: string;
  /** A map on the web for who has no app for it, followed by latitude and longitude. */
  readonly URL_WEB_MAP: string;
  /** The maps to which the partner programme leads. */
  readonly URL_ORBY_MAPS: string;
  readonly URL_CEP: string;
  /** Where the card networks tell what each card brings. */
  readonly URL_VISA_BENEFITS: string;
  readonly URL_MASTERCARD_BENEFITS: string;
  /** The partner programme's web application for receipts, ending in "/". */
  readonly URL_TAX_RECEIPT: string;
  /** Where the partner programme's own app is to be had. */
  readonly URL_ORBY_ANDROID_STORE: string;
  readonly URL_ORBY_IOS_STORE: string;
  /** Its help centre. */
  readonly URL_ORBY_HELP: string;
  /** The partner programme's public web site. */
  readonly URL_ORBY_SITE: string;
  /** Where companies write to that want to join it: a "mailto:" address. */
  readonly URL_ORBY_PARTNERSHIPS: string;
  readonly URL_INSTAGRAM: string;
  readonly URL_YOUTUBE: string;
  readonly URL_TWITTER: string;
  readonly URL_FACEBOOK: string;
  readonly APPSFLYER_ONELINK_BASE_URL: string;
  /** A style sheet that brings the font of receipts; empty for the phone's own. */
  readonly URL_RECEIPT_FONT: string;
  /** What the attribution vendor's short links hold. */
  readonly APPSFLYER_SHORT_LINK_DOMAIN: string;
  /** What the short links of campaigns begin with. */
  readonly URL_APP_DYNAMIC_LINK_BASE: string;
}
