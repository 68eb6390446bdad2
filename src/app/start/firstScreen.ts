import { delay } from '@/utils/delay';

/** From the first render to its paint. */
const FRAME_MS = 50;
/** For the first screen's images and fonts. */
const SETTLE_MS = 250;
/** Time limit: deferred work, such as crash reporting, must also run when no screen ever appears. */
const LIMIT_MS = 5000;

let notify = () => {};

/** Resolves when the first screen is visible. */
export const firstFrame = Promise.race([
  delay(LIMIT_MS),
  new Promise<void>((resolve) => {
    notify = resolve;
  }),
]);

/** Resolves when the first screen has loaded completely; work that it doesn't need is deferred until then. */
export const firstScreen = firstFrame.then(() => delay(SETTLE_MS));

export const reportFirstScreen = () => setTimeout(notify, FRAME_MS);
