import { deviceFingerprint } from '@/platform/fingerprint/deviceFingerprint';

import { partnerStorage } from './partnerStorage';

const KEY = '@fingerprint';

async function readFingerprint(): Promise<unknown> {
  return JSON.parse((await partnerStorage.get(KEY)) ?? 'null');
}

/** Collects and saves the device's fingerprint. Returns the previous one if that fails. */
export async function collectFingerprint() {
  try {
    await partnerStorage.set(KEY, await deviceFingerprint.collect());
  } catch {
    // Without a fingerprint the fraud check asks for a code instead.
  }
  return readFingerprint();
}

/** The fingerprint by which the fraud check knows this device. */
export const getFingerprint = async () => (await readFingerprint()) ?? collectFingerprint();
