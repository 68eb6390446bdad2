import { useEffect, useState } from 'react';

import { appStore, persistor } from '@/app/store/appStore';
import { fetchAppSettings, fetchAppTheme } from '@/core/appSettings/actions';

/** Whether the store holds again what the last run kept. */
export function useRestoredStore() {
  const [isRestored, setRestored] = useState(false);
  useEffect(() => {
    void persistor.restored.then(() => {
      appStore.dispatch(fetchAppSettings());
      appStore.dispatch(fetchAppTheme());
      setRestored(true);
    });
  }, []);
  return isRestored;
}
