import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

interface KeyboardRoomProps extends ViewProps {
  /** What lies above its parent in the window, in points. */
  readonly parentTop?: number;
}

/**
 * A view that ends above the keyboard, where the system doesn't resize the window itself, and scrolls the focused field
 * into view.
 */
export function KeyboardRoom(props: KeyboardRoomProps): ReactElement;
