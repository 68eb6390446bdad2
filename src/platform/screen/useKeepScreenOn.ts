import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

const ignore = () => {};

/** Keeps the phone's screen from going dark. A browser or a phone that saves its battery may refuse. */
export function useKeepScreenOn(isNeeded: boolean) {
  const tag = useId();
  useEffect(() => {
    if (!isNeeded) return undefined;
    const lighting = activateKeepAwakeAsync(tag);
    lighting.catch(ignore);
    return () => void lighting.then(() => deactivateKeepAwake(tag)).catch(ignore);
  }, [isNeeded, tag]);
}
