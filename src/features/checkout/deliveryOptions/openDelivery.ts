import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { resetToAdegaDelivery } from '@/core/navigation/adegaStack';
import { resetToCozivoDelivery } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK, jumpToEcom, pushToStore, resetToStoreDelivery } from '@/core/navigation/ecomStack';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { isOpenInTab } from '@/core/navigation/rootNavigation';
import { resetToSameHourDelivery } from '@/core/navigation/sameHourStack';
import { navigateToEcom } from '@/core/shop/actions';
import { type RootState, select } from '@/core/state';
import { selectDeliveryAddress } from '@/features/checkout/address/selectors';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { selectDeliveryTarget } from '@/features/checkout/cart/shop';
import { fetchScheduleStart } from '@/features/checkout/schedule/actions';
import { withEcom } from '@/utils/withEcom';

import { selectOfferedOptions } from './selectors';

const { STORE, ADEGA, SAME_HOUR, COZIVO_ORDERS } = ZOVEcomTypeEnum;
const { HOME } = ECOM_STACK.SCREEN;

function* restart(ecom: ZOVEcomTypeEnum, resetToDelivery: () => void) {
  yield* put(navigateToEcom(ecom));
  yield* call(resetToDelivery);
}

/** The delivery no longer holds: back to the choice, in the shop that is open. */
export function* chooseDeliveryAgain() {
  yield* withEcom(
    call(restart, STORE, resetToStoreDelivery),
    call(restart, ADEGA, resetToAdegaDelivery),
    call(restart, SAME_HOUR, resetToSameHourDelivery),
    call(restart, COZIVO_ORDERS, resetToCozivoDelivery),
  );
  // Slots may have run out meanwhile. Until they are known again, nothing can be confirmed.
  if ((yield* select(selectOfferedOptions)).length > 0) yield* put(fetchScheduleStart());
}

/** A delivery that was only looked at isn't the basket's: the order would go elsewhere than the shop says. */
function selectIsDeliveryConfirmed(state: RootState) {
  const basket = selectBasketGroup(state)?.baskets.find(({ isDynamicDelivery }) => !isDynamicDelivery);
  if (!basket) return true;
  const isSameOption = basket.deliveryTypeId === Number(selectDeliveryTarget(state)?.typeId);
  return isSameOption && basket.addressId === selectDeliveryAddress(state)?.id;
}

/** The customer has a grocery basket, and its delivery is known. */
function selectIsShopOpen(state: RootState) {
  const { deliveryOption, lastFetchDepartment } = state.deliveryOptions;
  const isKnown = !!deliveryOption && lastFetchDepartment === STORE;
  return isKnown && selectBasketGroup(state)?.storeTypeUrl === STORE && selectIsDeliveryConfirmed(state);
}

/** Whatever opens in the shop, its home lies below. */
export function pushToShop(screen: string | null = HOME) {
  pushToStore();
  if (screen !== null && screen !== HOME) pushToStore(screen);
}

/** Into the grocery store: to the screen, or to the choice of delivery that comes first. */
export function* openEcomAt(homeScreen: string) {
  let show = (yield* select(selectIsShopOpen)) ? () => pushToShop(homeScreen) : undefined;
  // Left open while the customer looked at another store's deliveries.
  const isStale = !(yield* select(selectIsDeliveryConfirmed)) && isOpenInTab(ECOM_STACK.TAB_NAME, HOME);
  if (isStale) show = resetToStoreDelivery;
  yield* put(navigateToEcom(STORE, { homeScreen }));
  yield* call(navigateToDeepLink, jumpToEcom, show);
}

export const openEcom = () => openEcomAt(HOME);

export function* openDeliveryFromHome() {
  yield* put(navigateToEcom(STORE, { homeScreen: HOME }));
  yield* call(jumpToEcom);
}
