/*
 * Loads orders from the service and puts them into the state: a page of them, the result of a
 * search, one order in detail, or the last one. The page and detail loaders raise the loading
 * flag, open a screen if asked, and only then send the request, so the screen is there while the
 * data is on its way. Raw answers become `OrderModel`s on the way, except for the last order.
 * Errors are thrown, not caught here; `myOrdersSaga` wraps the loaders and names the failure
 * actions.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVNavigatedFromEnum } from '@/core/enums/ZOVNavigatedFromEnum';
import { requireList } from '@/core/http/requireValue';
import { OrderModel } from '@/core/models/OrderModel';
import { pushToMyOrdersAdega, pushToOrderTrackingAdega } from '@/core/navigation/adegaStack';
import { pushToCozivoMyOrders, pushToCozivoOrderTracking } from '@/core/navigation/cozivoOrdersStack';
import { pushToMyOrders, pushToOrderTracking } from '@/core/navigation/ecomStack';
import { FIDELITY_STACK, pushToOrderTrackingFromHome } from '@/core/navigation/fidelityStack';
import { openAndReturn } from '@/core/navigation/openAndReturn';
import { pushToSameHourMyOrders, pushToSameHourOrderTracking } from '@/core/navigation/sameHourStack';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import { select } from '@/core/state';
import { readNumbers } from '@/utils/readNumber';

import {
  type fetchLastOrder,
  fetchLastOrderSuccess,
  type fetchMyOrders,
  fetchMyOrdersSuccess,
  type fetchOrder,
  fetchOrderSuccess,
  type searchOrder,
  searchOrderSuccess,
  setInLoading,
} from './actions';
import { MyOrdersService, type RawOrder, statusCodeOf } from './MyOrdersService';

/**
 * Calls pass `[service, method]`, so that the method keeps its `this`.
 */
const service = new MyOrdersService();

/**
 * Lifts status and delivery name out of `deliveryInfo`. They come after the spread and so replace
 * fields of the same name in `raw`, even with undefined when there is no `deliveryInfo`.
 */
const toOrderModel = (raw: RawOrder) =>
  new OrderModel({
    ...raw,
    statusCode: raw.deliveryInfo?.deliveryOrderStatus,
    deliveryType: raw.deliveryInfo?.deliveryName,
  });

/** Without delivery data there is nothing to track yet. */
const isTrackable = ({ deliveryInfo, sellerInfo }: RawOrder) =>
  !!deliveryInfo?.deliveryOrderStatus && !!(deliveryInfo.deliveryName || sellerInfo);

/**
 * Turns an answer without content into an error, which ends the calling loader before it stores
 * anything. An empty list is truthy and passes.
 */
function requireContent<T>(answer: { readonly content?: T | null } | null | undefined) {
  if (!answer?.content) throw new Error('no orders in the answer');
  return answer.content;
}

export function* loadMyOrders({ payload }: ReturnType<typeof fetchMyOrders>) {
  const { analyticsShowcaseData, shouldNavigate, page } = payload;
  // Read before any navigation, so the request below uses the shop in which the action was
  // dispatched.
  const running = yield* select(selectCurrentRunning);
  yield* put(setInLoading(true));
  if (shouldNavigate) {
    // The four calls are matched by position, and each is only a description until `withEcom` runs
    // it.
    yield* withEcom(
      call(pushToMyOrders, analyticsShowcaseData),
      call(pushToMyOrdersAdega, analyticsShowcaseData),
      call(pushToSameHourMyOrders, { analyticsShowcaseData }),
      call(pushToCozivoMyOrders, { analyticsShowcaseData }),
    );
  }
  const answer = yield* call([service, service.getMyOrders], running ?? ZOVEcomTypeEnum.STORE, page);
  // Two levels are both named `content`: the outer one is the page, the inner one its list of
  // orders. What remains in `record` are the page's own figures.
  const { content, ...record } = requireContent(answer);
  // Orders that can't be tracked are dropped after paging, so the list may be shorter than the
  // page's counts, which aren't recomputed here.
  const ordersList = (content ?? []).filter(isTrackable).map(toOrderModel);
  yield* put(fetchMyOrdersSuccess({ ...readNumbers(record), ordersList }));
  // Not reached when something above throws; the failure action must then end the loading state.
  yield* put(setInLoading(false));
}

/**
 * Unlike a page, a search result isn't filtered by `isTrackable` and brings no page figures.
 */
export function* findOrder({ payload: { term } }: ReturnType<typeof searchOrder>) {
  const answer = yield* call([service, service.searchOrder], term);
  yield* put(searchOrderSuccess(requireList(answer?.content, 'orders').map(toOrderModel)));
}

/** The loyalty area has its own tracking screen, so that "back" leads to where the order was opened. */
const openInLoyaltyArea = (orderId: string | number) =>
  void openAndReturn(FIDELITY_STACK.TAB_NAME, FIDELITY_STACK.SCREEN.ORDER_TRACKING, () =>
    pushToOrderTrackingFromHome(orderId),
  );

export function* loadOrder({ payload }: ReturnType<typeof fetchOrder>) {
  const { orderId, navigate, origin } = payload;
  yield* put(setInLoading(true));
  // `openInLoyaltyArea` returns at once, so the request doesn't wait for the screen. This check
  // and the next are independent: an action with both the loyalty origin and `navigate` opens
  // both.
  if (origin === ZOVNavigatedFromEnum.FIDELITY) yield* call(openInLoyaltyArea, orderId);
  if (navigate) {
    yield* withEcom(
      call(pushToOrderTracking, orderId, origin ?? undefined),
      call(pushToOrderTrackingAdega, orderId),
      call(pushToSameHourOrderTracking, orderId),
      call(pushToCozivoOrderTracking, orderId),
    );
  }
  const raw = requireContent(yield* call([service, service.getOrder], orderId));
  // Only the first delivery counts. Without one, day and type are undefined, and `timeChoosed` is
  // still an object, with undefined hours.
  const delivery = raw.deliveryList?.[0];
  const order = new OrderModel({
    ...raw,
    statusCode: statusCodeOf(raw),
    deliveryType: delivery?.name,
    dayChoosed: delivery?.dayChoosed,
    timeChoosed: { ini: delivery?.ini, end: delivery?.end },
  });
  yield* put(fetchOrderSuccess(order));
  yield* put(setInLoading(false));
}

/** Always loads the grocery store's last order, whichever store is open. */
export function* loadLastOrder(_action: ReturnType<typeof fetchLastOrder>) {
  // An answer without content is no error here: nothing is put, and the last order already in the
  // state stays.
  const answer = yield* call([service, service.getLastOrder], ZOVEcomTypeEnum.STORE);
  if (answer?.content) yield* put(fetchLastOrderSuccess(answer.content));
}
