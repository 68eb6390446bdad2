import * as ExpoUpdates from 'expo-updates';

import { keyValue } from '../storage/keyValue';
import type { Updates } from './updates';

const TRIED = 'triedUpdate';
const FAILED = 'failedUpdate';

const metadataOf = (manifest: object) => (manifest as { metadata?: { mandatory?: string } }).metadata ?? {};

/** The phone checks each update's signature, and goes back by itself from one that doesn't start. */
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
    // Without that the phone takes the newest download when the app starts next.
    if (isAtOnce) await ExpoUpdates.reloadAsync();
  },

  getRunning: () =>
    Promise.resolve(ExpoUpdates.isEmbeddedLaunch || !ExpoUpdates.updateId ? null : { id: ExpoUpdates.updateId }),

  // Old downloads are the phone's own business; what can be forgotten is which of them failed.
  async clear() {
    await keyValue.removeItem(TRIED);
    await keyValue.removeItem(FAILED);
  },
};
