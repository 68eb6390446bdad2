/*
 * Starts the background work for choosing a delivery: it forks two sagas, then ties five actions
 * to one handler apiece. `takeLatest` cancels a handler that is still running when its action
 * arrives again, so only the newest request finishes.
 */
import { fork, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';

import {
  CONFIRM_DELIVERY_OPTION,
  confirmDeliveryOptionFailed,
  failed,
  FETCH_LAST_SELECTED_MODALITY_ON_BASKET,
  NAVIGATE_TO_FIDELITY_DELIVERY_OPTIONS,
  RESET_TO_DELIVERY_SCREEN,
  TRY_TO_NAVIGATE_TO_ECOM,
  UPDATE_DELIVERY_OPTION,
} from './actions';
import { confirmOption } from './confirmOption';
import { showHomeFailed, showBasketOnHome, applyBasketDelivery } from './followBasket';
import { chooseDeliveryAgain, openDeliveryFromHome, openEcom } from './openDelivery';
import { pickUpSaga } from './pickUpSaga';
import { watchAddress } from './watchAddress';
import { whileShopIsOpen } from './whileShopIsOpen';

export function* deliveryOptionsSaga() {
  // Forked, so the lines below run without waiting for it to end; a `call` would hold them up
  // until then.
  yield* fork(watchAddress);
  yield* fork(pickUpSaga);
  yield* takeLatest(CONFIRM_DELIVERY_OPTION, guarded(confirmOption, confirmDeliveryOptionFailed));
  yield* takeLatest(UPDATE_DELIVERY_OPTION, guarded(whileShopIsOpen(applyBasketDelivery), failed));
  yield* takeLatest(RESET_TO_DELIVERY_SCREEN, guarded(chooseDeliveryAgain));
  yield* takeLatest(TRY_TO_NAVIGATE_TO_ECOM, guarded(openEcom));
  yield* takeLatest(NAVIGATE_TO_FIDELITY_DELIVERY_OPTIONS, guarded(openDeliveryFromHome));
  yield* takeLatest(FETCH_LAST_SELECTED_MODALITY_ON_BASKET, guarded(showBasketOnHome, showHomeFailed));
}
