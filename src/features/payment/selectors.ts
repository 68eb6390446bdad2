/*
 * Reads fields of the payment state by reference; the options belong to the payment method and are
 * replaced along with it.
 */
import type { RootState } from '@/core/state';

export const selectPaymentMethod = (state: RootState) => state.payment.paymentMethod;
export const selectPaymentOptions = (state: RootState) => state.payment.paymentMethod.options;
export const selectIsAskingToSaveCard = (state: RootState) => state.payment.isSolicitingPaymentCardSaveDesire;
export const selectIsPaymentBusy = (state: RootState) => state.payment.isPaymentFlowFetching;
