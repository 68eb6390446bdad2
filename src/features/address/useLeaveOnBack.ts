import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';

import { leaveAddressForm } from './myAddressesRoutes';

/** The phone's back button leads where the one on the screen does. */
export const useLeaveOnBack = () =>
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        leaveAddressForm();
        return true;
      });
      return () => subscription.remove();
    }, []),
  );
