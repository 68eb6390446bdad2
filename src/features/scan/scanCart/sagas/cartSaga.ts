/*
 * Connects the actions of the scan-and-go cart with the sagas that carry them out. Whatever
 * changes the cart goes through one queue, together with the step to checkout, while fetching,
 * alcohol checks and coffee orders run beside it. Both paths meet in the state: a worker stores
 * the cart it receives, and the next one reads it from there.
 */
import type { Action } from 'redux';
import { buffers } from 'redux-saga';
import { actionChannel, call, fork, put, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';

import { ZOVScanGoMenuDeliveryType } from '@/core/enums/ZOVScanGoMenuDeliveryType';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';

import {
  ADD_PRODUCT_BY_CODE,
  ADD_PRODUCT_UNIT,
  CHECK_ALCOHOLIC_BEVERAGES,
  CONTINUE_TO_CHECKOUT,
  EMPTY,
  FETCH_CART,
  type fetchCart,
  REMOVE_PRODUCT,
  REMOVE_PRODUCT_UNIT,
  SEND_COFFEE_ORDER,
  sendCoffeeOrderFailed,
  sendCoffeeOrderSuccess,
  setLoading,
  UPDATE_BAG_QUANTITY,
  VALIDATE_ALCOHOLIC_QRCODE,
  validateAlcoholicQrCodeFailed,
} from '../actions';
import { ScanGoCartService } from '../ScanGoCartService';
import { selectScanCartState } from '../selectors';
import { addByCode } from './addByCode';
import { emptyCart, setBags } from './bagsAndEmptying';
import { handleCartResponse, marketplace } from './cartRequests';
import { addUnits, removeLine, removeUnits } from './changeUnits';
import { checkAlcohol, checkAlcoholCode, proceedToCheckout } from './checkout';

const service = new ScanGoCartService();

// oxlint-disable-next-line typescript/no-explicit-any -- each worker takes its own action
const changes: Readonly<Record<string, (action: any) => Generator<unknown, void, any>>> = {
  [ADD_PRODUCT_BY_CODE]: addByCode,
  [ADD_PRODUCT_UNIT]: addUnits,
  [REMOVE_PRODUCT_UNIT]: removeUnits,
  [REMOVE_PRODUCT]: removeLine,
  [UPDATE_BAG_QUANTITY]: setBags,
  [EMPTY]: emptyCart,
  // Runs in this queue so that the customer sees the total after the last change.
  [CONTINUE_TO_CHECKOUT]: proceedToCheckout,
};

/** Runs the changes one after another, since each depends on the cart that the previous one returns. */
function* processChangesInOrder() {
  // Buffers actions that arrive while a worker runs; a plain take in the loop would miss them.
  // Three quick presses wait here as three actions and run in that order.
  const waiting = yield* actionChannel<Action<string>>(Object.keys(changes), buffers.expanding());
  while (true) {
    const action = yield* take(waiting);
    yield* put(setLoading(true));
    // Blocks until the worker ends. With a fork, two workers could start from the same quantity.
    // The lookup finds a worker because the channel accepts just the keys of changes.
    yield* call(guarded(changes[action.type]!), action);
    yield* put(setLoading(false));
  }
}

/**
 * Takes the id from the action, because loadCart throws as long as the state holds no cart.
 */
function* fetchBasket({ payload: basketGroupId }: ReturnType<typeof fetchCart>) {
  yield* handleCartResponse(yield* call([marketplace, marketplace.getBasket], basketGroupId));
}

function* orderCoffee() {
  const storeId = Number(yield* select(selectScanStoreId));
  const { order, orderedCurrentCart } = yield* select(selectScanCartState);
  const data = yield* call([service, service.createCoffeeOrder], {
    storeId,
    deliveryType: order.isForTravel ? ZOVScanGoMenuDeliveryType.TRIP : ZOVScanGoMenuDeliveryType.DESK,
    source: 'SCANGO',
    listProducts: orderedCurrentCart.Café ?? [],
  });
  yield* put(sendCoffeeOrderSuccess({ data }));
}

export function* cartSaga() {
  // Forked because the queue's loop doesn't end: a call would keep the watchers below from
  // starting.
  yield* fork(processChangesInOrder);
  // A newer fetch cancels the one still running, so its late answer can't replace the newer cart.
  yield* takeLatest(FETCH_CART, guarded(fetchBasket));
  yield* takeEvery(CHECK_ALCOHOLIC_BEVERAGES, guarded(checkAlcohol));
  // Ignores further presses while an order is being sent, so that a double press doesn't order
  // twice.
  yield* takeLeading(SEND_COFFEE_ORDER, guarded(orderCoffee, sendCoffeeOrderFailed));
  yield* takeLeading(VALIDATE_ALCOHOLIC_QRCODE, guarded(checkAlcoholCode, validateAlcoholicQrCodeFailed));
}
