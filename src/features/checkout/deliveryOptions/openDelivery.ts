import { call, put } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { resetToAdegaDelivery } from '@/core/navigation/adegaStack';
import { resetToCozivoDelivery } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK, jumpToEcom, pushToStore, resetToStoreDelivery } from '@/core/navigation/ecomStack';
import { navigateToDeepLink } from '@/core/navigation/navigateToDeepLink';
import { stayInTab } from '@/core/navigation/openAndReturn';
import { isOpenInTab } from '@/core/navigation/rootNavigation';
import { resetToSameHourDelivery } from '@/core/navigation/sameHourStack';
import { navigateToEcom } from '@/core/shop/actions';
import { withEcom } from '@/core/shop/withEcom';
import { type RootState, select } from '@/core/state';
import { selectDeliveryAddress } from '@/features/checkout/address/selectors';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { selectDeliveryTarget } from '@/features/checkout/cart/shop';

const { STORE, ADEGA, SAME_HOUR, COZIVO_ORDERS } = ZOVEcomTypeEnum;
const { HOME } = ECOM_STACK.SCREEN;

function* restart(ecom: ZOVEcomTypeEnum, resetToDelivery: () => void) {
  yield* put(navigateToEcom(ecom));
  yield* call(resetToDelivery);
}

/** Returns to the open shop's delivery screen after the delivery has become invalid. */
export function* chooseDeliveryAgain() {
  yield* withEcom(
    call(restart, STORE, resetToStoreDelivery),
    call(restart, ADEGA, resetToAdegaDelivery),
    call(restart, SAME_HOUR, resetToSameHourDelivery),
    call(restart, COZIVO_ORDERS, resetToCozivoDelivery),
  );
}

/**
 * Whether the basket has the selected delivery. It may have been selected but not confirmed: the order would go to
 * another address than the shop shows.
 */
function selectIsDeliveryConfirmed(state: RootState) {
  const basket = selectBasketGroup(state)?.baskets.find(({ isDynamicDelivery }) => !isDynamicDelivery);
  if (!basket) return true;
  const isSameOption = basket.deliveryTypeId === Number(selectDeliveryTarget(state)?.typeId);
  return isSameOption && basket.addressId === selectDeliveryAddress(state)?.id;
}

/** Whether the customer has a grocery basket with a known delivery. */
function selectIsShopOpen(state: RootState) {
  const { deliveryOption, lastFetchDepartment } = state.deliveryOptions;
  const isKnown = !!deliveryOption && lastFetchDepartment === STORE;
  return isKnown && selectBasketGroup(state)?.storeTypeUrl === STORE && selectIsDeliveryConfirmed(state);
}

/** Opens a screen of the shop, always with its home below. */
export function pushToShop(screen: string | null = HOME) {
  pushToStore();
  if (screen !== null && screen !== HOME) pushToStore(screen);
}

/** Opens a screen of the grocery store, or its delivery screen if no delivery is confirmed. */
export function* openEcomAt(homeScreen: string) {
  stayInTab();
  let show = (yield* select(selectIsShopOpen)) ? () => pushToShop(homeScreen) : undefined;
  // The home was left open while the customer looked at another store's deliveries.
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
