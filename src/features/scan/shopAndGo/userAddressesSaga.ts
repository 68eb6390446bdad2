/*
 * Loads the customer's addresses and marks which of them the current store delivers to. Inactive
 * addresses are dropped first, then the delivery options of the others are requested at the same
 * time. The result lists the served addresses before the rest.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { requireList } from '@/core/http/requireValue';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';
import { mapAddressFromApi, type ServerAddress } from '@/features/account/customer/addressRecords';
import { AddressService } from '@/features/account/customer/AddressService';
import {
  FETCH_USER_ADDRESSES,
  fetchUserAddressesFailed,
  fetchUserAddressesSuccess,
  type UserAddress,
} from '@/features/checkout/address/shopGo/actions';
import { DeliveryService } from '@/features/checkout/deliveryOptions/DeliveryService';

const addressService = new AddressService();
const deliveryService = new DeliveryService();

/** Returns the id of the store that the customer is in. */
const selectStoreId = ({ shopStore }: RootState) => shopStore.storeInfo.storeId;

/**
 * Turns a server record into an address for the selection. A failing request rejects here, and
 * through Promise.all it fails the whole list, which can then be loaded again.
 */
async function check(record: ServerAddress, storeId: string | number | undefined): Promise<UserAddress> {
  const address = mapAddressFromApi(record);
  // Without a postal code the request would fail, and no address would be shown.
  if (!address.zipCode) return { ...address, deliveryAvailable: false };
  const answer = await deliveryService.getDeliveryOptionsByZipCode({
    zipCode: address.zipCode,
    department: ZOVEcomTypeEnum.SHOPGO,
  });
  const deliveries = requireList(answer?.content.deliveryTypes, 'deliveries');
  // Compared as text, since a store id may be a number on one side and a string on the other: 101
  // matches "101".
  const deliveryAvailable = deliveries.some(({ storeid }) => String(storeid) === String(storeId));
  return { ...address, deliveryAvailable };
}

function* loadUserAddresses() {
  // Passed with its object, as the method would otherwise lose its this.
  const answer = yield* call([addressService, addressService.getAddresses]);
  const active = requireList(answer?.content, 'addresses').filter(({ active: isActive }) => isActive);
  const storeId = yield* select(selectStoreId);
  const checked = yield* call(() => Promise.all(active.map((record) => check(record, storeId))));
  const isServed = ({ deliveryAvailable }: UserAddress) => deliveryAvailable;
  // Two filters keep the server's order within each group: if A isn't served but B and C are, the
  // result is B, C, A.
  yield* put(
    fetchUserAddressesSuccess([...checked.filter(isServed), ...checked.filter((address) => !isServed(address))]),
  );
}

export function* userAddressesSaga() {
  yield* takeLatest(FETCH_USER_ADDRESSES, guarded(loadUserAddresses, fetchUserAddressesFailed));
}
