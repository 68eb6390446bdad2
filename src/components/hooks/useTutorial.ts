import { useCallback } from 'react';

import { StorageService } from '@/core/storage/StorageService';

const running = new Map<string, Promise<void>>();

async function showOnce(key: string, show: () => void) {
  if (await StorageService.getObject(key)) return;
  await StorageService.setObject(key, true);
  show();
}

/** Shows a tutorial the first time it runs on a device, and never again. */
export function useTutorial(key: string, show: () => void) {
  return useCallback(() => {
    // A second run waits for the first, so that both together show it once.
    let run = running.get(key);
    if (!run) {
      run = showOnce(key, show).finally(() => running.delete(key));
      running.set(key, run);
    }
    return run;
  }, [key, show]);
}
