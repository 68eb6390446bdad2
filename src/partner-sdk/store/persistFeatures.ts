import type { Store } from 'redux';

import { partnerStorage } from '../services/partnerStorage';
import { type Features, featuresRestored } from './configFeature';

const KEY = '@configFeature';

/** Saves the features on the device, and restores those of the last run. */
export function persistFeatures(store: Store<{ configFeatureReducer: { configFeature: Features } }>) {
  const read = () => store.getState().configFeatureReducer.configFeature;

  async function restore() {
    try {
      const stored: unknown = JSON.parse((await partnerStorage.get(KEY)) ?? 'null');
      if (stored && typeof stored === 'object') store.dispatch(featuresRestored(stored));
    } catch {
      // Ignores an unreadable value: the back-end sends the features again.
    }
    let written = read();
    store.subscribe(() => {
      const features = read();
      if (features === written) return;
      written = features;
      partnerStorage.set(KEY, JSON.stringify(features)).catch(() => {});
    });
  }
  const persistor = {
    isRestored: false,
    restored: restore().then(() => {
      persistor.isRestored = true;
    }),
  };
  return persistor;
}
