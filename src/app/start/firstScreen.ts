/** Until what was drawn can be seen. */
const FRAME_MS = 50;
/** Its pictures and fonts come first too. */
const SETTLED_MS = 300;
/** What waits for the first screen may be just what helps an app that shows none. */
const LIMIT_MS = 5000;

let tellOfFrame = () => {};
let settle = () => {};

/** Settles when the first screen can be seen. */
export const firstFrame = new Promise<void>((resolve) => {
  tellOfFrame = resolve;
  setTimeout(resolve, LIMIT_MS);
});

/** Settles when the first screen is complete: what it can do without leaves it the phone until then. */
export const firstScreen = new Promise<void>((resolve) => {
  settle = resolve;
  setTimeout(resolve, LIMIT_MS);
});

export function tellOfFirstScreen() {
  setTimeout(tellOfFrame, FRAME_MS);
  setTimeout(settle, SETTLED_MS);
}
