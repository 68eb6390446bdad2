import type { SagaGenerator } from 'typed-redux-saga';

import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { whichDelivery } from '@/core/models/delivery';
import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { withEcom } from '@/core/shop/withEcom';
import type { RootState } from '@/core/state';
import { selectDeliveryAddress } from '@/features/checkout/address/selectors';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import { selectSchedule } from '@/features/checkout/schedule/selectors';
import { selectCurrentStore } from '@/features/stores/storeFinder/selectors';

const { ADEGA, SAME_HOUR, COZIVO_ORDERS, SHOPGO } = ZOVEcomTypeEnum;

/** Runs the grocery store's step or that of the department stores; nothing in shop and go. */
export const inShop = <T>(store: SagaGenerator<T>, department: SagaGenerator<T>) =>
  withEcom<T>(store, department, department, department);

const appProducts: Readonly<Record<string, string | undefined>> = {
  [ADEGA]: ZOVAppProductEnum.ADEGA,
  [SAME_HOUR]: ZOVAppProductEnum.SAME_HOUR,
  [COZIVO_ORDERS]: ZOVAppProductEnum.COZIVO_ORDERS,
  [SHOPGO]: undefined,
};

/** Returns the part of the app that analytics events name. */
export function selectAppOrigin(state: RootState) {
  const running = selectCurrentRunning(state);
  return running && running in appProducts ? appProducts[running] : ZOVAppProductEnum.ECOM;
}

/** Returns the pick-up store or the delivery option, whichever is selected. */
export const selectDeliveryTarget = (state: RootState) =>
  whichDelivery(selectCurrentStore(state), selectDeliveryOption(state));

/** Returns the cart's delivery in the back-end's format; throws if none is selected. */
export function selectDeliveryFields(state: RootState) {
  const target = selectDeliveryTarget(state);
  const address = selectDeliveryAddress(state);
  if (!target || !address) throw new Error('no delivery for the cart');
  return {
    storeId: target.storeId,
    storeDeliveryTypeId: target.typeId,
    zipCode: address.zipCode,
    addressId: address.id,
  };
}

/** Returns the selected slot in the back-end's format. */
export function selectSlot(state: RootState) {
  const { day, hour, name, regionName } = selectSchedule(state);
  const option = selectDeliveryOption(state);
  return {
    barrelDay: day.split('/').toReversed().join('-'),
    barrelHourIni: hour.ini,
    barrelHourEnd: hour.end,
    barrelRegionId: hour.barrelRegionId,
    deliveryTypeName: isPickUp(option) ? option?.deliveryTypeName : option?.name,
    regionName,
    freightName: name,
  };
}
