/*
 * Asks the back-end whether the customer has access and stores the answer; a newer check cancels
 * the one still running.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';

import { VALIDATE_CUSTOMER, validateCustomerFailed, validateCustomerSuccess } from './actions';
import { ScheduledPurchaseCustomerService } from './ScheduledPurchaseService';

const service = new ScheduledPurchaseCustomerService();

function* handleValidateCustomer() {
  const { hasAccess } = yield* call(() => service.validateCustomer());
  // Only a real true grants access; a missing or null field becomes false.
  yield* put(validateCustomerSuccess(hasAccess === true));
}

export function* customerSaga() {
  yield* takeLatest(VALIDATE_CUSTOMER, guarded(handleValidateCustomer, validateCustomerFailed));
}
