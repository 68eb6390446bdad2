import { useEffect, useState } from 'react';

import { appStore, persistor } from '@/app/store/appStore';
import { fetchAppSettings, fetchAppTheme } from '@/core/appSettings/actions';

let isComplete = false;
let restoring: Promise<void> | undefined;

/** Starts restoring the persisted store, once. Called early to shorten the first render's wait. */
export const restoreStore = () =>
  (restoring ??= persistor.restored.then(() => {
    appStore.dispatch(fetchAppSettings());
    appStore.dispatch(fetchAppTheme());
    isComplete = true;
  }));

/** Whether the persisted store is restored. */
export function useRestoredStore() {
  const [isRestored, setRestored] = useState(isComplete);
  useEffect(() => void restoreStore().then(() => setRestored(true)), []);
  return isRestored;
}
