/**
 * Keeps keyboards and screen readers in their place: when the focused element becomes busy, it gets the focus back
 * afterwards; when it disappears, what took its place gets it. Phones do so by themselves. Returns what ends it.
 */
export function keepFocus(): () => void;

/**
 * After a navigation, moves a lost focus to the top of the new screen, or to where the customer left a screen that shows
 * again.
 */
export function focusNewScreen(): void;

/** Moves the focus to the top of a list that scrolls back there. */
export function focusTop(): void;

/** Whether the latest press came from a browser's keyboard, whose focus must stay in sight. */
export function isUsingKeyboard(): boolean;
