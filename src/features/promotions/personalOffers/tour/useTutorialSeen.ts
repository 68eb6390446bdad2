import { useEffect, useEffectEvent, useState } from 'react';

import { StorageService } from '@/core/storage/StorageService';

/**
 * Opens the tour on the first visit. Returns true once the customer has seen it, or if `key` is undefined, which means
 * no tour.
 */
export function useTutorialSeen(isFocused: boolean, key: string | undefined, openTutorial: () => void) {
  const [isSeen, setSeen] = useState(false);
  const open = useEffectEvent(openTutorial);
  useEffect(() => {
    if (!isFocused || isSeen) return;
    let isShown = true;
    const check = async () => {
      // If the storage fails, skip the tour rather than block the offers.
      const wasSeen = !key || (await StorageService.getObject(key).catch(() => true));
      if (!isShown) return;
      if (wasSeen) {
        setSeen(true);
        return;
      }
      await StorageService.setObject(key, true).catch(() => {});
      if (isShown) open();
    };
    void check();
    return () => {
      isShown = false;
    };
  }, [isFocused, isSeen, key]);
  return isSeen;
}
