/*
 * Answers a request for the shop's offers by dispatching the navigation of the delivery options,
 * which takes over from there.
 */
import { put, takeLeading } from 'typed-redux-saga';

import { type Hub, runAll } from '@/core/hub';
import { guarded } from '@/core/saga';
import { tryToNavigateToEcom } from '@/features/deliveryOptions/actions';

import { ACTION_NAVIGATE_TO_GUIDED_PURCHASE } from './actions';

function* openShop() {
  yield* put(tryToNavigateToEcom());
}

export const guidedPurchaseStore: Hub = {
  reducers: {},
  runSagas: runAll(() => [
    function* guidedPurchaseStoreSaga() {
      // Requests that arrive while openShop still runs are dropped.
      yield* takeLeading(ACTION_NAVIGATE_TO_GUIDED_PURCHASE, guarded(openShop));
    },
  ]),
};
