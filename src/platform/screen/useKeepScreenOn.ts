import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

const ignore = () => {};

/** Keeps the screen on while needed. A browser, or a phone in battery saver mode, may refuse. */
export function useKeepScreenOn(isNeeded: boolean) {
  const tag = useId();
  useEffect(() => {
    if (!isNeeded) return undefined;
    const lighting = activateKeepAwakeAsync(tag);
    lighting.catch(ignore);
    return () => void lighting.then(() => deactivateKeepAwake(tag)).catch(ignore);
  }, [isNeeded, tag]);
}
