import { call, put, take } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVInvalidCheckoutReasonEnum as Reason } from '@/core/enums/ZOVInvalidCheckoutReasonEnum';
import { hasNoResponse } from '@/core/http/refusal';
import { isNotFound } from '@/core/http/refusal';
import type { setClientSettings } from '@/core/live/actions';
import { type Basket, isBasketPickedUp } from '@/core/models/Basket';
import { BasketGroup } from '@/core/models/BasketGroup';
import { getAdegaCheckoutRoutesNames } from '@/core/navigation/adegaStack';
import { getCozivoCheckoutRoutesNames } from '@/core/navigation/cozivoOrdersStack';
import { getEcomCheckoutRoutesNames } from '@/core/navigation/ecomStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { getSameHourCheckoutRoutesNames } from '@/core/navigation/sameHourStack';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import { type RootState, select } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { updateActualAddress } from '@/features/checkout/address/saved/actions';
import { selectAddress, selectAddressOfSellers } from '@/features/checkout/address/selectors';
import { resetToDeliveryScreen } from '@/features/checkout/deliveryOptions/actions';
import { navigateToPaymentMethodSelectionScreen } from '@/features/checkout/payment/actions';
import { LegacyPaymentService } from '@/features/checkout/payment/LegacyPaymentService';
import { selectIsProcessingPayment } from '@/features/checkout/payment/selectors';
import { selectStores } from '@/features/stores/storeFinder/selectors';

import {
  openCartIfReady,
  replaceCart,
  type validateBasketForPayment,
  validateBasketForPaymentFailed,
  validateBasketForPaymentSuccess,
} from '../actions';
import { CartService } from '../CartService';
import { sendShownQuantities } from '../counter/shownQuantitiesSaga';
import { getMostRecentBasket } from '../getMostRecentBasket';
import { NoCart } from '../NoCart';
import { selectBasketGroup } from '../selectors';
import { inShop, selectDeliveryTarget } from '../shop';
import { updateShowCase } from '../showCase/actions';
import { groupFrom } from './groupFrom';
import { returnToShopHome } from './returnToShopHome';
import { chooseDeliveryAgain } from './withFailureToast';

const isNalActive = NALToggleService.isActive();
const service = new CartService();
const paymentService = new LegacyPaymentService();

const INVALID = 'cart:alert:invalid-cart';
const ALCOHOL = 'cart:products:invalid-alcoholic-products';
const reasonTexts: Readonly<Partial<Record<Reason, string>>> = {
  [Reason.CLOSED_SCHEDULE]: 'cart:alert:invalid-cart:closed-schedule',
  [Reason.EMPTY_SCHEDULE]: 'cart:alert:invalid-cart:empty-schedule',
  [Reason.CHANGED_SCHEDULE]: 'cart:alert:invalid-cart:changed-schedule',
  [Reason.PRODUCTS_CHANGED]: 'cart:alert:invalid-cart:product-changed',
  [Reason.INVALID_ALCOHOLIC_PRODUCTS]: ALCOHOL,
  [Reason.LIMITED_BY_FREIGHT_LIMIT]: 'cart:alert:invalid-cart:limited-by-freight-limit',
};

/** Shows why the cart can't be paid. */
function* showInvalidCart(group: BasketGroup, onInvalidProducts?: ((isVisible: boolean) => void) | null) {
  if (!isNalActive || checkIsDepartment(yield* select(selectCurrentRunning))) {
    ToastrService.show(
      group.baskets.some(({ invalidAlcoholicProducts }) => invalidAlcoholicProducts) ? ALCOHOL : INVALID,
    );
    return;
  }
  const { invalidCheckoutReason: reason, limitQuantity } = group.baskets.find((one) => !one.validForCheckout) ?? {};
  if (reason === Reason.INVALID_PRODUCTS) onInvalidProducts?.(true);
  else ToastrService.show((reason && reasonTexts[reason]) ?? INVALID, undefined, { limitQuantity });
}

/** Whether a coupon, slot or freight request is running that changes the total. */
const selectIsTotalChanging = ({ cart, coupon }: RootState) =>
  coupon.isLoading || cart.isQuotingFreight || cart.savingSlotOf !== null;

function* requestCheck() {
  const cart = yield* select(selectBasketGroup);
  if (!cart) throw new NoCart();
  const answer = yield* inShop(
    call([service, service.validateBasket], cart.id),
    call([paymentService, paymentService.getCheckout], cart.id),
  );
  return groupFrom(answer);
}

/** Checks the cart as it is shown, and opens the payment. */
export function* validateForPayment({ payload }: ReturnType<typeof validateBasketForPayment>) {
  // The last presses belong to the cart that is checked, and to its total.
  if (!(yield* sendShownQuantities())) {
    yield* put(validateBasketForPaymentFailed());
    return;
  }
  while (yield* select(selectIsTotalChanging)) yield* take('*');
  const checkedId = (yield* select(selectBasketGroup))?.id;
  let group = yield* requestCheck();
  // The cart was changed elsewhere after the check.
  if (getMostRecentBasket(yield* select(selectBasketGroup), group) !== group) group = yield* requestCheck();
  // Meanwhile the customer has opened another store, with a cart of its own.
  if ((yield* select(selectBasketGroup))?.id !== checkedId) {
    yield* put(validateBasketForPaymentFailed());
    return;
  }
  yield* put(updateShowCase(group.showcase));
  yield* put(validateBasketForPaymentSuccess(group));
  if (group.validForCheckout) yield* put(navigateToPaymentMethodSelectionScreen());
  else yield* showInvalidCart(group, payload.onNALInvalidProductAlert);
}

export function* showValidationFailed(error: unknown) {
  yield* put(validateBasketForPaymentFailed());
  if (isNotFound(error)) {
    // It may have become an order before the app was restarted.
    yield* chooseDeliveryAgain('cart:error:gone');
    return;
  }
  ToastrService.show(hasNoResponse(error) ? 'error:connection' : INVALID);
}

function* leaveCheckout() {
  const routes = yield* withEcom(
    call(getEcomCheckoutRoutesNames),
    call(getAdegaCheckoutRoutesNames),
    call(getSameHourCheckoutRoutesNames),
    call(getCozivoCheckoutRoutesNames),
  );
  const route = getCurrentRoute()?.name;
  if (!route || !routes?.includes(route)) return;
  yield* returnToShopHome();
  yield* put(openCartIfReady());
}

const isMain = (isDepartment: boolean) => {
  const wanted = isDepartment ? ZOVCreationTypeEnum.DEPARTMENT_CHECKOUT : ZOVCreationTypeEnum.CHECKOUT;
  return ({ creationType }: Basket) => creationType === wanted;
};

/** Whether the cart's delivery is the one that the customer has selected. */
function selectIsDeliveryChosen(state: RootState, main: Basket, baskets: readonly Basket[]) {
  const { storesDriveThruWithFilter, currentStore } = selectStores(state);
  // The list holds the last search only: the selected store may be missing in it.
  const isAtAddress = isBasketPickedUp(main, [...storesDriveThruWithFilter, currentStore])
    ? baskets
        .filter(({ isDynamicDelivery }) => isDynamicDelivery)
        .every(({ addressId }) => addressId === selectAddressOfSellers(state)?.id)
    : baskets.every(({ addressId }) => addressId === selectAddress(state)?.id);
  return isAtAddress && main.deliveryTypeId === Number(selectDeliveryTarget(state)?.typeId);
}

/** Updates the app after the cart has changed, perhaps on another device. */
export function* syncReplacedCart({ payload }: ReturnType<typeof replaceCart>) {
  const cart = yield* select(selectBasketGroup);
  const running = (yield* select(selectCurrentRunning)) ?? ZOVEcomTypeEnum.STORE;
  // The customer has left that store, or is leaving it: nothing depends on its cart.
  if (cart?.id !== new BasketGroup(payload).id || (cart.storeTypeUrl ?? running) !== running) return;
  // The order summary stays open until the order is paid.
  if (yield* select(selectIsProcessingPayment)) return;
  yield* leaveCheckout();
  const { baskets } = cart;
  const isDepartment = checkIsDepartment(running);
  const main = baskets.find(isMain(isDepartment));
  if (!main) {
    ToastrService.show('cart:error:unavailable');
    yield* put(resetToDeliveryScreen());
    return;
  }
  // Before a delivery is selected, there is nothing to compare the cart with.
  if (!(yield* select(selectDeliveryTarget))) return;
  if (yield* select(selectIsDeliveryChosen, main, baskets)) return;
  yield* put(
    updateActualAddress({
      addressId: main.addressId ?? 0,
      deliveryTypeId: main.deliveryTypeId ?? undefined,
      dynamicAddressId: baskets.find(({ isDynamicDelivery }) => isDynamicDelivery)?.addressId ?? undefined,
    }),
  );
  ToastrService.show('ecom:socket:cart-updated');
}

/** Ignores that there is no such cart: it became an order during the request. */
function ignoreMissing(error: unknown) {
  if (!isNotFound(error)) throw error;
}

/** Loads the cart if it has a newer version: after a change on another device or a lost response. */
export function* loadNewerCart() {
  const { actual: cart, paidId } = yield* select((state) => state.cart);
  // The cart has become an order; the next one is being loaded.
  if (!cart || cart.id === paidId) return;
  const answer = yield* call(() => service.getBasket(cart.id).catch(ignoreMissing));
  if (!answer) return;
  const group = groupFrom(answer);
  const held = yield* select(selectBasketGroup);
  if (held?.id !== group.id || (held.version ?? 0) >= (group.version ?? 0)) return;
  yield* put(updateShowCase(group.showcase));
  yield* put(replaceCart(group));
}

export function* refreshReconnectedCart({ payload }: ReturnType<typeof setClientSettings>) {
  if (payload.isClientConnected) yield* loadNewerCart();
}
