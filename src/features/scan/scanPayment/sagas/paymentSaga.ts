import { takeLatest, takeLeading } from 'typed-redux-saga';

import { CONTINUE_DEEP_LINK_TYPE_AUTHORIZED } from '@/core/links/actions';
import { guarded } from '@/core/saga';
import { SEND_COFFEE_ORDER_SUCCESS } from '@/features/scan/scanCart/actions';

import {
  CHECK_PAYMENT,
  CLOSE_EXIT_CHECK,
  CONCLUDE_ORDER,
  FETCH_CARD_TYPE,
  FINISH_PAYMENT,
  finishPaymentFailed,
  GET_PAYMENT_OPTIONS,
  getPaymentOptionsFailed,
  PROCESS_OFFER,
  processOfferFailed,
  RESTART_ORDER,
  SELECT_PIX_PAYMENT,
  SET_ORDER_STAGE,
  UPDATE_BAGS_AND_VALIDATE_CHECKOUT,
  VALIDATE_CHECKOUT,
  VALIDATE_QR_CODE_PAYMENT,
  validateCheckoutFailed,
} from '../actions';
import { validateCart, updateBags } from './checkout';
import { checkExitCode, conclude } from './conclusion';
import { selectPix, identifyCard, loadPaymentMethods, reportPayment } from './options';
import { recheckPayment, resumePendingPayment, pay } from './payment';
import { restartUnpaidOrder } from './restart';
import { leaveExitCheck, saveOrder } from './unfinishedOrder';

export function* paymentSaga() {
  yield* takeLatest(VALIDATE_CHECKOUT, guarded(validateCart, validateCheckoutFailed));
  yield* takeLatest(UPDATE_BAGS_AND_VALIDATE_CHECKOUT, guarded(updateBags, validateCheckoutFailed));
  yield* takeLatest(GET_PAYMENT_OPTIONS, guarded(loadPaymentMethods, getPaymentOptionsFailed));
  yield* takeLatest(FETCH_CARD_TYPE, guarded(identifyCard));
  yield* takeLatest(SELECT_PIX_PAYMENT, guarded(selectPix));
  yield* takeLatest(PROCESS_OFFER, guarded(reportPayment, processOfferFailed));
  // A second press must neither pay again nor cancel the first payment's result.
  yield* takeLeading(FINISH_PAYMENT, guarded(pay, finishPaymentFailed));
  yield* takeLeading(CHECK_PAYMENT, guarded(recheckPayment, finishPaymentFailed));
  yield* takeLeading(CONCLUDE_ORDER, guarded(conclude));
  yield* takeLatest(VALIDATE_QR_CODE_PAYMENT, guarded(checkExitCode));
  yield* takeLatest(CLOSE_EXIT_CHECK, guarded(leaveExitCheck));
  yield* takeLeading(RESTART_ORDER, guarded(restartUnpaidOrder));
  yield* takeLatest([SET_ORDER_STAGE, SEND_COFFEE_ORDER_SUCCESS], guarded(saveOrder));

  // The home is shown after the start of the app or a sign-in.
  yield* takeLatest(CONTINUE_DEEP_LINK_TYPE_AUTHORIZED, guarded(resumePendingPayment));
}
