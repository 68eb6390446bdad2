import { getText } from '@/core/getText';
import { screenReader } from '@/platform/screenReader/screenReader';

export const AccessibilityInfoService = {
  /** Tells of every switch of the screen reader; returns the unsubscribe function. */
  listen: (handler: (isEnabled: boolean) => void) => screenReader.listen(handler),
  announceForAccessibility: (textKey: string) => screenReader.announce(getText(textKey)),
  getIsScreenReaderEnabled: () => screenReader.isEnabled(),
};
