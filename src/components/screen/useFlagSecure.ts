import { useLayoutEffect } from 'react';
import { Platform } from 'react-native';

import { allowScreenRecording, forbidScreenRecording } from '@/core/flagSecure/flagSecureSaga';
import { useAppDispatch } from '@/core/state';

let protectedScreens = 0;

/**
 * Keeps the app out of screenshots and recordings while the screen exists, also under others. Only the last such screen
 * to go allows them again: going back from one to another must not uncover that.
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
