import { delay } from '@/utils/delay';

/** Time from the first render to its paint. */
const FRAME_MS = 50;
/** Time for the first screen's images and fonts to load. */
const SETTLE_MS = 250;
/** Time limit, since deferred work such as crash reporting must also run if no screen ever appears. */
const LIMIT_MS = 5000;

let notify = () => {};

/** Resolves when the first screen is visible. */
export const firstFrame = Promise.race([
  delay(LIMIT_MS),
  new Promise<void>((resolve) => {
    notify = resolve;
  }),
]);

/** Resolves when the first screen has loaded completely. Work that it doesn't need waits for this. */
export const firstScreen = firstFrame.then(() => delay(SETTLE_MS));

export const reportFirstScreen = () => setTimeout(notify, FRAME_MS);
