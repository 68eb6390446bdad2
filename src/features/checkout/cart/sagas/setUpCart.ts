import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectAddress } from '@/features/checkout/address/selectors';
import type { BasketGroup } from '@/models/BasketGroup';
import { checkIsDepartment } from '@/utils/checkIsDepartment';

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

/** The department's basket that the customer has open already, with the delivery just chosen. */
function* openDepartmentBasket(department: ZOVEcomTypeEnum) {
  const customerId = (yield* select(selectUser))?.id ?? '';
  const baskets = yield* call([departmentService, departmentService.getAvailableOnCustomer], customerId, department);
  if (!baskets) throw new Error('no answer which baskets are open');
  yield* put(baskets[0] ? updateBasketDelivery(baskets[0]) : createBasketAction());
}

/** Opens the basket of a seller, or the cart itself without one. */
function* openBasket(sellerId?: Id | null) {
  const running = yield* select(selectCurrentRunning);
  const customerId = (yield* select(selectUser))?.id;
  let answer: object | null | undefined;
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

/** A seller's products need a basket of their own. */
export function* ensureSellerBasket(group: BasketGroup | null, sellerId: Id) {
  if (!group?.getBasket(sellerId)) yield* openBasket(sellerId);
}

export function* setUpBasketGroup() {
  yield* put(fetchAvailable());
  const running = yield* select(selectCurrentRunning);
  if (running && checkIsDepartment(running)) {
    yield* openDepartmentBasket(running);
    return;
  }
  const { id } = yield* openBasket();
  yield* put(setBasketDeliveryAddress(id));
}

/** The cart for the delivery just chosen, perhaps in another store: what was pressed before belongs into the old one. */
export function* changeCart() {
  yield* sendShownQuantities();
  yield* setUpBasketGroup();
}
