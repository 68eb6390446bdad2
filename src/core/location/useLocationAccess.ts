import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { useAppDispatch } from '@/core/state';

import { locationAuthorized, locationUnauthorized } from './actions';
import {
  requestLocationPermission,
  checkLocationAccess,
  type LocationAccess,
  onLocationAnswer,
} from './locationAccess';

/**
 * Returns the location access for a screen that needs the position; undefined until it is known. An undecided
 * permission is requested once per mount. Pass `mayAsk` as false in components that mount repeatedly, and let their
 * screen ask. `onGranted` is called once.
 */
export function useLocationAccess(onGranted: () => void, mayAsk = true) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [access, setAccess] = useState<LocationAccess>();
  const wasGranted = useRef(false);
  const wasAsked = useRef(false);

  const handleAccess = useEffectEvent((found: LocationAccess) => {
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
      if (isShown) handleAccess(found);
      return found;
    };
    const checkOrRequestPermission = async () => {
      if ((await check()) !== 'undecided' || !isShown || !mayAsk || wasAsked.current) return;
      wasAsked.current = true;
      await requestLocationPermission();
    };
    void checkOrRequestPermission();
    const stopListening = onLocationAnswer(() => void check());
    // The customer may return from the system's settings.
    const subscription = AppState.addEventListener('change', () => void check());
    return () => {
      isShown = false;
      stopListening();
      subscription.remove();
    };
  }, [isFocused, mayAsk]);
  return access;
}
