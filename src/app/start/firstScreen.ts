/** Its pictures and fonts come first too. */
const SETTLED_MS = 300;
/** What waits for the first screen may be just what helps an app that shows none. */
const LIMIT_MS = 5000;

let settle = () => {};

/** Settles when the first screen has been drawn: what it can do without leaves it the phone until then. */
export const firstScreen = new Promise<void>((resolve) => {
  settle = resolve;
  setTimeout(resolve, LIMIT_MS);
});

export const tellOfFirstScreen = () => setTimeout(settle, SETTLED_MS);
