import { call, put, race, take } from 'typed-redux-saga';

import { DeliveryAnalytics } from '@/analytics/events/DeliveryAnalytics';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { requireList } from '@/core/http/requireValue';
import { StoreDeliveryModel } from '@/core/models/StoreDeliveryModel';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { select } from '@/core/state';
import { selectIsChosenOnHome } from '@/features/checkout/address/selectors';
import { selectOwnBasketGroup } from '@/features/checkout/cart/selectors';
import { LOAD_STORE_AS_LAST_DELIVERY_SUCCESS, loadStoreAsDelivery } from '@/features/stores/storeFinder/actions';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';

import {
  DELIVERY_OPTIONS_FAILED,
  loadDeliveryOptionsSuccess,
  nothingIsDelivered,
  saveLastRequestFetchOptions,
  selectOnHomeFidelity,
} from './actions';
import { rankOfDelivery } from './deliveryNames';
import { type DeliveryOption, toDeliveryOption } from './DeliveryOption';
import { DeliveryService } from './DeliveryService';

const service = new DeliveryService();

export function* fetchOptions(zipCode: string, department: string) {
  const answer = yield* call([service, service.getDeliveryOptionsByZipCode], { zipCode, department });
  return requireList(answer?.content.deliveryTypes, 'deliveries').map(toDeliveryOption);
}

/** Falls back to pick-up when nothing is delivered to the address. Returns whether there is a store for it. */
function* fallBackToPickUp() {
  yield* put(loadStoreAsDelivery());
  const { hasStore } = yield* race({
    hasStore: take(LOAD_STORE_AS_LAST_DELIVERY_SUCCESS),
    hasNone: take(DELIVERY_OPTIONS_FAILED),
  });
  return !!hasStore;
}

/** Returns the delivery to select; undefined for the first that is available. */
function* findSelected(options: readonly DeliveryOption[]) {
  const { options: before, selected, isOutOfArea } = yield* select((state) => state.deliveryOptionsSelect);
  // A new address has emptied the options: the customer's choice counts, not the cart's.
  if (before.length === 0 && !isOutOfArea) return options.find(({ typeId }) => typeId === selected?.typeId);
  // A customer who has only looked at another shop would lose the cart's slot with another delivery.
  const cart = (yield* select(selectOwnBasketGroup))?.baskets.find(({ isDynamicDelivery }) => !isDynamicDelivery);
  const isCollected = cart?.specialDelivery && cart.storeId === (yield* select(selectCurrentStore))?.storeId;
  return isCollected ? new StoreDeliveryModel() : options.find(({ typeId }) => typeId === cart?.deliveryTypeId);
}

/** Loads the open shop's delivery options for a postal code. */
export function* loadOptions(zipCode: string) {
  const running = yield* select(selectCurrentRunning);
  const options = yield* fetchOptions(zipCode, running && checkIsDepartment(running) ? running : ZOVEcomTypeEnum.STORE);
  if (options.length === 0) {
    // The options in the state may belong to another store.
    yield* put(nothingIsDelivered());
    // The loyalty home waits for a result, too.
    if (yield* select(selectIsChosenOnHome)) yield* put(selectOnHomeFidelity(null));
    if (!(yield* fallBackToPickUp())) return;
  }
  // Saved only on success: after a failure the next visit must load again.
  yield* put(saveLastRequestFetchOptions({ zipCode, department: running }));
  if (options.length === 0) return;
  const sorted = options.toSorted((one, other) => rankOfDelivery(one) - rankOfDelivery(other));
  yield* put(loadDeliveryOptionsSuccess(sorted, yield* findSelected(sorted)));
  yield* call(DeliveryAnalytics.shippingImpression, { availableOptions: sorted });
}
