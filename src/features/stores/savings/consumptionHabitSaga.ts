/*
 * Requests the savings for each fetch action and discards the answer; a newer action cancels a
 * running request.
 */
import { call, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';

import { ACTION_FETCH_MY_CONSUMPTION } from './actions';
import { ConsumptionHabitService } from './ConsumptionHabitService';

const service = new ConsumptionHabitService();

export function* _fetchMyEconomy() {
  // The pair passes `service` as `this`.
  yield* call([service, service.fetchMyEconomy]);
}

export function* consumptionHabitSaga() {
  yield* takeLatest(ACTION_FETCH_MY_CONSUMPTION, guarded(_fetchMyEconomy));
}
