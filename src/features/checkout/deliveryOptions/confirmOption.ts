import { call, put, take } from 'typed-redux-saga';

import { DeliveryAnalytics } from '@/analytics/events/DeliveryAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { pushToAdegaHome } from '@/core/navigation/adegaStack';
import { pushToCozivoHome } from '@/core/navigation/cozivoOrdersStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { watchScreen } from '@/core/navigation/navigate';
import { pushToSameHourHome } from '@/core/navigation/sameHourStack';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import { type RootState, select } from '@/core/state';
import { NALToggleService } from '@/core/toggles/NALToggleService';
import { selectCalledName } from '@/features/account/customer/selectors';
import {
  CONTEXTUALIZATION_FINISHED,
  CREATE_SUCCESS,
  createBasketGroup,
  FETCH_CART_FAILED,
  quotateDeliveryFreightStart,
} from '@/features/checkout/cart/actions';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { selectDeliveryTarget } from '@/features/checkout/cart/shop';
import { clearDayHourSelection } from '@/features/checkout/schedule/actions';

import {
  type confirmDeliveryOption,
  confirmDeliveryOptionFailed,
  confirmDeliveryOptionSuccess,
  select as selectDelivery,
} from './actions';
import { pushToShop } from './openDelivery';
import { selectOfferedOptions } from './selectors';
import { applyOption } from './watchAddress';

const isNalActive = NALToggleService.isActive();

/** Opens the shop, or returns to the loyalty home if the customer came from there. */
function* openShop() {
  if (yield* select(({ deliveryOptions }) => deliveryOptions.isFidelityFlux)) {
    yield* call(jumpToFidelity);
    return;
  }
  const homeScreen = yield* select(({ ecomCore }) => ecomCore.homeScreen);
  const name = yield* select(selectCalledName);
  yield* withEcom(
    call(pushToShop, homeScreen),
    call(pushToAdegaHome, name),
    call(pushToSameHourHome, name),
    call(pushToCozivoHome, name),
  );
}

/** Requests the freight of marketplace sellers, who set their own prices. */
function* quoteSellers() {
  if (!isNalActive || checkIsDepartment(yield* select(selectCurrentRunning))) return;
  yield* take([CONTEXTUALIZATION_FINISHED, FETCH_CART_FAILED]);
  const basketGroup = yield* select(selectBasketGroup);
  if (basketGroup?.baskets.some(({ isDynamicDelivery }) => isDynamicDelivery)) {
    yield* put(quotateDeliveryFreightStart());
  }
}

/** Returns whether the basket was created. */
function* createBasket() {
  yield* put(createBasketGroup());
  const { type } = yield* take([CREATE_SUCCESS, FETCH_CART_FAILED]);
  return type === CREATE_SUCCESS;
}

/** Returns a text that changes with the cart and its delivery. */
function selectCartDelivery(state: RootState) {
  const basket = selectBasketGroup(state)?.baskets.find(({ isDynamicDelivery }) => !isDynamicDelivery);
  return [basket?.id, basket?.storeId, basket?.deliveryTypeId, basket?.addressId].join(' ');
}

/** Sets up a basket with the selected delivery, and opens the shop. */
export function* confirmOption({ payload: { option } }: ReturnType<typeof confirmDeliveryOption>) {
  const isStillThere = watchScreen();
  const deliveryBefore = yield* select(selectCartDelivery);
  // Set first: the new basket takes its delivery from the state.
  yield* applyOption(option);
  if (!(yield* createBasket())) {
    yield* put(confirmDeliveryOptionFailed());
    // Selects the option again, so that it can be confirmed once more.
    yield* put(selectDelivery(option));
    yield* call(ToastrService.show, 'error:connection');
    return;
  }
  if ((yield* select(selectCartDelivery)) !== deliveryBefore) yield* put(clearDayHourSelection());
  // If the customer has opened another screen meanwhile, the shop opens on the next visit.
  if (isStillThere()) yield* openShop();
  const availableOptions = yield* select(selectOfferedOptions);
  // The record of a pick-up doesn't contain its store.
  const storeId = (yield* select(selectDeliveryTarget))?.storeId;
  yield* call(DeliveryAnalytics.selectDeliveryType, { selectedOption: { ...option, storeId }, availableOptions });
  yield* put(confirmDeliveryOptionSuccess());
  yield* quoteSellers();
}
