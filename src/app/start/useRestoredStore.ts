import { useEffect, useState } from 'react';

import { appStore, persistor } from '@/app/store/appStore';
import { fetchAppSettings, fetchAppTheme } from '@/core/appSettings/actions';

let isComplete = false;
let restoring: Promise<void> | undefined;

/** Takes up what the last run kept, once. The earlier it is asked, the less the first drawing waits. */
export const restoreStore = () =>
  (restoring ??= persistor.restored.then(() => {
    appStore.dispatch(fetchAppSettings());
    appStore.dispatch(fetchAppTheme());
    isComplete = true;
  }));

/** Whether the store holds again what the last run kept. */
export function useRestoredStore() {
  const [isRestored, setRestored] = useState(isComplete);
  useEffect(() => void restoreStore().then(() => setRestored(true)), []);
  return isRestored;
}
