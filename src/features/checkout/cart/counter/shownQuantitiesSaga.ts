import { AppState, type AppStateStatus } from 'react-native';
import type { Action } from 'redux';
import { channel, eventChannel } from 'redux-saga';
import { call, delay, fork, put, race, take, takeEvery } from 'typed-redux-saga';

import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import {
  addProduct,
  CHANGE_SHOWN_QUANTITY,
  type changeShownQuantity,
  removeProduct,
  SHOWN_QUANTITY_SETTLED,
  shownQuantitySettled,
  VALIDATE_BASKET_FOR_PAYMENT,
} from '../actions';
import { selectQuantity } from '../selectors';
import { quantityKey, type ShownQuantity } from './shownQuantities';

const PAUSE_MS = 500;

type Press = ReturnType<typeof changeShownQuantity>;

const isPressOf = (key: string) => (action: Action) =>
  action.type === CHANGE_SHOWN_QUANTITY && quantityKey((action as Press).payload.product) === key;

const APP_LEFT = 'CART.APP_LEFT';

/** Sends pending quantities when the app moves to the background, where the system may end it. */
function* flushOnBackground() {
  const states = yield* call(() =>
    eventChannel<AppStateStatus>((emit) => {
      const subscription = AppState.addEventListener('change', emit);
      return () => subscription.remove();
    }),
  );
  try {
    while (true) if ((yield* take(states)) !== ZOVAppStateEnum.ACTIVE) yield* put({ type: APP_LEFT });
  } finally {
    states.close();
  }
}

/** Waits until the presses pause. The check before the payment and leaving the app end the wait. */
function* waitForPause(key: string) {
  let isPressed = true;
  while (isPressed && !(yield* select(({ cart }) => cart.isRedirectingToPayment))) {
    const { pressed } = yield* race({
      pause: delay(PAUSE_MS),
      hasToHurry: take([VALIDATE_BASKET_FOR_PAYMENT, APP_LEFT]),
      pressed: take(isPressOf(key)),
    });
    isPressed = !!pressed;
  }
}

/** Sends the difference between counter and cart. Returns whether the cart took it. */
function* send({ product, quantity, isSuggestion, isCart }: ShownQuantity, inCart: number) {
  if (quantity === inCart) return true;
  let isTaken = true;
  const handleError = () => {
    isTaken = false;
  };
  const ends = yield* call(() => channel<{ readonly type: 'END_OF_REQUEST' }>());
  const onEnd = () => ends.put({ type: 'END_OF_REQUEST' });
  yield* put(
    quantity > inCart
      ? addProduct({ product, quantityToAdd: quantity - inCart, handleError, isSuggestion, isCart, onEnd })
      : removeProduct({ product, newQuantity: quantity, handleError, onEnd }),
  );
  yield* take(ends);
  // Near the limit the cart takes the product but reports a warning.
  return isTaken || (yield* select(selectQuantity, product)) === quantity;
}

/**
 * Sends a counter's quantity until the cart holds it or refuses it. Requests run one after the other, so that no unit
 * counts twice.
 */
function* sendShownQuantity(key: string) {
  const selectShown = () => select(({ cart }) => cart.shownQuantities[key]);
  let sent: ShownQuantity | undefined;
  let isTaken = true;
  while (isTaken) {
    yield* waitForPause(key);
    const shown = yield* selectShown();
    // No new press since the last request, or the product was removed from the cart.
    if (!shown || shown === sent) break;
    isTaken = yield* send(shown, yield* select(selectQuantity, shown.product));
    sent = shown;
    if ((yield* selectShown()) === sent) break;
  }
  const hasFailed = !!sent && (yield* select(selectQuantity, sent.product)) !== sent.quantity;
  yield* put(shownQuantitySettled(key, hasFailed));
}

/** Sends pending quantities at once. Returns whether the cart took them all. */
export function* sendShownQuantities() {
  let areAllSaved = true;
  while (Object.keys(yield* select(({ cart }) => cart.shownQuantities)).length > 0) {
    const { payload } = yield* take<ReturnType<typeof shownQuantitySettled>>(SHOWN_QUANTITY_SETTLED);
    if (payload.hasFailed) areAllSaved = false;
  }
  return areAllSaved;
}

/** Sends a counter's quantity to the cart once its presses pause. */
export function* shownQuantitiesSaga() {
  yield* fork(flushOnBackground);
  const running = new Set<string>();
  const bring = guarded(sendShownQuantity);
  yield* takeEvery(CHANGE_SHOWN_QUANTITY, function* followPresses({ payload }: Press) {
    const key = quantityKey(payload.product);
    if (running.has(key)) return;
    running.add(key);
    yield* call(bring, key);
    running.delete(key);
  });
}
