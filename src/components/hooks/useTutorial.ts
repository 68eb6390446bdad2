import { useCallback } from 'react';

import { StorageService } from '@/core/storage/StorageService';

const running = new Map<string, Promise<void>>();

async function showOnce(key: string, show: () => void) {
  if (await StorageService.getObject(key)) return;
  await StorageService.setObject(key, true);
  show();
}

/** Returns a function that shows a tutorial once per device. */
export function useTutorial(key: string, show: () => void) {
  return useCallback(() => {
    // Simultaneous calls share one run, so that the tutorial shows only once.
    let run = running.get(key);
    if (!run) {
      run = showOnce(key, show).finally(() => running.delete(key));
      running.set(key, run);
    }
    return run;
  }, [key, show]);
}
