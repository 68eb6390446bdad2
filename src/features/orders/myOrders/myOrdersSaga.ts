/*
 * Connects the actions of this feature to the sagas that load and change orders. Loading uses
 * `takeLatest`, where a newer request cancels the older one; changes use `takeLeading`, where a
 * new action is ignored until the running one ends. `guarded` pairs a saga with the action that
 * reports its failure.
 */
import { takeLatest, takeLeading } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVOrderCancellationStatusEnum } from '@/core/enums/ZOVOrderCancellationStatusEnum';
import { guarded } from '@/core/saga';

import {
  CANCEL_PURCHASE,
  cancelPurchaseFailed,
  FETCH_LAST_ORDER,
  FETCH_MY_ORDERS,
  FETCH_ORDER,
  type fetchMyOrders,
  fetchMyOrdersFailed,
  fetchOrderFailed,
  NAVIGATE_TO_RESCHEDULE_SCREEN,
  REQUEST_ORDER_CANCELLATION,
  requestOrderCancelationFinished,
  RESCHEDULE_PURCHASE,
  reschedulePurchaseFailed,
  SEARCH_ORDER,
  type searchOrder,
  searchOrderFailed,
} from './actions';
import { submitCancellationRequest, cancelImmediately, openReschedule, reschedule } from './changeOrder';
import { findOrder, loadLastOrder, loadMyOrders, loadOrder } from './loadOrders';

/**
 * Wraps an action creator so that the toast appears when the failure is handled, not when the
 * watchers are set up.
 */
const withErrorToast = <T>(action: () => T) =>
  function showFailure() {
    ToastrService.show('error:unexpected');
    return action();
  };
/**
 * Shows no toast: the failed status is the customer's answer.
 */
const refused = () => requestOrderCancelationFinished(ZOVOrderCancellationStatusEnum.FAILED);

const showPage = guarded(loadMyOrders, fetchMyOrdersFailed);
const showFound = guarded(findOrder, searchOrderFailed);

/**
 * Each list request keeps its own failure action, although both share one watcher.
 */
function* showList(action: ReturnType<typeof fetchMyOrders | typeof searchOrder>) {
  yield* action.type === SEARCH_ORDER ? showFound(action) : showPage(action);
}

export function* myOrdersSaga() {
  // One `takeLatest` for both: the response to an earlier request must not replace a newer list.
  yield* takeLatest([FETCH_MY_ORDERS, SEARCH_ORDER], showList);
  // A watcher of its own, so opening an order doesn't cancel a list that is still loading.
  yield* takeLatest(FETCH_ORDER, guarded(loadOrder, fetchOrderFailed));
  // No failure action: a missing last order is not reported to the state.
  yield* takeLatest(FETCH_LAST_ORDER, guarded(loadLastOrder));
  yield* takeLatest(NAVIGATE_TO_RESCHEDULE_SCREEN, guarded(openReschedule));

  // One at a time: two presses must not change an order twice.
  yield* takeLeading(RESCHEDULE_PURCHASE, guarded(reschedule, withErrorToast(reschedulePurchaseFailed)));
  yield* takeLeading(CANCEL_PURCHASE, guarded(cancelImmediately, withErrorToast(cancelPurchaseFailed)));
  yield* takeLeading(REQUEST_ORDER_CANCELLATION, guarded(submitCancellationRequest, refused));
}
