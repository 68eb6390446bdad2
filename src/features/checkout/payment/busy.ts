import {
  CHECK_LOST_ORDER,
  CHECK_LOST_ORDER_FAILED,
  COMPLETE_PAYMENT,
  COMPLETE_PAYMENT_FAILED,
  COMPLETE_PAYMENT_SUCCESS,
  FETCH_INSTALLMENT,
  FETCH_INSTALLMENT_FAILED,
  FETCH_INSTALLMENT_SUCCESS,
  FETCH_PAYMENT_METHOD_OPTIONS,
  FETCH_PAYMENT_METHOD_OPTIONS_FAILED,
  FETCH_PAYMENT_METHOD_OPTIONS_SUCCESS,
  ORDER_REPLACE,
  ORDER_REPLACE_FAILED,
  PAYMENT_RESET,
  PROCESS_OFFER_FAILED,
  PROCESS_OFFER_SUCCESS,
  RESET_PAYMENT_METHOD_OPTIONS,
  SOLICIT_PAYMENT_CARD_SAVE_DESIRE,
  STATE_PAYMENT_CARD_SAVE_DESIRE,
  SUMMARIZE_VALUES_FAILED,
  SUMMARIZE_VALUES_SUCCESS,
} from './actions';

export interface Busy {
  /** A step is running that the customer has to wait for. */
  readonly isPaymentFlowFetching: boolean;
  readonly isFetchingInstallmentOptions: boolean;
  /** The dialog that offers to save the new card is open. */
  readonly isSolicitingPaymentCardSaveDesire: boolean;
  readonly isProcessingOffer: boolean;
  /** The request for the selected payments' offer failed, so their total is unknown. */
  readonly isOfferUnknown: boolean;
  /** An order is being placed or waits for its Pix payment. Blocks any other order. */
  readonly isProcessingPayment: boolean;
  /** The order's response was lost, and it is still unknown whether the order was placed. */
  readonly isOrderUnknown: boolean;
  /** The customer gives up the order that waits for its Pix payment. */
  readonly isReplacingOrder: boolean;
  readonly isSummarizingPaymentMethodsValues: boolean;
}
export type PaymentLoading = Partial<Busy>;

/** The loading flags that each action changes. */
export const busy: Readonly<Record<string, PaymentLoading | undefined>> = {
  [FETCH_PAYMENT_METHOD_OPTIONS]: { isPaymentFlowFetching: true, isOfferUnknown: false },
  [FETCH_PAYMENT_METHOD_OPTIONS_SUCCESS]: { isPaymentFlowFetching: false },
  [FETCH_PAYMENT_METHOD_OPTIONS_FAILED]: { isPaymentFlowFetching: false },
  [RESET_PAYMENT_METHOD_OPTIONS]: { isPaymentFlowFetching: false },
  [PROCESS_OFFER_SUCCESS]: { isProcessingOffer: false, isOfferUnknown: false },
  [PROCESS_OFFER_FAILED]: { isProcessingOffer: false },
  [SUMMARIZE_VALUES_SUCCESS]: { isSummarizingPaymentMethodsValues: false },
  [SUMMARIZE_VALUES_FAILED]: { isSummarizingPaymentMethodsValues: false },
  [FETCH_INSTALLMENT]: { isFetchingInstallmentOptions: true },
  [FETCH_INSTALLMENT_SUCCESS]: { isFetchingInstallmentOptions: false },
  [FETCH_INSTALLMENT_FAILED]: { isFetchingInstallmentOptions: false },
  [SOLICIT_PAYMENT_CARD_SAVE_DESIRE]: { isPaymentFlowFetching: true, isSolicitingPaymentCardSaveDesire: true },
  [STATE_PAYMENT_CARD_SAVE_DESIRE]: { isPaymentFlowFetching: false, isSolicitingPaymentCardSaveDesire: false },
  [COMPLETE_PAYMENT]: { isPaymentFlowFetching: true, isProcessingPayment: true },
  [COMPLETE_PAYMENT_SUCCESS]: { isPaymentFlowFetching: false, isProcessingPayment: false },
  [COMPLETE_PAYMENT_FAILED]: { isPaymentFlowFetching: false, isProcessingPayment: false, isOrderUnknown: false },
  [CHECK_LOST_ORDER]: { isOrderUnknown: false },
  [CHECK_LOST_ORDER_FAILED]: { isPaymentFlowFetching: false, isOrderUnknown: true },
  [ORDER_REPLACE]: { isReplacingOrder: true },
  [ORDER_REPLACE_FAILED]: { isReplacingOrder: false },
  [PAYMENT_RESET]: { isProcessingPayment: false, isOrderUnknown: false, isReplacingOrder: false },
};
