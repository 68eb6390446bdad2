import { useEffect, useState } from 'react';

import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { replaceToTutorial } from '@/core/navigation/guidedPurchaseFidelityStack';
import { StorageService } from '@/core/storage/StorageService';

const KEY = ZOVStorageEnum.GP_FIDELITY_TUTORIAL;

/** Opens the tour on the first visit. True once the customer has seen it, or left it. */
export function useTutorialSeen(isFocused: boolean) {
  const [isSeen, setSeen] = useState(false);
  useEffect(() => {
    if (!isFocused || isSeen) return;
    let isShown = true;
    const check = async () => {
      // Who can't be remembered must still get to the offers.
      const wasSeen = await StorageService.getObject(KEY).catch(() => true);
      if (!isShown) return;
      if (wasSeen) {
        setSeen(true);
        return;
      }
      await StorageService.setObject(KEY, true).catch(() => {});
      if (isShown) replaceToTutorial();
    };
    void check();
    return () => {
      isShown = false;
    };
  }, [isFocused, isSeen]);
  return isSeen;
}
