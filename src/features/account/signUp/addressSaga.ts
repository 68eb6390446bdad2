/*
 * Looks up an address by postal code and passes it to the customer's form. `find` reports the
 * outcome to the store and returns it as a boolean, so a failed lookup doesn't end the saga. The
 * handler then reads the state afresh, because the form may have been closed during the request.
 */
import { all, call, put } from 'typed-redux-saga';

import { reportHandled } from '@/core/http/reportHandled';
import { select } from '@/core/state';

import { AddressService, type PostalCodeAnswer } from '../customer/AddressService';
import { CUSTOMER_FORM } from '../customer/customerForm';
import { clearAddress, fillAddress, selectFoundPlace } from '../customer/foundPlace';
import { type fetchAddress, fetchAddressFailed, fetchAddressSuccess } from './actions';

const service = new AddressService();

/**
 * Optional parts are left out instead of being set to undefined. A type "Rua" and a street
 * "Augusta" give "Rua Augusta"; without a type, `trim` removes the leading blank.
 */
const addressOf = ({ city, state, district, type, street }: PostalCodeAnswer['content']) => ({
  city,
  state,
  ...(district ? { district } : {}),
  ...(street ? { street: `${type ?? ''} ${street}`.trim() } : {}),
});

function* find(zipCodeSearched: string) {
  try {
    const { content } = yield* call(() => service.getAddressByCep(zipCodeSearched.replace('-', '')));
    const [hasStreet, hasDistrict] = [!!content.street, !!content.district];
    yield* put(fetchAddressSuccess({ address: addressOf(content), zipCodeSearched, hasStreet, hasDistrict }));
    return true;
  } catch (error) {
    reportHandled(error, 'postal code lookup');
    yield* put(fetchAddressFailed({ error, zipCodeSearched }));
    return false;
  }
}

/** Looks up a postal code, as entered, and fills in the customer's form if it is still open. */
export function* handleFetchAddress({ payload }: ReturnType<typeof fetchAddress>) {
  // Taken before the lookup puts its actions: a failure clears the address only if a city was
  // there beforehand.
  const before = yield* select(selectFoundPlace);
  const isFound = yield* find(payload);
  const state = yield* select((whole) => whole);
  if (!state.form[CUSTOMER_FORM]) return;
  if (isFound) yield* all(fillAddress(state, before).map((change) => put(change)));
  else if (before.city) yield* all(clearAddress().map((change) => put(change)));
}
