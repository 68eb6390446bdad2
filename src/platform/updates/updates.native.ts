import * as ExpoUpdates from 'expo-updates';

import { keyValue } from '../storage/keyValue';
import type { Updates } from './updates';

const TRIED = 'triedUpdate';
const FAILED = 'failedUpdate';

const metadataOf = (manifest: object) => (manifest as { metadata?: { mandatory?: string } }).metadata ?? {};

/** The phone verifies each update's signature, and rolls back an update that doesn't start. */
export const updates: Updates = {
  async confirmStart() {
    const tried = await keyValue.getItem(TRIED);
    if (!tried) return;
    await keyValue.removeItem(TRIED);
    if (ExpoUpdates.updateId !== tried) await keyValue.setItem(FAILED, tried);
  },

  async check() {
    if (!ExpoUpdates.isEnabled) return null;
    const { isAvailable, manifest } = await ExpoUpdates.checkForUpdateAsync();
    if (!isAvailable || !manifest?.id) return null;
    const hasFailed = (await keyValue.getItem(FAILED)) === manifest.id;
    return { id: manifest.id, isMandatory: metadataOf(manifest).mandatory === 'true', hasFailed };
  },

  async download(_, onProgress) {
    const subscription = ExpoUpdates.addUpdatesStateChangeListener(({ context }) =>
      onProgress({ part: context.downloadProgress }),
    );
    try {
      await ExpoUpdates.fetchUpdateAsync();
    } finally {
      subscription.remove();
    }
  },

  async install({ id }, isAtOnce) {
    await keyValue.setItem(TRIED, id);
    // Otherwise the phone applies the latest download at the next start.
    if (isAtOnce) await ExpoUpdates.reloadAsync();
  },

  getRunning: () =>
    Promise.resolve(ExpoUpdates.isEmbeddedLaunch || !ExpoUpdates.updateId ? null : { id: ExpoUpdates.updateId }),

  // The system manages the downloads; only the record of failed ones can be cleared.
  async clear() {
    await keyValue.removeItem(TRIED);
    await keyValue.removeItem(FAILED);
  },
};
