import type { Store } from '@/models/Store';

export const ACTION_SET_STORES = 'MOBILE_PAYMENT.ACTION_SET_STORES';
export const ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION = 'MOBILE_PAYMENT.ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION';

/** The stores near the customer that take payments by the app. */
export const setStores = (stores: readonly Store[]) => ({ type: ACTION_SET_STORES, payload: stores }) as const;
/** Opens what the customer needs to identify at the till. */
export const handleMobilePaymentNavigation = () => ({ type: ACTION_MOBILE_PAYMENT_HANDLE_NAVIGATION }) as const;
