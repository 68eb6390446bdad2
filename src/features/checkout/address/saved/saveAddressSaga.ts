import { call, put } from 'typed-redux-saga';

import { DeliveryAnalytics } from '@/analytics/events/DeliveryAnalytics';
import { ToastrService } from '@/core/app/ToastrService';
import { getText } from '@/core/getText';
import { refusalOf } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import type { AddressRecord } from '@/core/models/Address';
import { getCurrentRoute, getPreviousRoute, goBack, watchScreen } from '@/core/navigation/navigate';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import type { MyAddressesParams } from '@/core/navigation/shopParams';
import { mapActiveAddresses, mapAddressFromApi, mapAddressToApi } from '@/features/account/customer/addressRecords';
import { AddressService } from '@/features/account/customer/AddressService';

import { fetchUserAddresses } from '../shopGo/actions';
import {
  confirm,
  fetchAddresses,
  onNameAddressFailed,
  type saveAddress,
  saveAddressFailed,
  saveAddressSuccess,
} from './actions';

/** The back-end's reasons for refusing an address. */
const INVALID_MESSAGES = { CEP: 'address.cep.not.found', ADDRESS_NAME: 'address.unique.customer' };

const service = new AddressService();

/** All fields that the customer enters as text. */
const typed = [
  'name',
  'zipCode',
  'street',
  'number',
  'complement',
  'neighborhood',
  'city',
  'addressee',
  'reference',
] as const;
const plain = (value: string | number = '') => String(value).trim();

/**
 * Saves the address. If its name is already taken by the same address, an earlier attempt succeeded but its response
 * was lost.
 */
function* save(data: Partial<AddressRecord>) {
  try {
    const { content } = yield* call([service, service.saveAddress], mapAddressToApi(data));
    return mapAddressFromApi(content);
  } catch (error) {
    if (data.id !== undefined || refusalOf(error).errors?.name !== INVALID_MESSAGES.ADDRESS_NAME) throw error;
    const answer = yield* call([service, service.getAddresses]);
    const saved = mapActiveAddresses(answer?.content ?? []).find((known) =>
      typed.every((field) => plain(known[field] ?? undefined) === plain(data[field])),
    );
    if (!saved) throw error;
    return saved;
  }
}

function* toFieldErrors(error: unknown) {
  const refusal = refusalOf(error).errors;
  if (refusal?.cep === INVALID_MESSAGES.CEP) return { zipCode: getText('addressaddeditscreen:error-cep') };
  if (refusal?.name === INVALID_MESSAGES.ADDRESS_NAME) {
    yield* put(onNameAddressFailed());
    return { name: getText('my-address:invalid-address-name') };
  }
  // The error belongs to no field.
  yield* call(ToastrService.show, 'addressaddeditscreen:error-saving-address');
  return { default: getText('addressaddeditscreen:error-saving-address') };
}

/** Saves the form's address and makes it the current one. */
export function* saveAndUseAddress({ payload: { data, resolve, reject } }: ReturnType<typeof saveAddress>) {
  const isFormShown = watchScreen();
  const isForShopAndGo = getCurrentRoute()?.name === SCAN_AND_GO_STACK.SCREEN.ADD_EDIT_ADDRESS;
  // The list of addresses that opened the form may be for marketplace sellers' goods only.
  const { isDriveThru } = (getPreviousRoute()?.params ?? {}) as MyAddressesParams;
  try {
    const address = yield* save(data);
    // Needed to load the delivery options.
    requireValue(address.zipCode, 'zipCode');
    yield* put(saveAddressSuccess(address));
    if (isFormShown()) yield* call(goBack);
    if (isForShopAndGo) {
      // Goods left in a store's trolley don't affect the shop's cart.
      yield* put(fetchUserAddresses());
    } else {
      yield* put(fetchAddresses());
      yield* put(confirm(address, isDriveThru));
    }
    yield* call(DeliveryAnalytics.registerNewAddress);
    resolve();
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    reject(yield* toFieldErrors(error));
    yield* put(saveAddressFailed());
  }
}
