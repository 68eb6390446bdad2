/** Listens for Escape as long as no window lies over the page. Returns the unsubscribe function. */
export function onEscape(press: () => void): () => void;

/** Moves the focus to the first thing in `to` that can be pressed, if it is in `from`, which is about to go. */
export function moveFocus(from: object | null, to: object | null): void;
