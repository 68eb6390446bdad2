import { deviceStorage } from './deviceStorage';

let customerKeys: readonly string[] = [];

/** Told at start, by what each area declares. */
export function forgetOnSignOut(keys: readonly string[]) {
  customerKeys = keys;
}

/** Removes what the device holds of a customer. One key that fails keeps no other. */
export async function removeCustomerKeys() {
  const results = await Promise.allSettled(customerKeys.map((key) => deviceStorage.remove(key)));
  const failed = results.find(({ status }) => status === 'rejected');
  if (failed) throw (failed as PromiseRejectedResult).reason;
}
