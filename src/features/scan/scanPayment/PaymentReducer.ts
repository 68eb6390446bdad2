/*
 * Keeps what the scan-and-go payment needs: the options, the type of the card being entered, and
 * the progress of the order. Requests raise a flag, and their success or failure lowers it. The
 * delicate part is a payment whose outcome isn't known: it blocks paying again until a check
 * settles it, and the methods already sent are remembered. An order that outlived the app is
 * merged back in and marked as resumed.
 */
import {
  type CardType,
  CHECK_PAYMENT,
  FETCH_CARD_TYPE,
  FETCH_CARD_TYPE_FAILED,
  FETCH_CARD_TYPE_SUCCESS,
  FINISH_PAYMENT,
  FINISH_PAYMENT_FAILED,
  FINISH_PAYMENT_SUCCESS,
  type FinishedOrder,
  GET_PAYMENT_OPTIONS_FAILED,
  GET_PAYMENT_OPTIONS_SUCCESS,
  ORDER_RESUMED,
  OrderStage,
  PAYMENT_UNKNOWN,
  type PaymentOptions,
  POSTPONE_ORDER,
  PROCESS_OFFER,
  PROCESS_OFFER_FAILED,
  PROCESS_OFFER_SUCCESS,
  RESET_PAYMENT,
  RESTART_ORDER,
  RESTART_ORDER_FAILED,
  type ScanPaymentAction,
  SELECT_PAYMENT_OPTION,
  SET_ATTEMPT,
  SET_ORDER_STAGE,
  TOGGLE_BLACKLIST_DIALOG_OFF,
  TOGGLE_BLACKLIST_DIALOG_ON,
  UPDATE_BAGS_AND_VALIDATE_CHECKOUT,
  VALIDATE_CHECKOUT,
  VALIDATE_CHECKOUT_FAILED,
  VALIDATE_CHECKOUT_SUCCESS,
} from './actions';
import type { ScanPaymentMethod } from './paymentMethods';

type Id = string | number;
/**
 * The card type's fields are null until a card is identified. cardFields is left out of this,
 * because the form needs usable flags from the start.
 */
type Nullable<T> = { readonly [Key in keyof T]: T[Key] | null };

export interface ScanPaymentState extends Nullable<Omit<CardType, 'cardFields'>> {
  readonly paymentOptions: PaymentOptions;
  readonly hasOptionsFailed: boolean;
  readonly cardFields: CardType['cardFields'];
  /** The request for the entered card's type is running. */
  readonly isIdentifyingCard: boolean;
  /** The entered card is not accepted. */
  readonly showDialog: boolean;
  readonly isValidatingCheckout: boolean;
  readonly isProcessingPayment: boolean;
  /** Empty until the order is placed. */
  readonly finishedOrder: FinishedOrder;
  readonly isProcessingOffer: boolean;
  readonly paymentOptionId: Id | null;
  readonly paymentOptionCode: ScanPaymentMethod | null;
  /** Payment methods that were sent for this cart and not refused: the back-end may have carried out any of them. */
  readonly sentOptionCodes: readonly ScanPaymentMethod[];
  readonly isRestartingOrder: boolean;
  /** Ids of the newest purchases before this cart's first payment. */
  readonly purchasesBefore: readonly Id[] | null;
  /** The cart may already be paid, so it can't be paid again yet. */
  readonly isPaymentUnknown: boolean;
  /** Time of the last payment request. */
  readonly sentAt: number;
  /** The app was closed since the last payment request, so the customer may have left the store. */
  readonly isResumed: boolean;
  readonly stage: OrderStage | null;
  /** The customer has closed the paid order's screen. */
  readonly isPostponed: boolean;
}

declare module '@/core/state' {
  interface RootState {
    scanPayment: ScanPaymentState;
  }
}

const initial: ScanPaymentState = {
  paymentOptions: {},
  hasOptionsFailed: false,
  cardType: null,
  cardTypeId: null,
  cardTypeLogo: null,
  cardFields: { hasExpiryDate: true, hasCvc: true },
  cardFormAttributeName: null,
  isIdentifyingCard: false,
  showDialog: false,
  isValidatingCheckout: false,
  isProcessingPayment: false,
  finishedOrder: {},
  isProcessingOffer: false,
  paymentOptionId: null,
  paymentOptionCode: null,
  sentOptionCodes: [],
  isRestartingOrder: false,
  purchasesBefore: null,
  isPaymentUnknown: false,
  sentAt: 0,
  isResumed: false,
  stage: null,
  isPostponed: false,
};

export function PaymentReducer(state = initial, action: ScanPaymentAction): ScanPaymentState {
  switch (action.type) {
    case FINISH_PAYMENT:
    case CHECK_PAYMENT:
      // Paying and checking an earlier payment share this flag. isPaymentUnknown is left alone, so
      // a check doesn't release the cart before its answer is in.
      return { ...state, isProcessingPayment: true };
    case FINISH_PAYMENT_SUCCESS:
      return { ...state, isProcessingPayment: false, isPaymentUnknown: false, finishedOrder: action.payload };
    case FINISH_PAYMENT_FAILED:
      // A definite failure lowers isPaymentUnknown as well, which makes the cart payable again.
      return { ...state, isProcessingPayment: false, isPaymentUnknown: false };
    case PAYMENT_UNKNOWN:
      // The opposite of a failure: the request is over, but the money may have been taken, so the
      // cart stays blocked.
      return { ...state, isProcessingPayment: false, isPaymentUnknown: true };
    case SET_ATTEMPT:
    case SELECT_PAYMENT_OPTION:
      // Both payloads are spread as they are, so their keys must be names of state fields.
      return { ...state, ...action.payload };
    case SET_ORDER_STAGE: {
      // Sending a payment records its time and ends the resumed mark, since the customer is
      // evidently using the app again. Other stages leave both untouched: after SENT at time 5000,
      // a later stage still has sentAt 5000.
      const sent = action.payload === OrderStage.SENT ? { sentAt: action.at, isResumed: false } : {};
      // Any change of stage ends the doubt about the payment and brings back an order screen that
      // was closed.
      return { ...state, ...sent, stage: action.payload, isPaymentUnknown: false, isPostponed: false };
    }
    case POSTPONE_ORDER:
      return { ...state, isPostponed: true };
    case ORDER_RESUMED: {
      // A stored order may hold a single sentOptionCode instead of the list. One code "A" becomes
      // ["A"], neither field gives an empty list, and an existing list wins over the single code.
      // Taking both out of the rest keeps the single field from entering the state.
      const { sentOptionCode: single, sentOptionCodes = single ? [single] : [], ...order } = action.payload.scanPayment;
      // isResumed is set after the spread, so a stored false can't override it.
      return { ...state, ...order, sentOptionCodes, isResumed: true };
    }
    case UPDATE_BAGS_AND_VALIDATE_CHECKOUT:
    case VALIDATE_CHECKOUT:
      return { ...state, isValidatingCheckout: true };
    case VALIDATE_CHECKOUT_SUCCESS:
    case VALIDATE_CHECKOUT_FAILED:
      return { ...state, isValidatingCheckout: false };
    case GET_PAYMENT_OPTIONS_SUCCESS:
      return { ...state, paymentOptions: action.payload.paymentOptions, hasOptionsFailed: false };
    case GET_PAYMENT_OPTIONS_FAILED:
      // Options from an earlier load are kept, so a failed refresh doesn't empty the choice.
      return { ...state, hasOptionsFailed: true };
    case FETCH_CARD_TYPE:
      return { ...state, isIdentifyingCard: true };
    case FETCH_CARD_TYPE_SUCCESS:
      // The payload brings the type, its logo and the fields to ask for, which the card form reads
      // to set up its steps.
      return { ...state, ...action.payload, isIdentifyingCard: false };
    case FETCH_CARD_TYPE_FAILED:
      // The card form also uses this to forget a type while digits change. cardFields keeps its
      // last values, so the form's steps don't jump.
      return { ...state, cardType: null, cardTypeLogo: null, isIdentifyingCard: false };
    case TOGGLE_BLACKLIST_DIALOG_ON:
    case TOGGLE_BLACKLIST_DIALOG_OFF:
      // A refused card ends the look-up too, so opening the dialog also stops the loading state.
      return { ...state, showDialog: action.type === TOGGLE_BLACKLIST_DIALOG_ON, isIdentifyingCard: false };
    case PROCESS_OFFER:
      return { ...state, isProcessingOffer: true };
    case PROCESS_OFFER_SUCCESS:
    case PROCESS_OFFER_FAILED:
      return { ...state, isProcessingOffer: false };
    case RESTART_ORDER:
    case RESTART_ORDER_FAILED:
      // True for the request alone. There is no success case; RESET_PAYMENT lowers the flag
      // together with everything else.
      return { ...state, isRestartingOrder: action.type === RESTART_ORDER };
    case RESET_PAYMENT:
      // Also discards sentOptionCodes, purchasesBefore and isPaymentUnknown. Dispatched while a
      // payment is still in doubt, it would lose the record needed to find out whether the cart
      // was paid.
      return initial;
    default:
      return state;
  }
}
