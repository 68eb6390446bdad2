/**
 * After a change of screen, puts whoever uses the keyboard or a screen reader at its beginning, when what had the focus
 * is gone. Phones do so by themselves.
 */
export function focusNewScreen(): void;
