import type { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';

import {
  COMPLETE_PAYMENT,
  COMPLETE_PAYMENT_FAILED,
  FETCH_CONCLUDED_ORDER_RESUME,
  FETCH_CONCLUDED_ORDER_RESUME_COMPLETE,
  FETCH_PAYMENT_METHOD_OPTIONS,
  type PaymentAction,
  ORDER_RESUMED,
  ORDER_SENT,
  PREPARE_ORDER,
  PREPARE_ORDER_SUCCESS,
  RESET_CONCLUDED_ORDER_RESUME_DATA,
  SET_CONCLUDED_ORDER_DATA,
  SET_LOADING,
  VOUCHER_INFO,
  REFUSE_TYPED_AMOUNT,
  TYPE_AMOUNT,
  TYPED_AMOUNT_SENT,
} from './actions';
import { installmentReducer } from './amounts/installmentReducer';
import type { BasketInstallments, SelectedInstallments } from './amounts/installments';
import { busy, type Busy } from './busy';
import { methodReducer } from './methods/methodReducer';
import type { PaymentOptions } from './methods/PaymentOption';
import type { SelectedPayments } from './methods/SelectedPayment';
import type { OrderResume } from './order/OrderResume';

type Id = string | number;

/** Payment rules from the back-end, and flags about the current selection. */
export interface PaymentSettings {
  readonly canUseDoublePayment?: boolean;
  readonly canUseFoodCardOnly?: boolean;
  readonly expensiveBasketId?: Id | null;
  readonly canUseCreditCard?: boolean;
  readonly canUseFoodCard?: boolean;
  /** The customer chose to pay with a food card and a credit card together. */
  readonly isSplitPayment?: boolean;
  readonly hasValuesChanged?: boolean;
  /** Both cards of a split payment are selected. */
  readonly hasSplitCardsSelected?: boolean;
}

export interface OfferedPayments {
  readonly paymentMethodOptions: PaymentOptions;
  readonly paymentMethodSettings: PaymentSettings;
}

export interface TypedAmount {
  readonly identifier: string;
  /** In reais; null while the field is empty. */
  readonly value: number | null;
  /** Error text; undefined for a valid amount. */
  readonly error?: string | undefined;
  /** Shows the error: the customer has left the field or pressed "Continuar". */
  readonly isRefused?: boolean;
}

export interface VoucherInfo {
  /** In reais. */
  readonly value: number;
  readonly isValid: boolean;
  /** The basket that the voucher pays for when the purchase has several. */
  readonly expensiveBasketId: Id;
}

/** Ids of a store's newest orders, noted before a cart was ordered: a newer order is the cart's. */
export interface KnownOrders {
  readonly store: ZOVEcomTypeEnum;
  readonly cartId: Id;
  /** Undefined if the list couldn't be loaded: the cart itself then tells whether it was ordered. */
  readonly ids?: readonly Id[] | undefined;
}

export interface ConcludedOrder {
  readonly isLoading: boolean;
  /** Holds the purchase's number first; its orders are loaded afterwards. */
  readonly data:
    | (Partial<OrderResume> & {
        /** Time limit for a Pix payment in milliseconds, counted from the purchase. */
        readonly paymentExpirationAtMillis?: number | null;
      })
    | null;
  readonly error: { readonly code?: ZOVOrderErrorCode } | null;
}

export interface PaymentState extends Busy {
  readonly paymentMethod: {
    /** In the order of selection; may hold a type twice. */
    readonly types: readonly ZOVPaymentMethodTypeEnum[];
    readonly options: PaymentOptions;
    readonly settings: PaymentSettings;
    readonly selected: SelectedPayments;
  };
  readonly installment: {
    readonly installments: readonly BasketInstallments[];
    readonly selected: SelectedInstallments;
    readonly error: unknown;
  };
  readonly concludedOrder: ConcludedOrder;
  /** Total of the order being placed, in reais, if it is paid by Pix. Later selections don't change it. */
  readonly pixAmount: number | null;
  /** When the last order was sent, in milliseconds since 1970. */
  readonly sentAt: number;
  readonly knownOrders: KnownOrders | null;
  /**
   * Whether the app has returned to the order: after a restart, after a link that had closed its Pix code, or since the
   * customer wanted to pay another one. Its code can then be closed without giving the order up.
   */
  readonly isOrderResumed: boolean;
  /**
   * `knownOrders` of a cart whose order got no response and was not found. Before that cart is ordered again, its order
   * is looked for once more, even if the customer has visited another store meanwhile.
   */
  readonly knownBeforeLostOrder: KnownOrders | null;
  readonly voucherInfo: VoucherInfo;
  /** A payment's share of the total as entered, until the total is divided by it. */
  readonly typedAmount: TypedAmount | null;
}

declare module '@/core/state' {
  interface RootState {
    payment: PaymentState;
  }
}

export const initialState: PaymentState = {
  paymentMethod: { types: [], options: {}, settings: {}, selected: {} },
  installment: { installments: [], selected: new Map(), error: null },
  concludedOrder: { isLoading: false, data: null, error: null },
  pixAmount: null,
  sentAt: 0,
  knownOrders: null,
  isOrderResumed: false,
  knownBeforeLostOrder: null,
  isPaymentFlowFetching: false,
  isFetchingInstallmentOptions: false,
  isSolicitingPaymentCardSaveDesire: false,
  isProcessingOffer: false,
  isOfferUnknown: false,
  isProcessingPayment: false,
  isOrderUnknown: false,
  isReplacingOrder: false,
  isSummarizingPaymentMethodsValues: false,
  voucherInfo: { value: 0, isValid: false, expensiveBasketId: '' },
  typedAmount: null,
};

function orderReducer(order: ConcludedOrder, action: PaymentAction): ConcludedOrder {
  switch (action.type) {
    case SET_CONCLUDED_ORDER_DATA: {
      const { data, error, ...others } = action.payload.concludedOrder;
      return { ...order, ...others, data: { ...order.data, ...data }, error: { ...order.error, ...error } };
    }
    case FETCH_CONCLUDED_ORDER_RESUME:
      return { ...order, isLoading: true };
    case FETCH_CONCLUDED_ORDER_RESUME_COMPLETE: {
      const { orderResume } = action.payload;
      return { ...order, isLoading: false, data: orderResume ? { ...order.data, ...orderResume } : order.data };
    }
    // Clears what a failed order left behind.
    case COMPLETE_PAYMENT:
    case RESET_CONCLUDED_ORDER_RESUME_DATA:
      return initialState.concludedOrder;
    default:
      return order;
  }
}

function voucherReducer(voucher: VoucherInfo, action: PaymentAction): VoucherInfo {
  switch (action.type) {
    case VOUCHER_INFO:
      return action.payload.voucherInfo;
    // A new purchase may come with another voucher.
    case FETCH_PAYMENT_METHOD_OPTIONS:
      return initialState.voucherInfo;
    default:
      return voucher;
  }
}

function amountReducer(amount: TypedAmount | null, action: PaymentAction): TypedAmount | null {
  if (action.type === TYPE_AMOUNT) return action.payload;
  if (action.type === REFUSE_TYPED_AMOUNT) return amount?.error ? { ...amount, isRefused: true } : amount;
  return action.type === TYPED_AMOUNT_SENT ? null : amount;
}

function pixAmountOf({ selected }: PaymentState['paymentMethod']) {
  const pix = Object.values(selected).find(({ data }) => data?.name === ZOVPaymentMethodTypeEnum.PIX);
  return pix ? (pix.data?.value ?? 0) : null;
}

export function PaymentReducer(state = initialState, action: PaymentAction): PaymentState {
  if (action.type === COMPLETE_PAYMENT && state.isProcessingPayment) return state;
  if (action.type === ORDER_RESUMED) {
    const { knownOrders, pixAmount, sentAt, id } = action.payload;
    const order = { knownOrders, pixAmount, sentAt, isOrderResumed: true };
    return { ...state, ...order, isProcessingPayment: true, isOrderUnknown: id === undefined };
  }
  const next: PaymentState = {
    ...state,
    ...(action.type === SET_LOADING ? action.payload : busy[action.type]),
    paymentMethod: methodReducer(state.paymentMethod, action),
    installment: installmentReducer(state.installment, action),
    concludedOrder: orderReducer(state.concludedOrder, action),
    pixAmount: action.type === COMPLETE_PAYMENT ? pixAmountOf(state.paymentMethod) : state.pixAmount,
    sentAt: action.type === ORDER_SENT ? action.payload.sentAt : state.sentAt,
    isOrderResumed:
      action.type === PREPARE_ORDER
        ? state.isProcessingPayment
        : state.isOrderResumed && action.type !== COMPLETE_PAYMENT,
    knownOrders: action.type === PREPARE_ORDER_SUCCESS ? action.payload.knownOrders : state.knownOrders,
    knownBeforeLostOrder:
      (action.type === COMPLETE_PAYMENT_FAILED && action.payload.isLost && state.knownOrders) ||
      state.knownBeforeLostOrder,
    voucherInfo: voucherReducer(state.voucherInfo, action),
    typedAmount: amountReducer(state.typedAmount, action),
  };
  const isChanged = (Object.keys(next) as (keyof PaymentState)[]).some((field) => next[field] !== state[field]);
  return isChanged ? next : state;
}
