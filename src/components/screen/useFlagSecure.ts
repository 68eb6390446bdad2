import { useLayoutEffect } from 'react';
import { Platform } from 'react-native';

import { allowScreenRecording, forbidScreenRecording } from '@/core/flagSecure/flagSecureSaga';
import { useAppDispatch } from '@/core/state';

let protectedScreens = 0;

/**
 * Blocks screenshots and recordings on Android while the screen is mounted, even below other screens. They are allowed
 * again when the last such screen unmounts, so that going back from one to another doesn't uncover it.
 */
export function useFlagSecure(isOn: boolean) {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    if (!isOn || Platform.OS !== 'android') return undefined;
    protectedScreens++;
    dispatch(forbidScreenRecording());
    return () => {
      protectedScreens--;
      if (protectedScreens === 0) dispatch(allowScreenRecording());
    };
  }, [dispatch, isOn]);
}
