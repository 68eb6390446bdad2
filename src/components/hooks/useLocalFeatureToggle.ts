import { useCallback, useEffect, useRef, useState } from 'react';

import settings from '#settings';
import { StorageService } from '@/core/storage/StorageService';

/** Returns the value and the toggle function of a persisted developer switch. */
export function useLocalFeatureToggle(key: string) {
  const [isOn, setOn] = useState(false);
  const isStoredStale = useRef(false);

  useEffect(() => {
    if (!settings.LOCAL_FEATURE_TOGGLE_ENABLED) return;
    // The stored value must not overwrite a toggle made while it was being read.
    isStoredStale.current = false;
    const show = (stored: string | null) => {
      if (!isStoredStale.current) setOn(Boolean(stored));
    };
    StorageService.getString(key).then(show, () => show(null));
    return () => {
      isStoredStale.current = true;
    };
  }, [key]);

  const flip = useCallback(() => {
    isStoredStale.current = true;
    setOn(!isOn);
    StorageService.setString(key, !isOn).catch(() => {});
  }, [key, isOn]);

  return [isOn, flip] as const;
}
