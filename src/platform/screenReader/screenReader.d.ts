import type { HostInstance } from 'react-native';

/** The phone's screen reader. Browsers don't reveal whether one is active, so there it counts as inactive. */
export interface ScreenReader {
  isEnabled(): Promise<boolean>;
  /** Calls the handler when the screen reader is switched on or off. Returns the unsubscribe function. */
  listen(handler: (isEnabled: boolean) => void): () => void;
  announce(text: string): void;
  /** Moves the screen reader to a mounted view after pending interactions, then calls `then`. */
  focus(view: () => HostInstance | null | undefined, then: () => void): void;
}
export declare const screenReader: ScreenReader;
