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
  sayNoCartForHome,
  sayNotSaved,
} from './cartDelivery';
import {
  addProduct,
  deleteLine,
  emptyBasket,
  removeProduct,
  sayNotAdded,
  sayNotDeleted,
  sayNotEmptied,
  sayNotRemoved,
} from './changeProducts';
import { catchUp, followReplacedCart, loadNewerCart, sayNotValidated, validateForPayment } from './checkCart';
import { ending, saying } from './refusals';
import { repeatOrderSaga } from './repeatOrder';
import { changeCart, createBasket, setUpBasketGroup } from './setUpCart';

const orderEnds = [ORDER_FAILURE, COMPLETE_PAYMENT_SUCCESS, ORDER_REPLACE];

export function* cartSaga() {
  yield* fork(shownQuantitiesSaga);
  yield* fork(repeatOrderSaga);
  yield* takeEvery(ADD_PRODUCT_START, ending(saying(addProduct, sayNotAdded)));
  yield* takeEvery(REMOVE_PRODUCT_START, ending(saying(removeProduct, sayNotRemoved)));
  yield* takeEvery(DELETE_PRODUCT_START, saying(deleteLine, sayNotDeleted));
  yield* takeEvery(DELETE_BASKET_PRODUCTS, saying(emptyBasket, sayNotEmptied));

  yield* takeLatest(CREATE_BASKET, guarded(createBasket, fetchFailed));
  yield* takeLatest(CREATE_BASKET_GROUP, guarded(changeCart, fetchFailed));
  yield* takeLatest(orderEnds, guarded(setUpBasketGroup, fetchFailed));

  yield* takeLatest(UPDATE_BASKET_DELIVERY, guarded(deliverBasket, fetchFailed));
  yield* takeLatest(SET_BASKET_DELIVERY_ADDRESS, guarded(deliverGroup, fetchFailed));
  yield* takeLatest(FETCH_AVAILABLE_STORE_SUCCESS, guarded(loadCartForHome, sayNoCartForHome));
  yield* takeLatest(SAVE_SCHEDULE_DELIVERY, saying(saveSlot, sayNotSaved));
  yield* takeEvery(QUOTATE_DELIVERY_FREIGHT_START, guarded(quoteFreight, quotateDeliveryFreightFailed));
  yield* takeLatest(NAVIGATE_TO_SCHEDULE_SCREEN, guarded(openSlots));
  yield* takeLatest(NAVIGATE_TO_DELIVERY_SCREEN, guarded(openDelivery));

  yield* takeLatest(VALIDATE_BASKET_FOR_PAYMENT, saying(validateForPayment, sayNotValidated));
  yield* takeLatest(REPLACE_CART, guarded(followReplacedCart));
  yield* takeLatest(SET_CLIENT_SETTINGS, guarded(catchUp));
  yield* takeLatest(ANSWER_LOST, guarded(loadNewerCart));
}
