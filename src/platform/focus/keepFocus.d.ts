import type { HostInstance } from 'react-native';

/**
 * Keeps the focus of keyboards and screen readers in place: a focused element that was busy gets it back afterwards,
 * and when a focused element disappears, its replacement gets it. Phones do this themselves. Returns the unsubscribe
 * function.
 */
export function keepFocus(): () => void;

/**
 * After a navigation, moves a lost focus to the top of the new screen, or to the last position on a screen that is
 * shown again.
 */
export function focusNewScreen(): void;

/** Moves the focus to the top of the screen, for lists that scroll back there. */
export function focusTop(): void;

/** Moves the focus of keyboards and screen readers to a text, such as the title of the next step. */
export function focusText(view: HostInstance | null): void;

/** Whether the last input in the browser was a key press: then the focused element must stay visible. */
export function isUsingKeyboard(): boolean;
