import type { ViewProps } from 'react-native';

/**
 * Props of a list that belongs to a text box. In a browser a press on it would first take the focus out of the box, and
 * so the list away from under the press.
 */
export const suggestionListProps: ViewProps;

/**
 * Calls `onLeave` when the focus has left the text box and its list, given the box's blur event: with the keyboard one
 * walks from the box into the list.
 */
export function handleOutsideBlur(blurEvent: unknown, onLeave: () => void): void;
