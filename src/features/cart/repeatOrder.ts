/*
 * Repeats an earlier order by having the back-end put its goods into the current basket group. An
 * order opened from the loyalty area is only noted in the state while the shop opens; otherwise
 * the saga returns to the shop, makes sure that there is a basket, sends the request and stores
 * the group from the answer.
 */
import { call, put } from 'typed-redux-saga';

import { CartAnalytics } from '@/analytics/events/CartAnalytics';
import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVNavigatedFromEnum } from '@/core/enums/ZOVNavigatedFromEnum';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { select } from '@/core/state';
import { navigateToEcom } from '@/features/ecomCore/actions';
import { setRedoPurchaseOrder } from '@/features/myOrders/actions';

import { addProductFailed, addProductSuccess, openCartIfReady, type redoPurchase, sync } from './actions';
import { CartService } from './CartService';
import { groupFrom } from './groupFrom';
import { OldDepartmentCartService } from './OldDepartmentCartService';
import { NoCart } from './refusals';
import { returnToShopHome } from './returnToShopHome';
import { selectBasketGroup } from './selectors';
import { ensureSellerBasket } from './setUpCart';
import { inShop } from './shop';

const service = new CartService();
const departmentService = new OldDepartmentCartService();

/** Puts what an order held into the cart; from the loyalty area once the shop is open. */
export function* repeatOrder({ payload: { orderId, sellerId, origin } }: ReturnType<typeof redoPurchase>) {
  // The order is noted before the jump, so that it is already in the state when the shop opens.
  if (origin === ZOVNavigatedFromEnum.FIDELITY) {
    yield* put(setRedoPurchaseOrder(orderId, sellerId));
    yield* put(navigateToEcom(ZOVEcomTypeEnum.STORE));
    yield* call(jumpToEcom);
    return;
  }
  yield* returnToShopHome();
  yield* put(openCartIfReady());
  if (sellerId) yield* ensureSellerBasket(yield* select(selectBasketGroup), sellerId);
  // Selected again, since ensuring the seller's basket can change the group that was read before.
  const cart = yield* select(selectBasketGroup);
  if (!cart) throw new NoCart();
  // Both calls are only prepared here; neither request goes out until its call is run. The older
  // department service takes no seller.
  const answer = yield* inShop(
    call([service, service.redoThisPurchase], cart.id, orderId, sellerId),
    call([departmentService, departmentService.redoThisPurchase], cart.id, orderId),
  );
  const group = groupFrom(answer);
  // Tracks the products of the whole group in the answer, including those that were in the cart
  // before.
  CartAnalytics.rebuyOrder({ products: group.getBasketProducts() });
  yield* put(addProductSuccess(group));
  // The sheet opened over an empty cart: what it does for the goods comes now.
  yield* put(sync());
}

/**
 * Ends the addition as failed before telling the customer, so the cart's state doesn't depend on
 * the message.
 */
export function* sayNotRepeated() {
  yield* put(addProductFailed());
  ToastrService.show('order-tracking:button:cant-redo-purchase');
}
