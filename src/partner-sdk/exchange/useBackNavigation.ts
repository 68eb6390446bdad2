import { useCallback } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { goBackOrHome } from '../services/navigation';

/** Returns the header's back arrow. While a submitted request is running there is none, and "back" does nothing. */
export function useBackNavigation(isLoading: boolean, onPress = goBackOrHome) {
  useBackPress(
    useCallback(() => {
      if (!isLoading) goBackOrHome();
    }, [isLoading]),
  );
  return isLoading ? undefined : ({ iconSource: 'chevron-left', onPress } as const);
}
