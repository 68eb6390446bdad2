import { deviceStorage } from './deviceStorage';

let customerKeys: readonly string[] = [];

/** Sets the `customerKeys` of all hubs. */
export function registerCustomerKeys(keys: readonly string[]) {
  customerKeys = keys;
}

/** Deletes the customer's data from the device. If one key can't be removed, the others still are. */
export async function removeCustomerKeys() {
  const results = await Promise.allSettled(customerKeys.map((key) => deviceStorage.remove(key)));
  const failed = results.find(({ status }) => status === 'rejected');
  if (failed) throw (failed as PromiseRejectedResult).reason;
}
