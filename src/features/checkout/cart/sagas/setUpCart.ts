/*
 * Opens baskets on the back-end and puts the answers into the store. Setting up the cart begins
 * with `fetchAvailable` and then splits on the running store: a department reuses the customer's
 * open basket or requests a new one by action, while any other store gets a new cart that then
 * receives the delivery address. A single seller's basket goes through the same opening step as
 * the cart itself, so both reach the reducers through `createSuccess`.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { requireList } from '@/core/http/requireValue';
import type { BasketGroup } from '@/core/models/BasketGroup';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectAddress } from '@/features/checkout/address/selectors';

import {
  createBasket as createBasketAction,
  createSuccess,
  fetchAvailable,
  setBasketDeliveryAddress,
  updateBasketDelivery,
} from '../actions';
import type { Id } from '../baskets';
import { CartService } from '../CartService';
import { sendShownQuantities } from '../counter/shownQuantitiesSaga';
import { OldDepartmentCartService } from '../OldDepartmentCartService';
import { selectDeliveryFields } from '../shop';
import { updateShowCase } from '../showCase/actions';
import { groupFrom } from './groupFrom';

const cartService = new CartService();
const departmentService = new OldDepartmentCartService();

/** Reuses the customer's open basket in the department store, with the delivery just selected. */
function* openDepartmentBasket(department: ZOVEcomTypeEnum) {
  const customerId = (yield* select(selectUser))?.id ?? '';
  const answer = yield* call([departmentService, departmentService.getAvailableOnCustomer], customerId, department);
  // Only the first open basket counts. An empty list leaves `open` undefined, and then the action
  // for a new basket goes out instead.
  const [open] = requireList(answer, 'open baskets');
  yield* put(open ? updateBasketDelivery(open) : createBasketAction());
}

/** Opens a seller's basket; without `sellerId` the cart itself. */
function* openBasket(sellerId?: Id | null) {
  const running = yield* select(selectCurrentRunning);
  const customerId = (yield* select(selectUser))?.id;
  let answer: object | null | undefined;
  // In a department `sellerId` plays no part: the selected delivery, the customer and the
  // department make up the request.
  if (running && checkIsDepartment(running)) {
    const fields = { ...(yield* select(selectDeliveryFields)), customerId, department: running };
    answer = yield* call([departmentService, departmentService.create], fields);
  } else {
    const fields = sellerId
      ? { addressId: (yield* select(selectAddress))?.id, sellerId }
      : yield* select(selectDeliveryFields);
    answer = yield* call([cartService, cartService.create], fields, ZOVEcomTypeEnum.STORE);
  }
  const group = groupFrom(answer);
  yield* put(updateShowCase(group.showcase));
  yield* put(createSuccess(group));
  return group;
}

export function* createBasket({ payload: { sellerId } }: ReturnType<typeof createBasketAction>) {
  yield* openBasket(sellerId);
}

/** Opens a basket for the seller unless there is one. */
export function* ensureSellerBasket(group: BasketGroup | null, sellerId: Id) {
  // A null group counts as having no basket for the seller, so it opens one too.
  if (!group?.getBasket(sellerId)) yield* openBasket(sellerId);
}

export function* setUpBasketGroup() {
  yield* put(fetchAvailable());
  const running = yield* select(selectCurrentRunning);
  if (running && checkIsDepartment(running)) {
    yield* openDepartmentBasket(running);
    // The department's saga returns no group, so there is no id here to set an address on.
    return;
  }
  // The address needs the id of the new group, so it can only be set once the create call has
  // answered.
  const { id } = yield* openBasket();
  yield* put(setBasketDeliveryAddress(id));
}

/** Sets up the cart for the new delivery, perhaps in another store. Pending quantities go to the old cart first. */
export function* changeCart() {
  yield* sendShownQuantities();
  yield* setUpBasketGroup();
}
