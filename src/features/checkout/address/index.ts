/*
 * Gathers the reducers and sagas for addresses into one hub. Of its three state slices only
 * `address` is listed as persisted, so the other two start from their initial state.
 */
import { type Hub, runAll } from '@/core/hub';

import { AddressReducer } from './AddressReducer';
import { addressSaga } from './addressSaga';
import { AddressesReducer } from './saved/AddressesReducer';
import { addressesSaga } from './saved/addressesSaga';
import { UserAddressesReducer } from './shopGo/UserAddressesReducer';

export const address: Hub = {
  reducers: { address: AddressReducer, addresses: AddressesReducer, userAddresses: UserAddressesReducer },
  runSagas: runAll(() => [addressSaga, addressesSaga]),
  persisted: ['address'],
};
