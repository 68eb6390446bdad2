/*
 * Connects the payment actions to the sagas that handle them and decides what a repeated action
 * does to a run that is not finished: replace it, run beside it or be ignored. A change of the
 * selection passes through a chain: the amounts are sanitized, and the result starts both the
 * offer and the summary. The other watchers cover the card form, placing and finding orders,
 * navigation and closing the payment. Many handlers are paired with an action for their failure,
 * which ends the loading state they began.
 */
import { takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';

import { CONTINUE_DEEP_LINK_TYPE_AUTHORIZED } from '@/core/links/actions';
import { cancelWhen, guarded } from '@/core/saga';
import { CREATE_SUCCESS } from '@/features/checkout/cart/actions';
import { VALIDATE_PAYMENT_CARD_FORM_INFO } from '@/features/checkout/myCards/actions';
import { PIX_CLEAN_UP_STATE } from '@/features/checkout/pix/actions';

import * as actions from './actions';
import { fetchInstallmentSaga, selectInstallmentSaga } from './amounts/installmentSaga';
import { typedAmountSaga } from './amounts/typedAmountSaga';
import {
  processOfferSaga,
  repeatLostOfferSaga,
  sanitizePaymentValuesSaga,
  summarizePaymentValuesSaga,
} from './amounts/valuesSaga';
import { addCardFormSaga, fetchPaymentMethodOptionsSaga, validatePaymentCardFormInfoSaga } from './methods/optionsSaga';
import { changePaymentsSaga, resetPaymentsSaga } from './methods/selectionSaga';
import {
  failOrderReplace,
  orderFailureSaga,
  orderReplaceSaga,
  paymentResetSaga,
  resetToHomeSaga,
} from './order/closingSaga';
import { prepareOrderSaga } from './order/lostOrder';
import * as navigation from './order/navigationSaga';
import { completePaymentSaga, concludePurchase, findLostOrderSaga } from './order/orderSaga';
import { fetchConcludedOrderResumeSaga } from './order/resumeSaga';
import { openReplacedOrder, resumeUnfinishedOrder, returnToClosedPix } from './order/resumeUnfinishedOrder';

const changes = [actions.SELECT_PAYMENT, actions.UNSELECT_PAYMENT, actions.UPDATE_PAYMENT];
/**
 * An accepted offer can change the total, so it leads back to sanitizing, which in turn starts the
 * offer. This circle has to end inside the sagas, when nothing is left to change.
 */
const valueChanges = [actions.SELECT_PAYMENT_SUCCESS, actions.PROCESS_OFFER_SUCCESS];
/**
 * After a failure the payment must not stay in its loading state, nor the question about saving
 * the card stay open.
 */
const clearPaymentLoading = () =>
  actions.setLoading({ isPaymentFlowFetching: false, isSolicitingPaymentCardSaveDesire: false });

export function* paymentSaga() {
  // The newest request wins, so a slow list cannot overwrite the one asked for after it.
  yield* takeLatest(
    actions.FETCH_PAYMENT_METHOD_OPTIONS,
    guarded(fetchPaymentMethodOptionsSaga, actions.fetchPaymentMethodOptionsFailed),
  );
  // Changes run side by side. With takeLatest, choosing a credit card right after a food card
  // could cancel the first choice halfway.
  yield* takeEvery(changes, guarded(changePaymentsSaga, clearPaymentLoading));
  // Each new text cancels the run for the previous one, so an unfinished amount does not arrive
  // after the final one.
  yield* takeLatest(actions.TYPE_AMOUNT, guarded(typedAmountSaga));
  yield* takeEvery(valueChanges, guarded(sanitizePaymentValuesSaga, clearPaymentLoading));
  yield* takeLatest(actions.RESET_PAYMENTS, guarded(resetPaymentsSaga));
  // The offer and the summary listen to the same action in separate watchers, so they run in
  // parallel and one may fail without stopping the other. New values cancel the unfinished runs of
  // both, which worked with outdated amounts.
  yield* takeLatest(actions.SANITIZE_VALUES_SUCCESS, guarded(processOfferSaga, actions.processOfferFailed));
  yield* takeLatest(
    actions.SANITIZE_VALUES_SUCCESS,
    guarded(summarizePaymentValuesSaga, actions.summarizeValuesFailed),
  );
  yield* takeLatest(actions.FETCH_INSTALLMENT, guarded(fetchInstallmentSaga, actions.fetchInstallmentFailed));
  yield* takeLatest(actions.SELECT_INSTALLMENT, guarded(selectInstallmentSaga));
  yield* takeEvery(VALIDATE_PAYMENT_CARD_FORM_INFO, guarded(validatePaymentCardFormInfoSaga));
  // A second press must not add the card twice.
  yield* takeLeading(actions.ADD_CARD_FORM, guarded(addCardFormSaga, clearPaymentLoading));

  yield* takeLatest(actions.PREPARE_ORDER, guarded(prepareOrderSaga));
  // A second watcher for the same action as above. A repeated PREPARE_ORDER restarts the
  // preparation but leaves a running repeat of the offer alone.
  yield* takeEvery(actions.PREPARE_ORDER, guarded(repeatLostOfferSaga));
  // One order at a time: a second press must not place another.
  yield* takeLeading(actions.COMPLETE_PAYMENT, guarded(completePaymentSaga));
  yield* takeLeading(actions.CHECK_LOST_ORDER, guarded(findLostOrderSaga, actions.checkLostOrderFailed));
  // A failure reports null as the result, so the request still counts as complete.
  yield* takeLatest(
    actions.FETCH_CONCLUDED_ORDER_RESUME,
    guarded(fetchConcludedOrderResumeSaga, () => actions.fetchConcludedOrderResumeComplete(null)),
  );

  yield* takeLatest(
    actions.NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN_IF_HAS_CARD_FROM_SAFE,
    guarded(navigation.openSummaryOrCardForm),
  );
  yield* takeLatest(actions.NAVIGATE_TO_PAYMENT_METHOD_SELECTION_SCREEN, guarded(navigation.openMethodSelection));
  yield* takeLatest(actions.NAVIGATE_TO_CREDIT_CARD_FORM_SCREEN, guarded(navigation.openCardForm));
  yield* takeLatest(actions.NAVIGATE_TO_PAYMENT_SUMMARY_SCREEN, guarded(navigation.openPaymentSummary));
  yield* takeLatest(actions.REPLACE_TO_PAYMENT_SUMMARY_SCREEN, guarded(navigation.replaceByPaymentSummary));
  yield* takeLatest(actions.NAVIGATE_TO_ORDER_SUMMARY_SCREEN, guarded(navigation.openOrderSummary));
  yield* takeLatest(actions.NAVIGATE_TO_CONCLUDED_ORDERS_TRACKING_SCREEN, guarded(navigation.openOrdersTracking));
  yield* takeLatest(actions.NAVIGATE_TO_ORDER_ERROR_SCREEN, guarded(navigation.openOrderError));

  // A confirmed Pix ends the purchase outside completePaymentSaga, so this watcher also works when
  // that saga is no longer running.
  yield* takeLatest(actions.PIX_VALIDATED, guarded(concludePurchase));
  yield* takeLatest(PIX_CLEAN_UP_STATE, guarded(returnToClosedPix));
  // It must not open while the next order is placed.
  const nextOrder = [actions.COMPLETE_PAYMENT, actions.CHECK_LOST_ORDER];
  // While one run lasts, further new carts are ignored. The cancelling sits inside the watcher, so
  // after it the next CREATE_SUCCESS is handled again.
  yield* takeLeading(CREATE_SUCCESS, cancelWhen(guarded(openReplacedOrder), nextOrder));
  yield* takeLatest(actions.ORDER_FAILURE, guarded(orderFailureSaga));
  yield* takeLatest(actions.ORDER_REPLACE, guarded(orderReplaceSaga, failOrderReplace));
  yield* takeLatest(actions.PAYMENT_RESET, guarded(paymentResetSaga));
  yield* takeLatest(actions.RESET_TO_HOME_SCREEN, guarded(resetToHomeSaga));

  // The home is shown after the start of the app or a sign-in.
  yield* takeLatest(CONTINUE_DEEP_LINK_TYPE_AUTHORIZED, guarded(resumeUnfinishedOrder));
}
