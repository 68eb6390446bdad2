/*
 * Carries the delivery choices of the checkout to the server and brings the returned carts back
 * into the state. Most sagas here follow one path: read the choice from the state, call a cart
 * service, convert the response with `groupFrom`, and put the showcase and the cart. Department
 * stores have a service of their own, used when a basket's delivery is set. The failure handlers
 * show a toast and settle the state, and the last two sagas open the matching screen for the
 * current store.
 */
import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { hasNoResponse } from '@/core/http/refusal';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { pushToAdegaDeliveryScreen, pushToScheduleAdega } from '@/core/navigation/adegaStack';
import { pushToCozivoDeliveryScreen, pushToCozivoSchedule } from '@/core/navigation/cozivoOrdersStack';
import { pushToDeliveryScreen, pushToSchedule } from '@/core/navigation/ecomStack';
import { pushToSameHourDeliveryScreen, pushToScheduleSameHour } from '@/core/navigation/sameHourStack';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import { type RootState, select } from '@/core/state';
import { selectAddress, selectAddressOfSellers, selectIsChosenOnHome } from '@/features/checkout/address/selectors';
import {
  type BasketDelivery,
  fetchLastSelectedModalityOnBasket,
  selectOnHomeFidelity,
} from '@/features/checkout/deliveryOptions/actions';
import { selectDeliveryOption, selectOfferedOptions } from '@/features/checkout/deliveryOptions/selectors';

import {
  contextualizationFinished,
  createSuccess,
  type navigateToScheduleScreen,
  quotateDeliveryFreightNonModified,
  quotateDeliveryFreightSuccess,
  replaceCart,
  type saveScheduleDelivery,
  saveScheduleFailed,
  saveScheduleSuccess,
  selectSuccess,
  type setBasketDeliveryAddress,
  type updateBasketDelivery,
} from '../actions';
import { CartService } from '../CartService';
import { OldDepartmentCartService } from '../OldDepartmentCartService';
import { selectBasketGroup } from '../selectors';
import { selectDeliveryFields, selectSlot } from '../shop';
import { updateShowCase } from '../showCase/actions';
import { groupFrom } from './groupFrom';

const { STORE, SHOPGO } = ZOVEcomTypeEnum;

const service = new CartService();
const departmentService = new OldDepartmentCartService();

/** Sets the selected delivery on an open basket. */
export function* deliverBasket({ payload: { actualBasket } }: ReturnType<typeof updateBasketDelivery>) {
  const running = yield* select(selectCurrentRunning);
  const fields = yield* select(selectDeliveryFields);
  // Without a running store, or with one that is no department, the general service answers with
  // the whole cart, so a single request is enough.
  if (!running || !checkIsDepartment(running)) {
    const answer = yield* call([service, service.setCurrentDelivery], actualBasket.id, fields, STORE);
    yield* put(selectSuccess(groupFrom(answer)));
    return;
  }
  const set = [departmentService, departmentService.setCurrentDelivery] as const;
  const selected = yield* call([...set], actualBasket.id, fields, running);
  // An answer without an id can't be loaded below; throwing leaves it to the failure handling of
  // whoever runs this saga.
  if (!selected?.id) throw new Error('no basket was selected');
  // The selection is stored first, then the basket is loaded by its id and stored as the full
  // cart.
  yield* put(selectSuccess(selected));
  const answer = yield* call([departmentService, departmentService.getById], selected.id);
  yield* put(createSuccess(groupFrom(answer)));
}

/** Delivery address for goods of other sellers. */
const selectSellersAddress = (state: RootState) => ({
  addressId: selectAddressOfSellers(state)?.id ?? selectAddress(state)?.id,
});

/** Sends the cart's delivery address. A cart that is picked up has another one for goods of other sellers. */
export function* deliverGroup({ payload }: ReturnType<typeof setBasketDeliveryAddress>) {
  const { basketGroupId, isDynamicBasket } = payload;
  // Delivered: only the first request runs. Picked up and not dynamic: both run, and the second
  // response counts. Picked up and dynamic: only the second runs. So `answer` is set in each case.
  const isCollected = isPickUp(yield* select(selectDeliveryOption));
  const setDelivery = [service, service.setCurrentDelivery] as const;
  let answer: object | null | undefined;
  if (!isCollected || !isDynamicBasket) {
    // Leaves out the zip code and sends all the other delivery fields.
    const { zipCode: _zipCode, ...fields } = yield* select(selectDeliveryFields);
    answer = yield* call([...setDelivery], basketGroupId, fields, STORE);
  }
  if (isCollected) {
    // Uses the address chosen for other sellers' goods, or else the general one.
    answer = yield* call([...setDelivery], basketGroupId, yield* select(selectSellersAddress), STORE);
  }
  const group = groupFrom(answer);
  yield* put(updateShowCase(group.showcase));
  yield* put(replaceCart(group));
  // Comes last, so the new cart is already in the state when contextualization is reported as
  // finished.
  yield* put(contextualizationFinished());
}

/** Loads the open cart for the loyalty home. */
export function* loadCartForHome() {
  // Does nothing unless the choice was made on the home and there are options to choose from.
  if (!(yield* select(selectIsChosenOnHome))) return;
  if ((yield* select(selectOfferedOptions)).length === 0) return;
  const answer = yield* call([service, service.validateCurrentBasket]);
  const baskets = (answer as { readonly baskets?: readonly BasketDelivery[] } | undefined)?.baskets;
  // An answer without `baskets` doesn't touch the cart.
  if (baskets) yield* put(createSuccess(groupFrom(answer)));
  // Sent in both cases; without a basket its argument is undefined.
  yield* put(fetchLastSelectedModalityOnBasket(baskets?.[0]));
}

/**
 * Returns the action instead of putting it, so the caller has to dispatch it. Null clears the
 * selection on the home.
 */
export function showNoCartForHome() {
  ToastrService.show('unexpected:error');
  return selectOnHomeFidelity(null);
}

export function* saveSlot({ payload }: ReturnType<typeof saveScheduleDelivery>) {
  const { basketGroupId, selectedOption } = payload;
  // Only undefined falls back to the slot in the state; any other `selectedOption` is sent as the
  // method's id.
  const slot = selectedOption === undefined ? yield* select(selectSlot) : { intelipostMethodId: selectedOption };
  const answer = yield* call([service, service.saveScheduleDelivery], basketGroupId ?? '', slot);
  const group = groupFrom(answer);
  yield* put(updateShowCase(group.showcase));
  yield* put(saveScheduleSuccess(group));
}

export function* showSaveFailed(error: unknown) {
  // Tells a lost connection apart from a refusal by the server.
  ToastrService.show(hasNoResponse(error) ? 'error:connection' : 'unexpected:error');
  // Without this the cart would still count as saving its slot.
  yield* put(saveScheduleFailed());
}

export function* quoteFreight() {
  const cart = yield* select(selectBasketGroup);
  const answer = yield* call([service, service.getFreightQuotation], cart?.id ?? '');
  const isShopGo = (yield* select(selectCurrentRunning)) === SHOPGO;
  // The quotation is requested in every store, but for `SHOPGO`, or with an empty answer, the cart
  // stays as it is and only the end of the quotation is reported.
  if (isShopGo || !answer) {
    yield* put(quotateDeliveryFreightNonModified());
    return;
  }
  const group = groupFrom(answer);
  yield* put(updateShowCase(group.showcase));
  yield* put(quotateDeliveryFreightSuccess(group));
}

export function* openSlots({ payload }: ReturnType<typeof navigateToScheduleScreen>) {
  // `withEcom` gets one prepared call per kind of store and runs the fitting one. Only the first
  // two screens take the payload.
  yield* withEcom(
    call(pushToSchedule, payload),
    call(pushToScheduleAdega, payload),
    call(pushToScheduleSameHour),
    call(pushToCozivoSchedule),
  );
}

export function* openDelivery() {
  yield* withEcom(
    call(pushToDeliveryScreen),
    call(pushToAdegaDeliveryScreen),
    call(pushToSameHourDeliveryScreen),
    call(pushToCozivoDeliveryScreen),
  );
}
