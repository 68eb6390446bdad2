import type { RootState } from '@/core/state';

export const selectPaymentMethod = (state: RootState) => state.payment.paymentMethod;
export const selectPaymentOptions = (state: RootState) => state.payment.paymentMethod.options;
export const selectIsAskingToSaveCard = (state: RootState) => state.payment.isSolicitingPaymentCardSaveDesire;
export const selectIsPaymentBusy = (state: RootState) => state.payment.isPaymentFlowFetching;
/** The purchase that was placed last, or why it failed. */
export const selectConcludedOrder = (state: RootState) => state.payment.concludedOrder;
export const selectIsProcessingPayment = (state: RootState) => state.payment.isProcessingPayment;
export const selectIsOrderUnknown = (state: RootState) => state.payment.isOrderUnknown;
/** The answer is on its way: nothing that it needs may change. */
export const selectIsPlacingOrder = (state: RootState) =>
  selectIsProcessingPayment(state) && !selectIsOrderUnknown(state);
export const selectPaymentState = (state: RootState) => state.payment;
/** What the customer has just typed as this payment's part of the total. */
export const selectTypedAmount = ({ payment: { typedAmount } }: RootState, identifier: string) =>
  typedAmount?.identifier === identifier ? typedAmount : null;
