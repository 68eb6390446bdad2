import type { RootState } from '@/core/state';

export const selectPaymentMethod = (state: RootState) => state.payment.paymentMethod;
export const selectPaymentOptions = (state: RootState) => state.payment.paymentMethod.options;
export const selectPaymentSettings = (state: RootState) => state.payment.paymentMethod.settings;
export const selectSelectedPayments = (state: RootState) => state.payment.paymentMethod.selected;
export const selectIsAskingToSaveCard = (state: RootState) => state.payment.isSolicitingPaymentCardSaveDesire;
export const selectIsPaymentBusy = (state: RootState) => state.payment.isPaymentFlowFetching;
/** The last purchase that was placed, or why it failed. */
export const selectConcludedOrder = (state: RootState) => state.payment.concludedOrder;
export const selectIsProcessingPayment = (state: RootState) => state.payment.isProcessingPayment;
export const selectIsOrderUnknown = (state: RootState) => state.payment.isOrderUnknown;
/** Whether an order's response is pending. What the order needs must not change meanwhile. */
export const selectIsPlacingOrder = (state: RootState) =>
  selectIsProcessingPayment(state) && !selectIsOrderUnknown(state);
export const selectPaymentState = (state: RootState) => state.payment;
/** Returns the amount being entered for this payment; null if there is none. */
export const selectTypedAmount = ({ payment: { typedAmount } }: RootState, identifier: string) =>
  typedAmount?.identifier === identifier ? typedAmount : null;
