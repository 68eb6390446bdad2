import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVPaymentPixStatusEnum } from '@/core/enums/ZOVPaymentPixStatusEnum';
import { isRefused } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { resetToHomeCozivo } from '@/core/navigation/cozivoOrdersStack';
import { resetToStoreHome } from '@/core/navigation/ecomStack';
import { resetToHomeSameHour } from '@/core/navigation/sameHourStack';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { fetchPixPayment } from '@/features/checkout/pix/fetchPixPayment';
import { selectPixState } from '@/features/checkout/pix/PixReducer';

import {
  navigateToOrderErrorScreen,
  type orderFailure,
  orderReplaceFailed,
  paymentReset,
  pixValidated,
  resetInstallment,
  resetPaymentMethodOptions,
  resetPayments,
  setConcludedOrderData,
} from '../actions';
import { selectPaymentState } from '../selectors';
import { returnToStoreOfOrder } from './navigationSaga';
import { removeUnfinishedOrder } from './unfinishedOrder';

/** Clears the selections of a finished purchase. */
export function* paymentResetSaga() {
  yield* put(resetInstallment());
  yield* put(resetPayments());
  yield* put(resetPaymentMethodOptions());
}

/** Ends an order that was paid or given up, or that has failed. */
export function* endOrder() {
  yield* call(removeUnfinishedOrder);
  yield* put(paymentReset());
}

export const resetToHomeSaga = () =>
  withEcom(call(resetToStoreHome), null, call(resetToHomeSameHour), call(resetToHomeCozivo));

/** Whether the order's Pix payment has arrived although its message was lost. */
function* isPaid() {
  const { cartId } = requireValue((yield* select(selectPaymentState)).knownOrders, 'order');
  // Nobody could pay without a code. While the back-end has none, the customer must be able to leave.
  if (!(yield* select((state) => selectPixState(state, cartId).qrCodeString))) return false;
  try {
    const { status } = yield* fetchPixPayment(cartId);
    return status === ZOVPaymentPixStatusEnum.PAID;
  } catch (error) {
    if (isRefused(error)) return false;
    throw error;
  }
}

/** Gives the order up, unless it is paid: the customer would pay for the same products again. */
export function* orderReplaceSaga() {
  if (yield* isPaid()) {
    ToastrService.show('pix-payment:payment-validated');
    yield* put(pixValidated());
    return;
  }
  yield* endOrder();
  yield* resetToHomeSaga();
}

/** The customer stays on the screen, and can try again. */
export function failOrderReplace() {
  ToastrService.show('error:connection');
  return orderReplaceFailed();
}

export function* orderFailureSaga({ payload: { orderError } }: ReturnType<typeof orderFailure>) {
  yield* returnToStoreOfOrder();
  yield* put(setConcludedOrderData({ error: orderError }));
  yield* endOrder();
  yield* put(navigateToOrderErrorScreen());
}
