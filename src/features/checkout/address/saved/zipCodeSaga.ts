/*
 * Asks the back-end for the address that belongs to a postal code and writes it into the open
 * form. The result is used only if the form still shows the code that was asked for. The reducer
 * then learns which fields the code determined, or why there is no result.
 */
import { call, put } from 'typed-redux-saga';

import { changeField } from '@/core/form/actions';
import { isNotFound } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { select } from '@/core/state';
import { AddressService, type PostalCodeAnswer } from '@/features/account/customer/AddressService';

import { type onZipCodeComplete, onZipCodeFailed, onZipCodeSuccess } from './actions';
import { ADDRESS_FORM, cepOf, stateOf } from './addressForm';

const service = new AddressService();

/**
 * Type "Rua" and street "Augusta" give "Rua Augusta"; without a type, `trim` removes the leading
 * space. A missing district or street empties its field.
 */
const fieldsOf = ({ city, state, district, type, street }: PostalCodeAnswer['content']) => ({
  city,
  state: stateOf(state),
  neighborhood: district ?? '',
  street: street ? `${type ?? ''} ${street}`.trim() : '',
});

/** Looks up a postal code and fills the address form. */
export function* findZipCode({ payload: zipCode }: ReturnType<typeof onZipCodeComplete>) {
  let content: PostalCodeAnswer['content'] | undefined;
  let isUnknown = false;
  try {
    ({ content } = yield* call([service, service.getAddressByCep], zipCode));
  } catch (error) {
    // Any other error leaves this false, so it is reported as a failed request and not as an
    // unknown code.
    isUnknown = isNotFound(error);
    reportHandled(error, 'postal code lookup');
  }
  // Meanwhile the form may have closed, or its postal code changed.
  const form = yield* select((state) => state.form[ADDRESS_FORM]);
  if (!form || cepOf(form.values) !== zipCode) return;
  if (!content) {
    yield* put(onZipCodeFailed(isUnknown));
    return;
  }
  for (const [field, value] of Object.entries(fieldsOf(content))) yield* put(changeField(ADDRESS_FORM, field, value));
  yield* put(onZipCodeSuccess({ hasStreet: !!content.street, hasNeighborhood: !!content.district }));
}
