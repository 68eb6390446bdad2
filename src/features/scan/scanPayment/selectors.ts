import type { RootState } from '@/core/state';

export const selectScanPayment = ({ scanPayment }: RootState) => scanPayment;
/** Whether the cart is being checked before the payment methods open. */
export const selectIsValidatingCheckout = ({ scanPayment }: RootState) => scanPayment.isValidatingCheckout;
