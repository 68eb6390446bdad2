import type { ViewProps } from 'react-native';

/**
 * Props for the suggestion list of a text field. In a browser, a press on the list would first blur the field, which
 * hides the list before the press ends.
 */
export const suggestionListProps: ViewProps;

/**
 * Calls `onLeave` when the focus has left both the text field and its list; the keyboard moves it from the field into
 * the list. Takes the field's blur event.
 */
export function handleOutsideBlur(blurEvent: unknown, onLeave: () => void): void;
