/*
 * Implements the screen reader functions with React Native's `AccessibilityInfo`.
 */
import { AccessibilityInfo } from 'react-native';

import type { ScreenReader } from './screenReader';

export const screenReader: ScreenReader = {
  isEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  listen(handler) {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', handler);
    return () => subscription.remove();
  },
  announce: (text) => AccessibilityInfo.announceForAccessibility(text),
  focus(view, then) {
    // Waits for an idle moment, but for a second at most.
    requestIdleCallback(
      () => {
        // Looked up only now, since the view may have mounted or gone during the wait. If it is
        // gone, `then` isn't called.
        const target = view();
        if (!target) return;
        AccessibilityInfo.sendAccessibilityEvent(target, 'focus');
        then();
      },
      { timeout: 1000 },
    );
  },
};
