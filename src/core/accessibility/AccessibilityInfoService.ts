import { getText, type KeyOrText } from '@/core/getText';
import { screenReader } from '@/platform/screenReader/screenReader';

export const AccessibilityInfoService = {
  /** Calls the handler when the screen reader is switched on or off; returns the unsubscribe function. */
  listen: (handler: (isEnabled: boolean) => void) => screenReader.listen(handler),
  announceForAccessibility: <const K extends string>(textKey: KeyOrText<K>) => screenReader.announce(getText(textKey)),
  getIsScreenReaderEnabled: () => screenReader.isEnabled(),
};
