import { call, type SagaGenerator } from 'typed-redux-saga';

import { delay } from '@/utils/delay';

const MAX_LOOKUPS = 3;
const PAUSE_MS = 1000;

/** Whether a lookup found the change; undefined when the lookup failed. */
export type LookupResult = boolean | undefined;

/**
 * Checks whether the back-end made a change whose response was lost. It may still be working on it, so a "no" is only
 * believed after several lookups.
 */
export function* pollUntilFound(look: () => SagaGenerator<LookupResult>): SagaGenerator<LookupResult> {
  let found = yield* look();
  for (let looks = 1; !found && looks < MAX_LOOKUPS; looks++) {
    yield* call(delay, PAUSE_MS);
    found = yield* look();
  }
  return found;
}
