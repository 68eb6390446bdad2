import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

interface KeyboardRoomProps extends ViewProps {
  /** Distance between the top of the window and the parent, in points. */
  readonly parentTop?: number;
}

/**
 * A view that ends above the keyboard if the system doesn't resize the window, and scrolls the focused field into view.
 */
export function KeyboardRoom(props: KeyboardRoomProps): ReactElement;
