import { call, put } from 'typed-redux-saga';

import { AddressService } from '@/features/address/AddressService';

import { type fetchAddress, fetchAddressFailed, fetchAddressSuccess } from './actions';

const service = new AddressService();

/** Finds the address of a postal code, as typed. */
export function* findAddress({ payload: zipCodeSearched }: ReturnType<typeof fetchAddress>) {
  try {
    const { content } = yield* call(() => service.getAddressByCep(zipCodeSearched.replace('-', '')));
    const { city, district, state, type, street } = content;
    const address = {
      city,
      state,
      ...(district ? { district } : {}),
      ...(street ? { street: `${type ?? ''} ${street}`.trim() } : {}),
    };
    yield* put(fetchAddressSuccess({ address, zipCodeSearched, hasStreet: !!street, hasDistrict: !!district }));
  } catch (error) {
    yield* put(fetchAddressFailed({ error, zipCodeSearched }));
  }
}
