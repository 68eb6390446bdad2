import type { Position, PositionOptions } from './currentPosition';
import { PositionError } from './PositionError';

export const currentPosition = (options: PositionOptions) =>
  new Promise<Position>((resolve, reject) => {
    const geolocation = globalThis.navigator?.geolocation as Geolocation | undefined;
    if (!geolocation) {
      reject(new PositionError(PositionError.UNAVAILABLE));
      return;
    }
    // The browser's own time limit only starts after the permission dialog.
    const timer = setTimeout(() => reject(new PositionError(PositionError.TIMED_OUT)), options.timeout);
    geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => {
        clearTimeout(timer);
        resolve({ coords: { latitude, longitude } });
      },
      ({ code }) => {
        clearTimeout(timer);
        reject(new PositionError(code));
      },
      options,
    );
  });
