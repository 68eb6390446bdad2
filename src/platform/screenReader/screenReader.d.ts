import type { HostInstance } from 'react-native';

/** The phone's screen reader. A browser doesn't tell whether one is on, so there it counts as off. */
export interface ScreenReader {
  isEnabled(): Promise<boolean>;
  /** Calls the handler when it is switched on or off; returns the unsubscribe function. */
  listen(handler: (isEnabled: boolean) => void): () => void;
  announce(text: string): void;
  /** Moves the reader to a view that is on the screen, once running work allows it. */
  focus(view: () => HostInstance | null | undefined, then: () => void): void;
}
export declare const screenReader: ScreenReader;
