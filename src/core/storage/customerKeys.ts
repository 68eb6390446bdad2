import { deviceStorage } from './deviceStorage';

let customerKeys: readonly string[] = [];

/** Filled at start from the `customerKeys` of each area's hub. */
export function registerCustomerKeys(keys: readonly string[]) {
  customerKeys = keys;
}

/** Deletes the customer's data from the device. A key that fails doesn't stop the others. */
export async function removeCustomerKeys() {
  const results = await Promise.allSettled(customerKeys.map((key) => deviceStorage.remove(key)));
  const failed = results.find(({ status }) => status === 'rejected');
  if (failed) throw (failed as PromiseRejectedResult).reason;
}
