import { useSyncExternalStore } from 'react';

import { coveredHeight } from './keyboard.web';

function subscribe(listener: () => void) {
  window.visualViewport?.addEventListener('resize', listener);
  return () => window.visualViewport?.removeEventListener('resize', listener);
}

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, coveredHeight);
