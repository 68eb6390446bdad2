import type { ActionsOf } from '@/core/ActionsOf';
import type { TypedCard } from '@/core/navigation/scanAndGoStack';
import type { ScanCartState } from '@/features/scan/scanCart/CartReducer';
import type { ScanStoreState } from '@/features/scan/scanStore/StoreReducer';

import type { ScanPaymentMethod } from './paymentMethods';
import type { ScanPaymentState } from './PaymentReducer';

type Id = string | number;
const typeOf = <Name extends string>(name: Name) => `SCAN_PAYMENT.${name}` as const;

export const VALIDATE_CHECKOUT = typeOf('GET_STORE_INFO');
export const VALIDATE_CHECKOUT_SUCCESS = typeOf('VALIDATE_CHECKOUT_SUCCESS');
export const VALIDATE_CHECKOUT_FAILED = typeOf('VALIDATE_CHECKOUT_FAILED');
export const UPDATE_BAGS_AND_VALIDATE_CHECKOUT = typeOf('UPDATE_BAGS_AND_VALIDATE_CHECKOUT');
export const GET_PAYMENT_OPTIONS = typeOf('GET_PAYMENT_OPTIONS');
export const GET_PAYMENT_OPTIONS_SUCCESS = typeOf('GET_PAYMENT_OPTIONS_SUCCESS');
export const GET_PAYMENT_OPTIONS_FAILED = typeOf('GET_PAYMENT_OPTIONS_FAILED');
export const PROCESS_OFFER = typeOf('PROCESS_OFFER');
export const PROCESS_OFFER_SUCCESS = typeOf('PROCESS_OFFER_SUCCESS');
export const PROCESS_OFFER_FAILED = typeOf('PROCESS_OFFER_FAILED');
export const FINISH_PAYMENT = typeOf('FINISH_PAYMENT');
export const FINISH_PAYMENT_SUCCESS = typeOf('FINISH_PAYMENT_SUCCESS');
export const FINISH_PAYMENT_FAILED = typeOf('FINISH_PAYMENT_FAILED');
export const SET_ATTEMPT = typeOf('SET_ATTEMPT');
export const PAYMENT_UNKNOWN = typeOf('PAYMENT_UNKNOWN');
export const CHECK_PAYMENT = typeOf('CHECK_PAYMENT');
export const SET_ORDER_STAGE = typeOf('SET_ORDER_STAGE');
export const ORDER_RESUMED = typeOf('ORDER_RESUMED');
export const FETCH_CARD_TYPE = typeOf('FETCH_CARD_TYPE');
export const FETCH_CARD_TYPE_SUCCESS = typeOf('FETCH_CARD_TYPE_SUCCESS');
export const FETCH_CARD_TYPE_FAILED = typeOf('FETCH_CARD_TYPE_FAILED');
export const TOGGLE_BLACKLIST_DIALOG_ON = typeOf('TOGGLE_BLACKLIST_DIALOG_ON');
export const TOGGLE_BLACKLIST_DIALOG_OFF = typeOf('TOGGLE_BLACKLIST_DIALOG_OFF');
export const SELECT_PAYMENT_OPTION = typeOf('SELECT_PAYMENT_OPTION');
export const SELECT_PIX_PAYMENT = typeOf('SELECT_PIX_PAYMENT');
export const VALIDATE_QR_CODE_PAYMENT = typeOf('VALIDATE_QR_CODE_PAYMENT');
export const POSTPONE_ORDER = typeOf('POSTPONE_ORDER');
export const CONCLUDE_ORDER = typeOf('CONCLUDE_ORDER');
export const RESTART_ORDER = typeOf('RESTART_ORDER');
export const RESTART_ORDER_FAILED = typeOf('RESTART_ORDER_FAILED');
export const RESET_PAYMENT = typeOf('RESET_PAYMENT');

/** A payment method as the back-end offers it. */
export interface PaymentForm {
  readonly id: Id;
  readonly code: string;
  /** Path of the card's logo. */
  readonly thumbPath?: string | null;
  /** Fields that the order must contain: their names, or records with a `code`. */
  readonly attributeList?: readonly (string | { readonly code: string })[] | null;
}
export interface PaymentOptions {
  readonly paymentFormGroupList?: readonly {
    readonly code?: string;
    readonly paymentFormList?: readonly PaymentForm[] | null;
  }[];
}

/** What the form needs to know about the type of the entered card. */
export interface CardType {
  readonly cardType: string;
  readonly cardTypeId: Id;
  readonly cardTypeLogo: string | null;
  readonly cardFields: { readonly hasExpiryDate: boolean; readonly hasCvc: boolean };
  /** Name of the order's field for the holder's name. */
  readonly cardFormAttributeName: string | null;
}

/** A placed order. */
export interface FinishedOrder {
  readonly id?: Id;
  /** Order number that customers see. */
  readonly baseId?: Id;
  readonly paymentExpirationAtMillis?: number | null;
  /** Time at which the Pix code expires; unlike a duration it stays valid if the app is closed meanwhile. */
  readonly paymentExpiresAt?: number;
  /** "DD/MM/YYYY" and "HH:mm". */
  readonly soldDate?: string;
  readonly soldTime?: string;
}

/** Progress of an order, so that the app can continue there after a restart. */
export const OrderStage = {
  /** The order was sent; its response hasn't arrived. */
  SENT: 'sent',
  PIX: 'pix',
  EXIT_CHECK: 'exit-check',
  RECEIPT: 'receipt',
} as const;
export type OrderStage = (typeof OrderStage)[keyof typeof OrderStage];

/** Everything that the screens of an order show, as persisted on the device; without card data. */
export interface StoredOrder {
  readonly scanCart: Pick<
    ScanCartState,
    | 'actual'
    | 'basketGroupInfo'
    | 'order'
    | 'orderedCurrentCart'
    | 'coffeeProductsId'
    | 'coffeeOrder'
    | 'hasCoffeeOrderFailed'
    | 'isCoffeeOrderUnknown'
  >;
  readonly scanStore: Pick<ScanStoreState, 'storeInfo' | 'extensionInfo' | 'qrData' | 'currentMode'>;
  readonly scanPayment: {
    readonly finishedOrder: FinishedOrder;
    readonly paymentOptionCode: ScanPaymentMethod | null;
    readonly sentOptionCodes?: readonly ScanPaymentMethod[];
    /** Stored instead of the list by an earlier version of the app. */
    readonly sentOptionCode?: ScanPaymentMethod | null;
    readonly purchasesBefore: readonly Id[] | null;
    readonly sentAt?: number;
    readonly stage: OrderStage | null;
    readonly isPostponed: boolean;
  };
}

export const validateCheckout = () => ({ type: VALIDATE_CHECKOUT }) as const;
export const validateCheckoutSuccess = () => ({ type: VALIDATE_CHECKOUT_SUCCESS }) as const;
export const validateCheckoutFailed = (error?: unknown) =>
  ({ type: VALIDATE_CHECKOUT_FAILED, payload: error }) as const;
export const updateBagsAndValidateCheckout = (bagCount: number) =>
  ({ type: UPDATE_BAGS_AND_VALIDATE_CHECKOUT, payload: { bagCount } }) as const;
export const getPaymentOptions = () => ({ type: GET_PAYMENT_OPTIONS }) as const;
export const getPaymentOptionsSuccess = (payload: { readonly paymentOptions: PaymentOptions }) =>
  ({ type: GET_PAYMENT_OPTIONS_SUCCESS, payload }) as const;
export const getPaymentOptionsFailed = (error: unknown) =>
  ({ type: GET_PAYMENT_OPTIONS_FAILED, payload: error }) as const;
/** Sends the payment method to the back-end, which may change the cart's price; `digits` identify a card. */
export const processOffer = (digits?: string) => ({ type: PROCESS_OFFER, payload: digits }) as const;
export const processOfferSuccess = (answer: unknown) => ({ type: PROCESS_OFFER_SUCCESS, payload: answer }) as const;
export const processOfferFailed = (error: unknown) => ({ type: PROCESS_OFFER_FAILED, payload: error }) as const;
export const finishPayment = (attributes?: TypedCard['attributes']) =>
  ({ type: FINISH_PAYMENT, payload: attributes }) as const;
export const finishPaymentSuccess = (order: FinishedOrder) =>
  ({ type: FINISH_PAYMENT_SUCCESS, payload: order }) as const;
export const finishPaymentFailed = (error: unknown = null) =>
  ({ type: FINISH_PAYMENT_FAILED, payload: error }) as const;
/** Stores what is needed to find the order of a payment whose response was lost. */
export const setAttempt = (attempt: Partial<Pick<ScanPaymentState, 'sentOptionCodes' | 'purchasesBefore'>>) =>
  ({ type: SET_ATTEMPT, payload: attempt }) as const;
/** Dispatched when the payment's response was lost and the purchases couldn't be loaded. */
export const paymentUnknown = () => ({ type: PAYMENT_UNKNOWN }) as const;
export const checkPayment = () => ({ type: CHECK_PAYMENT }) as const;
export const setOrderStage = (stage: OrderStage | null) =>
  ({ type: SET_ORDER_STAGE, payload: stage, at: Date.now() }) as const;
export const orderResumed = (order: StoredOrder) => ({ type: ORDER_RESUMED, payload: order }) as const;
/** Loads the card's type by its first six digits. */
export const getCardType = (digits: string) => ({ type: FETCH_CARD_TYPE, payload: digits }) as const;
export const getCardTypeSuccess = (type: CardType) => ({ type: FETCH_CARD_TYPE_SUCCESS, payload: type }) as const;
export const getCardTypeFailed = () => ({ type: FETCH_CARD_TYPE_FAILED }) as const;
export const toggleDialogOn = () => ({ type: TOGGLE_BLACKLIST_DIALOG_ON }) as const;
export const toggleDialogOff = () => ({ type: TOGGLE_BLACKLIST_DIALOG_OFF }) as const;
/** A saved card has no id here, since the order contains its token. */
export const selectPaymentOption = (paymentOptionId: Id | null, paymentOptionCode: ScanPaymentMethod) =>
  ({ type: SELECT_PAYMENT_OPTION, payload: { paymentOptionId, paymentOptionCode } }) as const;
export const selectPixPayment = (pixPaymentId: Id) =>
  ({ type: SELECT_PIX_PAYMENT, payload: { pixPaymentId } }) as const;
export const validateQrCodePayment = (qrCodeContent: string) =>
  ({ type: VALIDATE_QR_CODE_PAYMENT, payload: { qrCodeContent } }) as const;
/** Dispatched when the customer closes a paid order that isn't over. A store's code opens it again, a restart doesn't. */
export const postponeOrder = () => ({ type: POSTPONE_ORDER }) as const;
/** Dispatched when the order is paid. */
export const concludeOrder = () => ({ type: CONCLUDE_ORDER }) as const;
/** Puts the products of an unpaid order into a new cart. */
export const restartOrder = () => ({ type: RESTART_ORDER }) as const;
export const restartOrderFailed = () => ({ type: RESTART_ORDER_FAILED }) as const;
export const resetPayment = () => ({ type: RESET_PAYMENT }) as const;

/** The actions that the reducer handles. */
export type ScanPaymentAction = ActionsOf<typeof import('./actions')>;
