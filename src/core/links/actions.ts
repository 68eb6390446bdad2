const typeOf = <Name extends string>(name: Name) => `DYNAMIC_LINK.${name}` as const;

export const REDIRECT_DEEP_LINK = typeOf('REDIRECT_DEEP_LINK');
export const START_DEEP_LINK = typeOf('START_DEEP_LINK');
export const CONTINUE_DEEP_LINK = typeOf('CONTINUE_DEEP_LINK');
export const CONTINUE_DEEP_LINK_TYPE_AUTHORIZED = typeOf('CONTINUE_DEEP_LINK_TYPE_AUTHORIZED');
export const BEFORE_DELIVERY_OPTION_DEEP_LINK = typeOf('BEFORE_DELIVERY_OPTION_DEEP_LINK');
export const AFTER_DELIVERY_OPTION_DEEP_LINK = typeOf('AFTER_DELIVERY_OPTION_DEEP_LINK');
export const DEEP_LINK_ECOMMERCE = typeOf('DEEP_LINK_ECOMMERCE');
export const DEEP_LINK_ADEGA = typeOf('DEEP_LINK_ADEGA');
export const DEEP_LINK_GUIDED_PURCHASE_FIDELITY = typeOf('DEEP_LINK_GUIDED_PURCHASE_FIDELITY');
export const DEEP_LINK_MY_PRIZES = typeOf('DEEP_LINK_MY_PRIZES');
export const DEEP_LINK_MOBILE_PAYMENT = typeOf('DEEP_LINK_MOBILE_PAYMENT');
export const DEEP_LINK_EXPRESS_CASHIER = typeOf('DEEP_LINK_EXPRESS_CASHIER');
export const DEEP_LINK_TELVO_DELIVERY = typeOf('DEEP_LINK_TELVO_DELIVERY');
export const DEEP_LINK_FAQ = typeOf('DEEP_LINK_FAQ');
export const DEEP_LINK_RESEARCH = typeOf('DEEP_LINK_RESEARCH');
export const DEEP_LINK_RESET_PASSWORD = typeOf('DEEP_LINK_RESET_PASSWORD');
export const DEEP_LINK_MGM = typeOf('DEEP_LINK_MGM');
export const DEEP_LINK_SIGN_UP = typeOf('DEEP_LINK_SIGN_UP');

/** A parsed deep link, as passed to the areas that open it. */
export interface LinkPayload {
  /** Path after the key: "produto/123" for "/meus-premios/produto/123". */
  readonly detailUrl: string;
  readonly queryObject: Readonly<Record<string, string>>;
  readonly link: string;
  /** Key of the link, its first path segment. */
  readonly productUrl: string;
  /** Path from the key on, with the query but without a preceding store variant. */
  readonly ecomPathUrl: string;
}

/** Deep link data from the attribution service. */
export interface AttributionRecord {
  readonly af_dp?: string | undefined;
  readonly af_custom_parameters?: string | undefined;
  readonly [field: string]: unknown;
}

/** Opens a deep link of any source. */
export const redirectDeepLink = (link: string | AttributionRecord | null | undefined) =>
  ({ type: REDIRECT_DEEP_LINK, payload: link }) as const;
export const startDeepLink = () => ({ type: START_DEEP_LINK }) as const;
/** Dispatched when a shop's home is shown, to open a deep link that waits for it. */
export const continueWithDeepLink = () => ({ type: CONTINUE_DEEP_LINK }) as const;
/** Dispatched when the loyalty home is shown, to open a deep link that waits for the sign-in. */
export const continueDeepLinkTypeAuthorized = () => ({ type: CONTINUE_DEEP_LINK_TYPE_AUTHORIZED }) as const;
/** Dispatched when the customer is asked to choose a delivery option: shop links wait from now on. */
export const beforeDeliveryOptionDeepLink = () => ({ type: BEFORE_DELIVERY_OPTION_DEEP_LINK }) as const;
/** Dispatched when a delivery option is selected: shop links open directly from now on. */
export const afterDeliveryOptionDeepLink = () => ({ type: AFTER_DELIVERY_OPTION_DEEP_LINK }) as const;

type ShopLink = Partial<Pick<LinkPayload, 'link' | 'productUrl' | 'ecomPathUrl'>>;

export const deepLinksEcommerce = (payload: ShopLink) => ({ type: DEEP_LINK_ECOMMERCE, payload }) as const;
export const deepLinksAdega = (payload: ShopLink & { readonly adegaPathUrl?: string }) =>
  ({ type: DEEP_LINK_ADEGA, payload }) as const;

const creatorOf =
  <Type extends string>(type: Type) =>
  (payload: Partial<LinkPayload> = {}) =>
    ({ type, payload }) as const;

export const deepLinkGuidedPurchaseFidelity = creatorOf(DEEP_LINK_GUIDED_PURCHASE_FIDELITY);
export const deepLinkMyPrizes = creatorOf(DEEP_LINK_MY_PRIZES);
export const deepLinkMobilePayment = creatorOf(DEEP_LINK_MOBILE_PAYMENT);
export const deepLinkExpressCashier = creatorOf(DEEP_LINK_EXPRESS_CASHIER);
export const deepLinkTelvoDelivery = creatorOf(DEEP_LINK_TELVO_DELIVERY);
export const deepLinksFAQ = creatorOf(DEEP_LINK_FAQ);
export const deepLinkResearch = creatorOf(DEEP_LINK_RESEARCH);
export const deepLinkResetPassword = creatorOf(DEEP_LINK_RESET_PASSWORD);
export const deepLinkMGM = creatorOf(DEEP_LINK_MGM);
export const deepLinkSignUp = creatorOf(DEEP_LINK_SIGN_UP);
