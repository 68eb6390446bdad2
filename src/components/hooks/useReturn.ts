import { useIsFocused } from '@react-navigation/native';

import { useChange } from './useChange';

/** Calls back each time the customer returns to the screen. */
export const useReturn = (onReturn: () => void) =>
  useChange(useIsFocused(), (isFocused) => {
    if (isFocused) onReturn();
  });
