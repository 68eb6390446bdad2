/*
 * Builds the messages that drive the payment state: string constants name them, and creator
 * functions wrap a constant with its payload. PaymentReducer receives the resulting objects,
 * switches on `type` and hands them on to the reducers for methods, installments, the concluded
 * order, the voucher and the typed amount. The same constants serve as keys into the `busy` table,
 * so an action without a payload can still change loading flags. The reducer imports the constants
 * from here while this module takes state types from the reducer; `import type` is erased at build
 * time, so the two don't form a cycle at runtime.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';
import type { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';

import type { BasketInstallments, InstallmentOption, SelectedInstallments } from './amounts/installments';
import type { PaymentLoading } from './busy';
import type { CardType } from './methods/PaymentOption';
import type { SelectedPayment, SelectedPayments } from './methods/SelectedPayment';
import type { OrderResume } from './order/OrderResume';
import type {
  ConcludedOrder,
  KnownOrders,
  OfferedPayments,
  PaymentSettings,
  TypedAmount,
  VoucherInfo,
} from './PaymentReducer';

/**
 * Besides asking for the options, this puts the voucher back to its initial value of 0 and
 * invalid, so voucher data has to be set after it, not before.
 */
export const FETCH_PAYMENT_METHOD_OPTIONS = 'PAYMENT.FETCH_PAYMENT_METHOD_OPTIONS';
export const FETCH_PAYMENT_METHOD_OPTIONS_SUCCESS = 'PAYMENT.FETCH_PAYMENT_METHOD_OPTIONS_SUCCESS';
export const FETCH_PAYMENT_METHOD_OPTIONS_FAILED = 'PAYMENT.FETCH_PAYMENT_METHOD_OPTIONS_FAILED';
export const RESET_PAYMENT_METHOD_OPTIONS = 'PAYMENT.RESET_PAYMENT_METHOD_OPTIONS';
export const ADD_PAYMENT_TYPES = 'PAYMENT.ADD_PAYMENT_TYPES';
export const REMOVE_PAYMENT_TYPES = 'PAYMENT.REMOVE_PAYMENT_TYPES';
export const RESET_PAYMENT_TYPES = 'PAYMENT.RESET_PAYMENT_TYPES';
export const SELECT_PAYMENT = 'PAYMENT.SELECT_PAYMENT';
export const UPDATE_PAYMENT = 'PAYMENT.UPDATE_PAYMENT';
export const UNSELECT_PAYMENT = 'PAYMENT.UNSELECT_PAYMENT';
export const SET_PAYMENTS = 'PAYMENT.SET_PAYMENTS';
export const SET_PAYMENTS_SUCCESS = 'PAYMENT.SET_PAYMENTS_SUCCESS';
export const SELECT_PAYMENT_SUCCESS = 'PAYMENT.SELECT_PAYMENT_SUCCESS';
export const UPDATE_PAYMENT_SETTINGS = 'PAYMENT.UPDATE_PAYMENT_SETTINGS';
export const RESET_PAYMENTS = 'PAYMENT.RESET_PAYMENTS';
export const RESET_PAYMENTS_SUCCESS = 'PAYMENT.RESET_PAYMENTS_SUCCESS';
/**
 * The payload replaces the stored amount as a whole. AmountField sends no `isRefused`, so a shown
 * error disappears with the next keystroke and returns only after a new refusal.
 */
export const TYPE_AMOUNT = 'PAYMENT.TYPE_AMOUNT';
export const SEND_TYPED_AMOUNT = 'PAYMENT.SEND_TYPED_AMOUNT';
/**
 * Acts only on an amount that has an error text. For a valid or absent amount the reducer returns
 * the same value, so leaving the field doesn't alter `typedAmount`.
 */
export const REFUSE_TYPED_AMOUNT = 'PAYMENT.REFUSE_TYPED_AMOUNT';
/**
 * Sets `typedAmount` to null, after which the field shows the payment's own value again.
 */
export const TYPED_AMOUNT_SENT = 'PAYMENT.TYPED_AMOUNT_SENT';
export const SANITIZE_VALUES_SUCCESS = 'PAYMENT.SANITIZE_VALUES_SUCCESS';
export const SANITIZE_VALUES_FAILED = 'PAYMENT.SANITIZE_VALUES_FAILED';
export const PROCESS_OFFER_SUCCESS = 'PAYMENT.PROCESS_OFFER_SUCCESS';
export const PROCESS_OFFER_FAILED = 'PAYMENT.PROCESS_OFFER_FAILED';
export const SUMMARIZE_VALUES_SUCCESS = 'PAYMENT.SUMMARIZE_VALUES_SUCCESS';
export const SUMMARIZE_VALUES_FAILED = 'PAYMENT.SUMMARIZE_VALUES_FAILED';
export const VOUCHER_INFO = 'PAYMENT.VOUCHER_INFO';
/**
 * Its payload is spread straight over the root of the payment state, in place of the flags that
 * other actions look up in `busy` by their type.
 */
export const SET_LOADING = 'PAYMENT.SET_LOADING';
export const FETCH_INSTALLMENT = 'PAYMENT.FETCH_INSTALLMENT';
export const FETCH_INSTALLMENT_SUCCESS = 'PAYMENT.FETCH_INSTALLMENT_SUCCESS';
export const FETCH_INSTALLMENT_FAILED = 'PAYMENT.FETCH_INSTALLMENT_FAILED';
export const DO_FIRST_INSTALLMENT_SUCCESS = 'PAYMENT.DO_FIRST_INSTALLMENT_SUCCESS';
export const RESET_INSTALLMENT = 'PAYMENT.RESET_INSTALLMENT';
export const SELECT_INSTALLMENT = 'PAYMENT.SELECT_INSTALLMENT';
export const SELECT_INSTALLMENT_SUCCESS = 'PAYMENT.SELECT_INSTALLMENT_SUCCESS';
export const ADD_CARD_FORM = 'PAYMENT.ADD_CARD_FORM';
export const SOLICIT_PAYMENT_CARD_SAVE_DESIRE = 'PAYMENT.SOLICIT_PAYMENT_CARD_SAVE_DESIRE';
export const STATE_PAYMENT_CARD_SAVE_DESIRE = 'PAYMENT.STATE_PAYMENT_CARD_SAVE_DESIRE';
/**
 * Handled before the other reducers run: it sets the order fields and marks the payment as
 * processing, while the selected methods, installments and concluded order stay as they are.
 */
export const ORDER_RESUMED = 'PAYMENT.ORDER_RESUMED';
export const ORDER_SENT = 'PAYMENT.ORDER_SENT';
/**
 * Ignored while `isProcessingPayment` is set, so a second press can't reset the order under way.
 * Otherwise it clears the former concluded order and `isOrderResumed`, and fixes the Pix total.
 */
export const COMPLETE_PAYMENT = 'PAYMENT.COMPLETE_PAYMENT';
export const COMPLETE_PAYMENT_SUCCESS = 'PAYMENT.COMPLETE_PAYMENT_SUCCESS';
/**
 * With `isLost`, the reducer copies `knownOrders` to `knownBeforeLostOrder`. If `knownOrders` is
 * null, or the failure isn't a loss, the earlier note is kept.
 */
export const COMPLETE_PAYMENT_FAILED = 'PAYMENT.COMPLETE_PAYMENT_FAILED';
/**
 * Sets `isOrderResumed` to the current `isProcessingPayment`: preparing while a payment is being
 * processed counts as returning to an order, and preparing from rest doesn't.
 */
export const PREPARE_ORDER = 'PAYMENT.PREPARE_ORDER';
export const PREPARE_ORDER_SUCCESS = 'PAYMENT.PREPARE_ORDER_SUCCESS';
export const CHECK_LOST_ORDER = 'PAYMENT.CHECK_LOST_ORDER';
export const CHECK_LOST_ORDER_FAILED = 'PAYMENT.CHECK_LOST_ORDER_FAILED';
/**
 * Merged into the stored order field by field, with `data` and `error` merged one level deeper.
 * Passing null for either therefore clears nothing; the reset action does that.
 */
export const SET_CONCLUDED_ORDER_DATA = 'PAYMENT.SET_CONCLUDED_ORDER_DATA';
export const FETCH_CONCLUDED_ORDER_RESUME = 'PAYMENT.FETCH_CONCLUDED_ORDER_RESUME';
export const FETCH_CONCLUDED_ORDER_RESUME_COMPLETE = 'PAYMENT.FETCH_CONCLUDED_ORDER_RESUME_COMPLETE';
/**
 * Puts the concluded order back to not loading, without data or error.
 */
export const RESET_CONCLUDED_ORDER_RESUME_DATA = 'PAYMENT.RESET_CONCLUDED_ORDER_RESUME_DATA';
export const PIX_VALIDATED = 'PAYMENT.PIX_VALIDATED';
export const ORDER_FAILURE = 'PAYMENT.ORDER_FAILURE';
export const ORDER_REPLACE = 'PAYMENT.ORDER_REPLACE';
export const ORDER_REPLACE_FAILED = 'PAYMENT.ORDER_REPLACE_FAILED';
export const PAYMENT_RESET = 'PAYMENT.PAYMENT_RESET';
export const RESET_TO_HOME_SCREEN = 'PAYMENT.RESET_TO_HOME_SCREEN';
export const NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN_IF_HAS_CARD_FROM_SAFE =
  'PAYMENT.NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN_IF_HAS_CARD_FROM_SAFE';
export const NAVIGATE_TO_PAYMENT_METHOD_SELECTION_SCREEN = 'PAYMENT.NAVIGATE_TO_PAYMENT_METHOD_SELECTION_SCREEN';
export const NAVIGATE_TO_CREDIT_CARD_FORM_SCREEN = 'PAYMENT.NAVIGATE_TO_CREDIT_CARD_FORM_SCREEN';
export const NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN = 'PAYMENT.NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN';
export const REPLACE_TO_PAYMENT_SUMMARY_SCREEN = 'PAYMENT.REPLACE_TO_PAYMENT_SUMMARY_SCREEN';
export const NAVIGATE_TO_ORDER_SUMMARY_SCREEN = 'PAYMENT.NAVIGATE_TO_ORDER_SUMMARY_SCREEN';
export const NAVIGATE_TO_CONCLUDED_ORDERS_TRACKING_SCREEN = 'PAYMENT.NAVIGATE_TO_CONCLUDED_ORDERS_TRACKING_SCREEN';
export const NAVIGATE_TO_ORDER_ERROR_SCREEN = 'PAYMENT.NAVIGATE_TO_ORDER_ERROR_SCREEN';

type PaymentTypes = readonly ZOVPaymentMethodTypeEnum[];

interface Selection {
  /** Key of the payment among the selected ones. */
  readonly identifier: string;
  readonly paymentMethod: SelectedPayment;
}
/**
 * Can name one key, several keys, a card type, a combination or nothing at all, since both fields
 * are optional.
 */
interface Unselection {
  readonly identifier?: string | readonly string[];
  readonly cardType?: CardType;
}

/**
 * `as const` keeps `type` as the exact string here and in the creators below. Without it the type
 * would widen to `string`, and a `switch` on it could no longer tell which payload belongs to
 * which action.
 */
export const fetchPaymentMethodOptions = () => ({ type: FETCH_PAYMENT_METHOD_OPTIONS }) as const;
export const fetchPaymentMethodOptionsSuccess = (payload: OfferedPayments) =>
  ({ type: FETCH_PAYMENT_METHOD_OPTIONS_SUCCESS, payload }) as const;
export const fetchPaymentMethodOptionsFailed = () => ({ type: FETCH_PAYMENT_METHOD_OPTIONS_FAILED }) as const;
export const resetPaymentMethodOptions = () => ({ type: RESET_PAYMENT_METHOD_OPTIONS }) as const;
export const addPaymentTypes = (paymentOptionTypes: PaymentTypes) =>
  ({ type: ADD_PAYMENT_TYPES, payload: { paymentOptionTypes } }) as const;
export const removePaymentTypes = (paymentOptionTypes: PaymentTypes) =>
  ({ type: REMOVE_PAYMENT_TYPES, payload: { paymentOptionTypes } }) as const;
export const resetPaymentTypes = () => ({ type: RESET_PAYMENT_TYPES }) as const;
export const selectPayment = (payload: Selection) => ({ type: SELECT_PAYMENT, payload }) as const;
export const updatePayment = (payload: Selection) => ({ type: UPDATE_PAYMENT, payload }) as const;
export const unselectPayment = (payload: Unselection) => ({ type: UNSELECT_PAYMENT, payload }) as const;
export const setPayments = (payload: { readonly payments: SelectedPayments }) =>
  ({ type: SET_PAYMENTS, payload }) as const;
/**
 * Carries the settings together with the payments, so that flags about the selection, such as
 * `hasSplitCardsSelected`, can arrive in the same action as the cards they describe.
 */
export const setPaymentsSuccess = (payload: {
  readonly payments: SelectedPayments;
  readonly settings: PaymentSettings;
}) => ({ type: SET_PAYMENTS_SUCCESS, payload }) as const;
export const selectPaymentSuccess = () => ({ type: SELECT_PAYMENT_SUCCESS }) as const;
export const updatePaymentSettings = (settings: PaymentSettings) =>
  ({ type: UPDATE_PAYMENT_SETTINGS, payload: { settings } }) as const;
/**
 * The default allows a call without arguments; the payload is then an empty object, so reading
 * `paymentType` from it gives undefined instead of throwing.
 */
export const resetPayments = (payload: { readonly paymentType?: ZOVPaymentMethodTypeEnum } = {}) =>
  ({ type: RESET_PAYMENTS, payload }) as const;
export const resetPaymentsSuccess = (payload: { readonly selected: SelectedPayments }) =>
  ({ type: RESET_PAYMENTS_SUCCESS, payload }) as const;
export const sanitizeValuesSuccess = (payload: { readonly triggeredBy: string }) =>
  ({ type: SANITIZE_VALUES_SUCCESS, payload }) as const;
export const sanitizeValuesFailed = (payload: { readonly triggeredBy: string }) =>
  ({ type: SANITIZE_VALUES_FAILED, payload }) as const;
export const processOfferSuccess = () => ({ type: PROCESS_OFFER_SUCCESS }) as const;
export const processOfferFailed = () => ({ type: PROCESS_OFFER_FAILED }) as const;
export const summarizeValuesSuccess = () => ({ type: SUMMARIZE_VALUES_SUCCESS }) as const;
export const summarizeValuesFailed = () => ({ type: SUMMARIZE_VALUES_FAILED }) as const;
/**
 * Replaces the whole voucher, so all three fields must be given. It lasts until the payment
 * options are requested again.
 */
export const setVoucherInfo = (voucherInfo: VoucherInfo) => ({ type: VOUCHER_INFO, payload: { voucherInfo } }) as const;
export const setLoading = (fields: PaymentLoading) => ({ type: SET_LOADING, payload: fields }) as const;
export const fetchInstallment = () => ({ type: FETCH_INSTALLMENT }) as const;
export const fetchInstallmentSuccess = (installments: readonly BasketInstallments[]) =>
  ({ type: FETCH_INSTALLMENT_SUCCESS, payload: { installments } }) as const;
export const fetchInstallmentFailed = (error?: unknown) =>
  ({ type: FETCH_INSTALLMENT_FAILED, payload: { error } }) as const;
export const doFirstInstallmentSuccess = (payload: { readonly installments: readonly BasketInstallments[] }) =>
  ({ type: DO_FIRST_INSTALLMENT_SUCCESS, payload }) as const;
export const resetInstallment = () => ({ type: RESET_INSTALLMENT }) as const;
/**
 * An option is named by its basket as well as its own id, because installments are offered per
 * basket and a purchase may have several.
 */
export const selectInstallment = (payload: {
  readonly id: InstallmentOption['id'];
  readonly basketId: BasketInstallments['basketId'];
}) => ({ type: SELECT_INSTALLMENT, payload }) as const;
export const selectInstallmentSuccess = (payload: { readonly selected: SelectedInstallments }) =>
  ({ type: SELECT_INSTALLMENT_SUCCESS, payload }) as const;
export const addCardPayment = () => ({ type: ADD_CARD_FORM }) as const;
export const solicitCardPaymentSaveDesire = () => ({ type: SOLICIT_PAYMENT_CARD_SAVE_DESIRE }) as const;
export const statePaymentCardSaveDesire = (saveCard: boolean) =>
  ({ type: STATE_PAYMENT_CARD_SAVE_DESIRE, payload: { saveCard } }) as const;
/** Notes the store's newest orders before another one is placed. */
export const prepareOrder = () => ({ type: PREPARE_ORDER }) as const;
/**
 * The value overwrites the previous note even when it is null. A later lost order then has nothing
 * to copy, and `knownBeforeLostOrder` keeps what it had.
 */
export const prepareOrderSuccess = (knownOrders: KnownOrders | null) =>
  ({ type: PREPARE_ORDER_SUCCESS, payload: { knownOrders } }) as const;
/** Looks again for an order whose response was lost. */
export const checkLostOrder = () => ({ type: CHECK_LOST_ORDER }) as const;
export const checkLostOrderFailed = () => ({ type: CHECK_LOST_ORDER_FAILED }) as const;
/**
 * Needs no payload, because the reducer reads the payments selected at this moment. With Pix
 * selected at 59.9, `pixAmount` becomes 59.9; with Pix but no value it becomes 0, and without Pix
 * null. Changes to the selection must therefore be dispatched first.
 */
export const completePayment = () => ({ type: COMPLETE_PAYMENT }) as const;
/**
 * Reads the clock here and not in the reducer, which has to give the same result for the same
 * action.
 */
export const orderSent = () => ({ type: ORDER_SENT, payload: { sentAt: Date.now() } }) as const;
export const completePaymentSuccess = (processData?: unknown) =>
  ({ type: COMPLETE_PAYMENT_SUCCESS, payload: { processData } }) as const;
/** `isLost`: the order got no response and was not found, but a slow back-end may still place it. */
export const completePaymentFailed = ({ isLost = false } = {}) =>
  ({ type: COMPLETE_PAYMENT_FAILED, payload: { isLost } }) as const;
/**
 * Accepts a part of the order, for instance only its number, because the reducer keeps the fields
 * that are left out.
 */
export const setConcludedOrderData = (concludedOrder: Partial<ConcludedOrder>) =>
  ({ type: SET_CONCLUDED_ORDER_DATA, payload: { concludedOrder } }) as const;
/** @param isReported whether analytics know the purchase */
export const fetchConcludedOrderResume = (basketGroupId: BasketInstallments['basketId'], isReported = false) =>
  ({ type: FETCH_CONCLUDED_ORDER_RESUME, payload: { basketGroupId, isReported } }) as const;
/**
 * Null still ends the loading but leaves the stored data untouched, so a purchase number set
 * earlier survives when no resume could be had.
 */
export const fetchConcludedOrderResumeComplete = (orderResume: OrderResume | null) =>
  ({ type: FETCH_CONCLUDED_ORDER_RESUME_COMPLETE, payload: { orderResume } }) as const;
export const resetConcludedOrderResumeData = () => ({ type: RESET_CONCLUDED_ORDER_RESUME_DATA }) as const;
/** An order as stored on the device. */
export interface UnfinishedOrder {
  /**
   * Can't be null here, unlike in the state: a stored order has to say which store and cart it
   * belongs to.
   */
  readonly knownOrders: KnownOrders;
  /** In reais, 0 when unknown; null unless the order is paid by Pix. */
  readonly pixAmount: number | null;
  /**
   * In milliseconds since 1970. Resuming copies it unchanged into the state, so time is still
   * counted from the original sending and not from the return to the app.
   */
  readonly sentAt: number;
  /** The customer was told that the order failed. */
  readonly hasFailed?: boolean;
  /** The purchase's number; undefined until the order is placed. */
  readonly id?: BasketInstallments['basketId'];
  /** End of the time to pay by Pix, in milliseconds since 1970; 0 when unknown. */
  readonly expiresAt?: number;
}
/**
 * The reducer copies only `knownOrders`, `pixAmount` and `sentAt` into the state. It uses `id`
 * just to set `isOrderUnknown`: true if it is undefined, false for any other value. `hasFailed`
 * and `expiresAt` don't reach the payment state through this action.
 */
export const orderResumed = (order: UnfinishedOrder) => ({ type: ORDER_RESUMED, payload: order }) as const;
export const pixValidated = () => ({ type: PIX_VALIDATED }) as const;
export const orderFailure = (orderError: { readonly code?: ZOVOrderErrorCode }) =>
  ({ type: ORDER_FAILURE, payload: { orderError } }) as const;
export const orderReplace = () => ({ type: ORDER_REPLACE }) as const;
export const orderReplaceFailed = () => ({ type: ORDER_REPLACE_FAILED }) as const;
export const paymentReset = () => ({ type: PAYMENT_RESET }) as const;
export const resetToHomeScreen = () => ({ type: RESET_TO_HOME_SCREEN }) as const;
export const navigateToPaymentSummaryScreenIfHasCardFromSafe = () =>
  ({ type: NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN_IF_HAS_CARD_FROM_SAFE }) as const;
export const navigateToPaymentMethodSelectionScreen = () =>
  ({ type: NAVIGATE_TO_PAYMENT_METHOD_SELECTION_SCREEN }) as const;
/**
 * Without an argument the payload still exists and its `cardTypeRestriction` is undefined, meaning
 * that no card type was specified.
 */
export const navigateToCreditCardFormScreen = (cardTypeRestriction?: CardType) =>
  ({ type: NAVIGATE_TO_CREDIT_CARD_FORM_SCREEN, payload: { cardTypeRestriction } }) as const;
export const navigateToPaymentSummaryScreen = () => ({ type: NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN }) as const;
export const replaceToPaymentSummaryScreen = () => ({ type: REPLACE_TO_PAYMENT_SUMMARY_SCREEN }) as const;
export const navigateToOrderSummaryScreen = () => ({ type: NAVIGATE_TO_ORDER_SUMMARY_SCREEN }) as const;
export const navigateToConcludedOrdersTrackingScreen = () =>
  ({ type: NAVIGATE_TO_CONCLUDED_ORDERS_TRACKING_SCREEN }) as const;
export const navigateToOrderErrorScreen = () => ({ type: NAVIGATE_TO_ORDER_ERROR_SCREEN }) as const;

/** Dispatched with each change of the amount that a card pays. */
export const typeAmount = (amount: TypedAmount) => ({ type: TYPE_AMOUNT, payload: amount }) as const;
/** Divides the total by the entered amount at once, without waiting for a pause. */
export const sendTypedAmount = () => ({ type: SEND_TYPED_AMOUNT }) as const;
/** Shows the error of the entered amount, if it has one. */
export const refuseTypedAmount = () => ({ type: REFUSE_TYPED_AMOUNT }) as const;
/**
 * Also dispatched when AmountField unmounts, so an amount that was typed but not yet used doesn't
 * reappear when the field is opened again.
 */
export const typedAmountSent = () => ({ type: TYPED_AMOUNT_SENT }) as const;

/**
 * Derived from what this module exports, by importing its own type. A new creator joins the union
 * as soon as it is exported; one that isn't exported stays out, and the reducers can't match its
 * type.
 */
export type PaymentAction = ActionsOf<typeof import('./actions')>;
