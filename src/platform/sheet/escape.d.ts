/** Listens for Escape while no modal window is open. Returns the unsubscribe function. */
export function onEscape(press: () => void): () => void;

/** If the focus is inside `from`, which is about to be hidden, moves it to the first pressable element in `to`. */
export function moveFocus(from: object | null, to: object | null): void;
