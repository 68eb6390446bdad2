import { deviceFingerprint } from '@/platform/fingerprint/deviceFingerprint';

import { partnerStorage } from './partnerStorage';

const KEY = '@fingerprint';

async function readFingerprint(): Promise<unknown> {
  return JSON.parse((await partnerStorage.get(KEY)) ?? 'null');
}

/** Collects and keeps the device's fingerprint; when that fails, the one before stays good. */
export async function collectFingerprint() {
  try {
    await partnerStorage.set(KEY, await deviceFingerprint.collect());
  } catch {
    // Whoever checks it asks for a code instead.
  }
  return readFingerprint();
}

/** What the fraud check knows the device by. */
export const knownFingerprint = async () => (await readFingerprint()) ?? collectFingerprint();
