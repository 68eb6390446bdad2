import { call, type SagaGenerator } from 'typed-redux-saga';

import { delay } from '@/utils/delay';

const LOOKS = 3;
const PAUSE_MS = 1000;

/** Whether a lookup found the change; undefined when the lookup failed. */
export type Found = boolean | undefined;

/**
 * Checks whether the back-end made a change whose response was lost. It may still be working on it, so a "no" is only
 * believed after several lookups.
 */
export function* pollUntilFound(look: () => SagaGenerator<Found>): SagaGenerator<Found> {
  let found = yield* look();
  for (let looks = 1; !found && looks < LOOKS; looks++) {
    yield* call(delay, PAUSE_MS);
    found = yield* look();
  }
  return found;
}
