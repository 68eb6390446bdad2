import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

/** Disables Android's back button while a request is running that must not be sent twice. */
export const useBlockBackButton = (isSending: boolean) =>
  useFocusEffect(
    useCallback(() => {
      if (!isSending) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
      return () => subscription.remove();
    }, [isSending]),
  );
