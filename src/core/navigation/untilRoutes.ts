import { CANCEL } from 'redux-saga';

import { navigationRef } from './navigationRef';

/** Resolves once the routes are as wanted, which they may be already. A saga that is cancelled stops listening. */
export function untilRoutes(areAsWanted: () => boolean) {
  let stop = () => {};
  const arrival = new Promise<void>((resolve) => {
    const look = () => {
      if (!navigationRef.isReady() || !areAsWanted()) return;
      stop();
      resolve();
    };
    stop = navigationRef.addListener('state', look);
    look();
  });
  return Object.assign(arrival, { [CANCEL]: () => stop() });
}
