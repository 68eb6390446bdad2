import type { Task } from 'redux-saga';
import { call, cancel, fork, put, take } from 'typed-redux-saga';

import { CartAnalytics } from '@/analytics/events/CartAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVNavigatedFromEnum } from '@/core/enums/ZOVNavigatedFromEnum';
import { hasNoResponse } from '@/core/http/refusal';
import type { BasketGroup } from '@/core/models/BasketGroup';
import { jumpToEcom, resetToStoreDelivery } from '@/core/navigation/ecomStack';
import { stayInTab } from '@/core/navigation/openAndReturn';
import { navigateToEcom } from '@/core/shop/actions';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { resetToDeliveryScreen } from '@/features/checkout/deliveryOptions/actions';
import { REDO_PURCHASE, type redoPurchase, setRedoPurchaseOrder } from '@/features/orders/myOrders/actions';

import { addProductFailed, addProductSuccess, openCartIfReady, sync } from '../actions';
import type { Id } from '../baskets';
import { CartService } from '../CartService';
import { NoCart } from '../NoCart';
import { OldDepartmentCartService } from '../OldDepartmentCartService';
import { selectOwnBasketGroup } from '../selectors';
import { inShop } from '../shop';
import { groupFrom } from './groupFrom';
import { returnToShopHome } from './returnToShopHome';
import { ensureSellerBasket } from './setUpCart';
import { withFailureToast } from './withFailureToast';

const service = new CartService();
const departmentService = new OldDepartmentCartService();

/**
 * Adds an order's products. Without a response it compares the cart's version, since a retry would add everything
 * twice.
 */
function* addOrder({ id, version }: BasketGroup, orderId: Id, sellerId?: Id | null) {
  try {
    const answer = yield* inShop(
      call([service, service.redoThisPurchase], id, orderId, sellerId),
      call([departmentService, departmentService.redoThisPurchase], id, orderId),
    );
    return groupFrom(answer);
  } catch (error) {
    if (!hasNoResponse(error)) throw error;
    const group = groupFrom(yield* call([service, service.getBasket], id));
    if ((group.version ?? 0) <= (version ?? 0)) throw error;
    return group;
  }
}

/** Adds the products of an order to the cart. Coming from the loyalty area, it opens the shop first. */
function* repeatOrder({ payload: { orderId, sellerId, origin } }: ReturnType<typeof redoPurchase>) {
  stayInTab();
  if (origin === ZOVNavigatedFromEnum.FIDELITY) {
    yield* put(setRedoPurchaseOrder(orderId, sellerId));
    yield* put(navigateToEcom(ZOVEcomTypeEnum.STORE));
    yield* call(jumpToEcom);
    return;
  }
  // A deep link may open an order before the shop or in another one: selecting the delivery sets up the cart first.
  if (!(yield* select(selectOwnBasketGroup))) {
    // The home of the order's store adds it.
    const shop = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
    yield* put(setRedoPurchaseOrder(orderId, sellerId, shop));
    if (checkIsDepartment(shop)) yield* put(resetToDeliveryScreen());
    else yield* call(resetToStoreDelivery);
    return;
  }
  yield* returnToShopHome();
  yield* put(openCartIfReady());
  if (sellerId) yield* ensureSellerBasket(yield* select(selectOwnBasketGroup), sellerId);
  const cart = yield* select(selectOwnBasketGroup);
  if (!cart) throw new NoCart();
  const group = yield* addOrder(cart, orderId, sellerId);
  CartAnalytics.rebuyOrder({ products: group.getBasketProducts() });
  yield* put(addProductSuccess(group));
  // The sheet opened above an empty cart: syncs again for the new products.
  yield* put(sync());
}

function* showRepeatFailed() {
  yield* put(addProductFailed());
  ToastrService.show('order-tracking:button:cant-redo-purchase');
}

/** A later order replaces one that is still being added; a second press on the same order is ignored. */
export function* repeatOrderSaga() {
  const repeat = withFailureToast(repeatOrder, showRepeatFailed);
  let last: { readonly orderId: Id; readonly task: Task } | undefined;
  while (true) {
    const action = yield* take<ReturnType<typeof redoPurchase>>(REDO_PURCHASE);
    const { orderId } = action.payload;
    if (last?.task.isRunning()) {
      if (last.orderId === orderId) continue;
      yield* cancel(last.task);
    }
    last = { orderId, task: yield* fork(repeat, action) };
  }
}
