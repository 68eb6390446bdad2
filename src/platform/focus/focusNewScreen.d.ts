/**
 * After a navigation, moves the focus to the top of the new screen when the focused element is gone, for keyboards and
 * screen readers. Phones do so by themselves.
 */
export function focusNewScreen(): void;
