/*
 * Ends a purchase in the state and then moves the customer on, to the home of the store in use or
 * to the error screen. In both cases the reset is dispatched before the navigation.
 */
import { call, put } from 'typed-redux-saga';

import { resetToHomeCozivo } from '@/core/navigation/cozivoOrdersStack';
import { resetToStoreHome } from '@/core/navigation/ecomStack';
import { resetToHomeSameHour } from '@/core/navigation/sameHourStack';
import { withEcom } from '@/utils/withEcom';

import {
  navigateToOrderErrorScreen,
  type orderFailure,
  paymentReset,
  resetInstallment,
  resetPaymentMethodOptions,
  resetPayments,
  setConcludedOrderData,
} from './actions';

/** Forgets what was chosen for a purchase that is over. */
export function* paymentResetSaga() {
  yield* put(resetInstallment());
  yield* put(resetPayments());
  yield* put(resetPaymentMethodOptions());
}

export const resetToHomeSaga = () =>
  withEcom(call(resetToStoreHome), null, call(resetToHomeSameHour), call(resetToHomeCozivo));

export function* orderReplaceSaga() {
  yield* put(paymentReset());
  yield* resetToHomeSaga();
}

/**
 * The error is stored as concluded order data before the reset and the navigation, so the error
 * screen finds it when it opens.
 */
export function* orderFailureSaga({ payload: { orderError } }: ReturnType<typeof orderFailure>) {
  yield* put(setConcludedOrderData({ error: orderError }));
  yield* put(paymentReset());
  yield* put(navigateToOrderErrorScreen());
}
