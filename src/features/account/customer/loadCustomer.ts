/*
 * Loads the customer's record and addresses side by side and joins them into one `User`. The
 * record is essential: its failure is reported and dispatched. The addresses are not, and without
 * them a previously known address may be kept.
 */
import { call, put } from 'typed-redux-saga';

import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import { storeCustomerId } from '@/core/http/token';
import { User } from '@/core/models/User';
import { select } from '@/core/state';

import { ClientService } from '../signUp/ClientService';
import { fetchLoggedUserFailed, fetchLoggedUserSuccess } from './actions';
import { cepOf, type ServerAddress } from './addressRecords';
import { AddressService } from './AddressService';
import { selectUser } from './selectors';

const client = new ClientService();
const addresses = new AddressService();

/**
 * Considers only addresses marked as initial, and prefers an active one among them; without any it
 * returns undefined.
 */
function mainAddress(list: readonly ServerAddress[]) {
  const initial = list.filter(({ initialAddress }) => initialAddress);
  const main = initial.find(({ active }) => active) ?? initial[0];
  return main && { ...main, cep: cepOf(main) };
}

/** Resolves to undefined on failure, which must not block the sign-in. */
async function loadAddresses() {
  const answer = await addresses.getAddresses().catch(() => undefined);
  // An answer without a list counts as a failure, unlike an empty list, which means that there are
  // no addresses.
  return Array.isArray(answer?.content) ? answer.content : undefined;
}

async function load(known: User | null) {
  const [{ content }, list] = await Promise.all([client.loggedUser(), loadAddresses()]);
  requireValue((content as Partial<User> | undefined)?.id, 'customer');
  const user = new User({ ...content, address: list && mainAddress(list) });
  // The known address is reused only for the same customer, so that it can't pass to another
  // account.
  if (!list && known?.id === user.id) user.address = known.address;
  await storeCustomerId(String(user.id));
  return user;
}

/**
 * Loads the signed-in customer with the address of their registration; undefined after a failure, which is dispatched.
 */
export function* loadCustomer() {
  try {
    return yield* call(load, yield* select(selectUser));
  } catch (error) {
    reportHandled(error, 'loading the customer');
    yield* put(fetchLoggedUserFailed(error));
    return undefined;
  }
}

export function* handleFetchLoggedUser() {
  const user = yield* loadCustomer();
  if (user) yield* put(fetchLoggedUserSuccess(user));
}
