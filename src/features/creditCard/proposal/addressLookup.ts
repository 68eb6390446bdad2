/*
 * Looks up a postal code and writes the address into the named form, or empties the address fields
 * if that fails.
 */
import { call, put } from 'typed-redux-saga';

import { changeField } from '@/core/form/actions';
import { AddressService } from '@/features/account/customer/AddressService';
import { stateOf } from '@/features/account/customer/customerForm';

import { type fetchAddressByZipCode, fetchAddressByZipCodeFailure, fetchAddressByZipCodeSuccess } from './actions';
import { fillForm } from './fillForm';

const service = new AddressService();

export function* handleFetchAddress({ payload: { formName, cep } }: ReturnType<typeof fetchAddressByZipCode>) {
  // Covers the filling too, so an answer without content ends like a failed request.
  try {
    const { content } = yield* call([service, service.getAddressByCep], cep);
    const { type, street, district, city, state } = content;
    // A type "Rua" and a street "Augusta" give "Rua Augusta"; without a type it is "Augusta", and
    // an empty street stays empty.
    yield* fillForm(formName, {
      city,
      neighborhood: district,
      street: street && `${type ?? ''} ${street}`.trim(),
      state: stateOf(state),
    });
    yield* put(fetchAddressByZipCodeSuccess());
  } catch {
    // Clears the former address, which the customer could overlook.
    for (const field of ['city', 'neighborhood', 'street', 'state', 'number']) {
      yield* put(changeField(formName, field, ''));
    }
    yield* put(fetchAddressByZipCodeFailure());
  }
}
