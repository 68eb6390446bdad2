import { call, put } from 'typed-redux-saga';

import { AddressService, type ServerAddress } from '@/features/address/AddressService';
import { User } from '@/models/User';

import { ClientService } from '../signUp/ClientService';
import { fetchLoggedUserFailed, fetchLoggedUserSuccess } from './actions';

const client = new ClientService();
const addresses = new AddressService();

function mainAddress(list: readonly ServerAddress[] = []) {
  const initial = list.filter(({ initialAddress }) => initialAddress);
  return initial.find(({ active }) => active) ?? initial[0];
}

async function load() {
  const [{ content }, answer] = await Promise.all([client.loggedUser(), addresses.getAddresses()]);
  return new User({ ...content, address: mainAddress(answer?.content) });
}

/** The signed-in customer with the address of their registration; nothing when they can't be loaded, which is said. */
export function* loadCustomer() {
  try {
    return yield* call(load);
  } catch (error) {
    yield* put(fetchLoggedUserFailed(error));
    return undefined;
  }
}

export function* refreshCustomer() {
  const user = yield* loadCustomer();
  if (user) yield* put(fetchLoggedUserSuccess(user));
}
