/*
 * Combines two subscriptions, app state and network, into one boolean that updates the component
 * when either changes.
 */
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import { onNetworkChange } from '@/platform/network/network';

/** Whether the app is in the foreground and the phone online. */
export function useIsReachable() {
  const [appState, setAppState] = useState(AppState.currentState);
  // Starts as offline, so the hook returns false until the first network report, even on a
  // connected phone.
  const [isOnline, setIsOnline] = useState(false);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', setAppState);
    const stopListening = onNetworkChange(({ isConnected }) => setIsOnline(isConnected));
    return () => {
      subscription.remove();
      stopListening();
    };
  }, []);
  return isOnline && appState === ZOVAppStateEnum.ACTIVE;
}
