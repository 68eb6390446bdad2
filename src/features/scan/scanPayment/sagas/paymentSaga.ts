/*
 * Connects the payment actions to the sagas that handle them, and decides what a repeated action
 * does. Under takeLatest a new action cancels the handler still running for the last one; under
 * takeLeading it is ignored until that handler ends. Handlers also start each other by putting
 * actions, as when selectPix puts processOffer.
 */
import { takeLatest, takeLeading } from 'typed-redux-saga';

import { CONTINUE_DEEP_LINK_TYPE_AUTHORIZED } from '@/core/links/actions';
import { guarded } from '@/core/saga';
import {
  SEND_COFFEE_ORDER,
  SEND_COFFEE_ORDER_FAILED,
  SEND_COFFEE_ORDER_SUCCESS,
} from '@/features/scan/scanCart/actions';

import {
  CHECK_PAYMENT,
  CONCLUDE_ORDER,
  FETCH_CARD_TYPE,
  FINISH_PAYMENT,
  finishPaymentFailed,
  GET_PAYMENT_OPTIONS,
  getPaymentOptionsFailed,
  POSTPONE_ORDER,
  PROCESS_OFFER,
  processOfferFailed,
  RESET_PAYMENT,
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
import { recheckPayment, pay } from './payment';
import { restartUnpaidOrder } from './restart';
import { resumeOrder, saveOrder } from './unfinishedOrder';

/** Actions after which the order is persisted. */
const orderChanges = [
  SET_ORDER_STAGE,
  POSTPONE_ORDER,
  RESET_PAYMENT,
  SEND_COFFEE_ORDER,
  SEND_COFFEE_ORDER_FAILED,
  SEND_COFFEE_ORDER_SUCCESS,
];

/**
 * Each watcher is forked and returns at once, so they all listen side by side.
 */
export function* paymentSaga() {
  yield* takeLatest(VALIDATE_CHECKOUT, guarded(validateCart, validateCheckoutFailed));
  yield* takeLatest(UPDATE_BAGS_AND_VALIDATE_CHECKOUT, guarded(updateBags, validateCheckoutFailed));
  yield* takeLatest(GET_PAYMENT_OPTIONS, guarded(loadPaymentMethods, getPaymentOptionsFailed));
  // New digits cancel the lookup of the old ones, so a late reply can't select the wrong type.
  yield* takeLatest(FETCH_CARD_TYPE, guarded(identifyCard));
  yield* takeLatest(SELECT_PIX_PAYMENT, guarded(selectPix));
  yield* takeLatest(PROCESS_OFFER, guarded(reportPayment, processOfferFailed));
  // A second press must neither pay again nor cancel the first payment's result.
  yield* takeLeading(FINISH_PAYMENT, guarded(pay, finishPaymentFailed));
  // A recheck can wait five seconds between its two looks at the purchases; presses in that time
  // are dropped.
  yield* takeLeading(CHECK_PAYMENT, guarded(recheckPayment, finishPaymentFailed));
  // Two runs at once could send the coffee order twice.
  yield* takeLeading(CONCLUDE_ORDER, guarded(conclude));
  yield* takeLatest(VALIDATE_QR_CODE_PAYMENT, guarded(checkExitCode));
  yield* takeLeading(RESTART_ORDER, guarded(restartUnpaidOrder));
  // One watcher serves the whole list, so a change of any of these types restarts a save still
  // running for another.
  yield* takeLatest(orderChanges, guarded(saveOrder));

  // The home is shown after the start of the app or a sign-in.
  yield* takeLatest(CONTINUE_DEEP_LINK_TYPE_AUTHORIZED, guarded(resumeOrder));
}
