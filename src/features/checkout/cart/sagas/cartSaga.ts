/*
 * Connects the cart's actions to the sagas that carry them out. cartSaga starts two long-running
 * sagas, then registers the watchers, which hand each incoming action to their handler. Many
 * handlers are paired with a function for their failure, because in redux-saga an uncaught error
 * in one forked task aborts the parent and with it the sibling watchers.
 */
import { fork, takeEvery, takeLatest } from 'typed-redux-saga';

import { SET_CLIENT_SETTINGS } from '@/core/live/actions';
import { guarded } from '@/core/saga';
import { COMPLETE_PAYMENT_SUCCESS, ORDER_FAILURE, ORDER_REPLACE } from '@/features/checkout/payment/actions';
import { FETCH_AVAILABLE_STORE_SUCCESS } from '@/features/stores/storeFinder/actions';

import {
  ADD_PRODUCT_START,
  ANSWER_LOST,
  CREATE_BASKET,
  CREATE_BASKET_GROUP,
  DELETE_BASKET_PRODUCTS,
  DELETE_PRODUCT_START,
  fetchFailed,
  NAVIGATE_TO_DELIVERY_SCREEN,
  NAVIGATE_TO_SCHEDULE_SCREEN,
  QUOTATE_DELIVERY_FREIGHT_START,
  quotateDeliveryFreightFailed,
  REMOVE_PRODUCT_START,
  REPLACE_CART,
  SAVE_SCHEDULE_DELIVERY,
  SET_BASKET_DELIVERY_ADDRESS,
  UPDATE_BASKET_DELIVERY,
  VALIDATE_BASKET_FOR_PAYMENT,
} from '../actions';
import { shownQuantitiesSaga } from '../counter/shownQuantitiesSaga';
import {
  deliverBasket,
  deliverGroup,
  loadCartForHome,
  openDelivery,
  openSlots,
  quoteFreight,
  saveSlot,
  showNoCartForHome,
  showSaveFailed,
} from './cartDelivery';
import {
  addProduct,
  deleteLine,
  emptyBasket,
  removeProduct,
  showAddFailed,
  showDeleteFailed,
  showEmptyFailed,
  showRemoveFailed,
} from './changeProducts';
import {
  refreshReconnectedCart,
  syncReplacedCart,
  loadNewerCart,
  showValidationFailed,
  validateForPayment,
} from './checkCart';
import { repeatOrderSaga } from './repeatOrder';
import { changeCart, createBasket, setUpBasketGroup } from './setUpCart';
import { withOnEnd, withFailureToast } from './withFailureToast';

/**
 * One watcher covers these three, so whichever comes last cancels a basket setup that an earlier
 * one started.
 */
const orderEnds = [ORDER_FAILURE, COMPLETE_PAYMENT_SUCCESS, ORDER_REPLACE];

export function* cartSaga() {
  yield* fork(shownQuantitiesSaga);
  yield* fork(repeatOrderSaga);
  // With takeEvery several additions can run side by side. takeLatest would cancel the handler of
  // an earlier press while its request may already have reached the server, and its answer would
  // be lost.
  yield* takeEvery(ADD_PRODUCT_START, withOnEnd(withFailureToast(addProduct, showAddFailed)));
  yield* takeEvery(REMOVE_PRODUCT_START, withOnEnd(withFailureToast(removeProduct, showRemoveFailed)));
  yield* takeEvery(DELETE_PRODUCT_START, withFailureToast(deleteLine, showDeleteFailed));
  yield* takeEvery(DELETE_BASKET_PRODUCTS, withFailureToast(emptyBasket, showEmptyFailed));

  yield* takeLatest(CREATE_BASKET, guarded(createBasket, fetchFailed));
  yield* takeLatest(CREATE_BASKET_GROUP, guarded(changeCart, fetchFailed));
  yield* takeLatest(orderEnds, guarded(setUpBasketGroup, fetchFailed));

  yield* takeLatest(UPDATE_BASKET_DELIVERY, guarded(deliverBasket, fetchFailed));
  yield* takeLatest(SET_BASKET_DELIVERY_ADDRESS, guarded(deliverGroup, fetchFailed));
  yield* takeLatest(FETCH_AVAILABLE_STORE_SUCCESS, guarded(loadCartForHome, showNoCartForHome));
  yield* takeLatest(SAVE_SCHEDULE_DELIVERY, withFailureToast(saveSlot, showSaveFailed));
  yield* takeEvery(QUOTATE_DELIVERY_FREIGHT_START, guarded(quoteFreight, quotateDeliveryFreightFailed));
  yield* takeLatest(NAVIGATE_TO_SCHEDULE_SCREEN, guarded(openSlots));
  yield* takeLatest(NAVIGATE_TO_DELIVERY_SCREEN, guarded(openDelivery));

  // A second press cancels a check that is still waiting for the total or the answer, so two
  // overlapping checks can't both open the payment.
  yield* takeLatest(VALIDATE_BASKET_FOR_PAYMENT, withFailureToast(validateForPayment, showValidationFailed));
  // loadNewerCart puts replaceCart itself, so the two watchers below lead here when they find a
  // newer cart.
  yield* takeLatest(REPLACE_CART, guarded(syncReplacedCart));
  yield* takeLatest(SET_CLIENT_SETTINGS, guarded(refreshReconnectedCart));
  yield* takeLatest(ANSWER_LOST, guarded(loadNewerCart));
}
