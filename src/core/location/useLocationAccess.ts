import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { useAppDispatch } from '@/core/state';

import { locationAuthorized, locationUnauthorized } from './actions';
import { askForLocation, checkLocationAccess, type LocationAccess } from './locationAccess';

/**
 * For a screen that needs the position: whether the app may know it, and nothing until that is known. Who was never
 * asked is asked when the screen is shown. `onGranted` is called once in the screen's life.
 */
export function useLocationAccess(onGranted: () => void) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [access, setAccess] = useState<LocationAccess>();
  const wasGranted = useRef(false);

  const learn = useEffectEvent((found: LocationAccess) => {
    dispatch(found === 'granted' ? locationAuthorized() : locationUnauthorized());
    if (found === 'granted' && !wasGranted.current) {
      wasGranted.current = true;
      onGranted();
    }
    setAccess(found);
  });

  useEffect(() => {
    if (!isFocused) return;
    let isShown = true;
    const check = async () => {
      const found = await checkLocationAccess();
      if (isShown) learn(found);
      return found;
    };
    const checkOrAsk = async () => {
      if ((await check()) !== 'undecided' || !isShown) return;
      await askForLocation();
      if (isShown) await check();
    };
    void checkOrAsk();
    // The customer may come back from the settings.
    const subscription = AppState.addEventListener('change', () => void check());
    return () => {
      isShown = false;
      subscription.remove();
    };
  }, [isFocused]);
  return access;
}
