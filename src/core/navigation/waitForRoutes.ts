import { CANCEL } from 'redux-saga';

import { navigationRef } from './navigationRef';

/** Resolves as soon as the condition holds for the navigation state. Cancelling the saga removes the listener. */
export function waitForRoutes(areAsWanted: () => boolean) {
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
