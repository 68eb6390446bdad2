import { delay } from '@/utils/delay';

/** Until what was drawn can be seen. */
const FRAME_MS = 50;
/** Its pictures and fonts come first too. */
const SETTLE_MS = 250;
/** What waits for the first screen may be just what helps an app that shows none. */
const LIMIT_MS = 5000;

let tell = () => {};

/** Settles when the first screen can be seen. */
export const firstFrame = Promise.race([
  delay(LIMIT_MS),
  new Promise<void>((resolve) => {
    tell = resolve;
  }),
]);

/** Settles when the first screen is complete: what it can do without leaves it the phone until then. */
export const firstScreen = firstFrame.then(() => delay(SETTLE_MS));

export const tellOfFirstScreen = () => setTimeout(tell, FRAME_MS);
