/*
 * Turns route changes from the emitter into analytics events. An event channel bridges the emitter
 * to the saga, which forks a handler for each change. The handler ignores everything but pushes,
 * reports the opened screen and, if the route is in the step table, adds a checkout event with the
 * cart read through the caller's selector. Both events go through one function that sends them to
 * Firebase and to the data layer.
 */
import { type EventChannel, eventChannel } from 'redux-saga';
import { call, fork, take } from 'typed-redux-saga';

import settings from '#settings';
import { emitter } from '@/core/emitter';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { ROUTE_CHANGE_TYPE } from '@/core/navigation/rootRoutes';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';
import { firebaseAnalytics } from '@/platform/firebase/firebaseAnalytics';
import { dataLayer, type DataLayerEntry } from '@/platform/googleTagManager/dataLayer';

export const Event = {
  OPEN_SCREEN: 'open_screen',
  BEGIN_CHECKOUT: 'begin_checkout',
  CHECKOUT_PROGRESS: 'CHECKOUT_PROGRESS',
  ECOMMERCE_PURCHASE: 'ECOMMERCE_PURCHASE',
} as const;
export const Param = {
  CHECKOUT_STEP: 'Param.CHECKOUT_STEP',
  ITEM_ID: 'item_id',
  ITEM_NAME: 'item_name',
  QUANTITY: 'quantity',
  PRICE: 'price',
  CURRENCY: 'currency',
} as const;
export const Value = {
  CHECKOUT_STEP_1: 'Checkout - Cart',
  CHECKOUT_STEP_2: 'Checkout - Schedule',
  CHECKOUT_STEP_3: 'Checkout - Payment Method',
  CHECKOUT_STEP_4: 'Checkout - Credit Card Form',
  CHECKOUT_STEP_5: 'Checkout - Resume',
  CURRENCY: 'BRL',
  ECOMMERCE_PURCHASE: 'Transaction',
} as const;

/** Not emitted at present: the screen frame already reports the screen views, which would count twice. */
export const EVENT_REQUEST_ROUTE_CHANGE = 'NAVIGATION.REQUEST_ROUTE_CHANGE';

interface RouteChange {
  readonly type: ROUTE_CHANGE_TYPE;
  readonly routeName: string;
}

const { SCREEN } = ECOM_STACK;
/**
 * Keyed by route name; a route without an entry is reported as an opened screen only.
 */
const steps: Readonly<Record<string, string>> = {
  [SCREEN.SCHEDULE]: Value.CHECKOUT_STEP_2,
  [SCREEN.PAYMENT_METHOD_SELECTION]: Value.CHECKOUT_STEP_3,
  [SCREEN.CREDIT_CARD_FORM]: Value.CHECKOUT_STEP_4,
  [SCREEN.ORDER_SUMMARY]: Value.CHECKOUT_STEP_5,
};

interface Cart {
  readonly productList?: readonly {
    readonly id: unknown;
    readonly name: unknown;
    readonly quantity: unknown;
    readonly totalPricePromotion: unknown;
  }[];
  readonly totalPricePromotion?: unknown;
}
/**
 * May return null; the handler then continues with an empty cart, which gives no items and an
 * undefined total.
 */
type SelectCart = (state: RootState) => Cart | null;

/**
 * Splits the name from the parameters because Firebase takes them separately, while the data layer
 * gets them as one entry.
 */
function track({ event, ...parameters }: DataLayerEntry) {
  firebaseAnalytics.logEvent(event, parameters);
  dataLayer.push(settings.GTM_CONTAINER, [{ event, ...parameters }]);
}

const itemsOf = ({ productList = [] }: Cart) =>
  productList.map(({ id, name, quantity, totalPricePromotion }) => ({
    [Param.ITEM_ID]: id,
    [Param.ITEM_NAME]: name,
    [Param.QUANTITY]: quantity,
    [Param.PRICE]: totalPricePromotion,
    [Param.CURRENCY]: Value.CURRENCY,
  }));

/**
 * Reports the screen before the step. Only the schedule step carries the items; the later ones
 * send just the total and the step name.
 */
function* handleRouteChange(selectCart: SelectCart, { type, routeName }: RouteChange) {
  if (type !== ROUTE_CHANGE_TYPE.PUSH) return;
  yield* call(track, { event: Event.OPEN_SCREEN, screen_name: routeName });
  const step = steps[routeName];
  if (!step) return;
  const cart = (yield* select(selectCart)) ?? {};
  yield* call(track, {
    event: Event.CHECKOUT_PROGRESS,
    ...(routeName === SCREEN.SCHEDULE ? { ecommerceBundle: itemsOf(cart) } : {}),
    cart_total_value: cart.totalPricePromotion,
    CHECKOUT_STEP: step,
  });
}

/** Reports pushed routes and the steps of the checkout to Firebase and Google Tag Manager. */
export function* analyticsSaga(selectCart: SelectCart) {
  // What emitter.on returns serves the channel as its unsubscribe function.
  const changes: EventChannel<RouteChange> = eventChannel((put) => emitter.on(EVENT_REQUEST_ROUTE_CHANGE, put));
  try {
    // The take runs first, as an argument of the fork. Forking instead of calling brings the loop
    // back to take without waiting for the handler; the channel has no buffer, so a change that
    // arrives while no take is pending is lost.
    while (true) yield* fork(guarded(handleRouteChange), selectCart, yield* take(changes));
  } finally {
    // Also runs when the saga is cancelled; without it the emitter would keep its listener.
    changes.close();
  }
}
