import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

/** The device's back button does nothing while the page sends what must not be sent twice. */
export const useBlockBackButton = (isSending: boolean) =>
  useFocusEffect(
    useCallback(() => {
      if (!isSending) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
      return () => subscription.remove();
    }, [isSending]),
  );
