/*
 * Connects the express cashier's actions to the sagas that handle them. Loading work restarts with
 * the newest action, while work that changes an appointment ignores further actions of its kind
 * until it has ended. Most handlers are paired with the action that reports their failure, in some
 * cases through a function that also shows a message.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { DEEP_LINK_EXPRESS_CASHIER } from '@/core/links/actions';
import { guarded } from '@/core/saga';

import {
  ACTION_CANCEL_SCHEDULE,
  ACTION_CHECK_IN,
  ACTION_CHOOSE_STORE,
  ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE,
  ACTION_FETCH_EXPRESS_CACHIER_STATUS,
  ACTION_FETCH_SCHEDULE_STATUS,
  ACTION_FETCH_STORES,
  ACTION_FINISH_SERVICE,
  ACTION_RATE,
  ACTION_SET_HOUR,
  ACTION_WAS_ATTENDED,
  ACTION_YOUR_TURN_ARRIVED,
  changeFailed,
  checkInFailed,
  chooseStoreFailed,
  expressCashierFetchScheduleStatusFailed,
  fetchExpressCashierMessageRateSuccess,
  fetchExpressCashierStatusSuccess,
  fetchStoresFailed,
} from './actions';
import { AgendaService } from './AgendaService';
import { assignTill, loadAppointment } from './sagas/appointment';
import { bookHour } from './sagas/bookHour';
import {
  afterService,
  cancelAppointment,
  finishAppointment,
  requestEarlierAppointment,
  rateService,
} from './sagas/changeAppointment';
import { loadHours } from './sagas/loadHours';
import { loadStores } from './sagas/loadStores';
import { openByLink } from './sagas/openByLink';

const service = new AgendaService();

function* loadQuestion() {
  yield* put(fetchExpressCashierMessageRateSuccess(yield* call(() => service.fetchExpressCashierMessageRate())));
}

function* loadFeatureStatus() {
  yield* put(fetchExpressCashierStatusSuccess(yield* call(() => service.fetchExpressCashierStatus())));
}

/**
 * Shared by cancelling, finishing and rating, which show the same message when they fail.
 */
function handleChangeFailed() {
  ToastrService.show('error:connection');
  return changeFailed();
}

/**
 * Has its own message, since the appointment simply keeps its time.
 */
function handleCheckInFailed() {
  ToastrService.show('express-cashier:alert-antecipate:error');
  return checkInFailed();
}

export function* expressCashierSaga() {
  // For loading, the newest request wins: if a customer chooses a second store while the first
  // one's hours are still loading, the first saga is cancelled and can't overwrite the newer
  // hours.
  yield* takeLatest(ACTION_FETCH_STORES, guarded(loadStores, fetchStoresFailed));
  yield* takeLatest(ACTION_CHOOSE_STORE, guarded(loadHours, chooseStoreFailed));
  yield* takeLatest(ACTION_FETCH_SCHEDULE_STATUS, guarded(loadAppointment, expressCashierFetchScheduleStatusFailed));
  // This and the next two have no failure action.
  yield* takeLatest(ACTION_FETCH_EXPRESS_CACHIER_MESSAGE_RATE, guarded(loadQuestion));
  yield* takeLatest(ACTION_FETCH_EXPRESS_CACHIER_STATUS, guarded(loadFeatureStatus));
  yield* takeLatest(DEEP_LINK_EXPRESS_CASHIER, guarded(openByLink));

  // One at a time: a second press must neither book a second appointment nor cancel the new one.
  yield* takeLeading(ACTION_SET_HOUR, guarded(bookHour, expressCashierFetchScheduleStatusFailed));
  yield* takeLeading(ACTION_CANCEL_SCHEDULE, guarded(cancelAppointment, handleChangeFailed));
  yield* takeLeading(ACTION_CHECK_IN, guarded(requestEarlierAppointment, handleCheckInFailed));
  // A till request that arrives while another is running is dropped.
  yield* takeLeading(ACTION_YOUR_TURN_ARRIVED, guarded(assignTill));
  yield* takeLeading(ACTION_WAS_ATTENDED, guarded(finishAppointment, handleChangeFailed));
  // Runs after the visit has been closed, whether by the customer or because a cancellation came
  // too late.
  yield* takeLeading(ACTION_FINISH_SERVICE, guarded(afterService));
  yield* takeLeading(ACTION_RATE, guarded(rateService, handleChangeFailed));
}
