import { useCallback } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { goBackOrHome, resetTo } from '../services/navigation';

interface Progress {
  readonly isLoading: boolean;
  /** The request may have been carried out. */
  readonly isUnknown: boolean | undefined;
}

/**
 * Blocks "back" while the request of a submit button is running, and leads to the exchanges if its outcome is unknown.
 * Returns the header's back arrow; undefined while there is no way back.
 */
export function useBackNavigation({ isLoading, isUnknown }: Progress, onPress = goBackOrHome) {
  useBackPress(
    useCallback(() => {
      if (isLoading) return;
      if (isUnknown) resetTo('MyExchanges');
      else goBackOrHome();
    }, [isLoading, isUnknown]),
  );
  return isLoading || isUnknown ? undefined : ({ iconSource: 'chevron-left', onPress } as const);
}
