/*
 * Answers the request to enter the shop; `takeLeading` drops further requests while one jump is
 * still under way.
 */
import { call, takeLeading } from 'typed-redux-saga';

import { jumpToEcom } from '@/core/navigation/ecomStack';
import { guarded } from '@/core/saga';

import { TRY_TO_NAVIGATE_TO_ECOM } from './actions';

function* openEcom() {
  yield* call(jumpToEcom);
}

export function* deliveryOptionsSaga() {
  yield* takeLeading(TRY_TO_NAVIGATE_TO_ECOM, guarded(openEcom));
}
