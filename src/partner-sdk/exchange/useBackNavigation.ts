import { useCallback } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { goBackOrHome, resetTo } from '../services/navigation';

interface Progress {
  readonly isLoading: boolean;
  /** Nobody knows what the button did. */
  readonly isUnknown: boolean | undefined;
}

/**
 * For a page whose button must not be pressed twice: nobody leaves it while that works, and later only for the
 * exchanges while nobody knows what it did. Gives the arrow at the top, if there is a way back.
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
