import { call, type SagaGenerator } from 'typed-redux-saga';

import { delay } from '@/utils/delay';

const LOOKS = 3;
const PAUSE_MS = 1000;

/** What a look can tell: whether the change was made; nothing when that could not be seen. */
export type Found = boolean | undefined;

/**
 * After a lost answer: whether the back-end made the change all the same. It may still be at it, so a "no" is only
 * believed when it lasts.
 */
export function* pollUntilFound(look: () => SagaGenerator<Found>): SagaGenerator<Found> {
  let found = yield* look();
  for (let looks = 1; !found && looks < LOOKS; looks++) {
    yield* call(delay, PAUSE_MS);
    found = yield* look();
  }
  return found;
}
