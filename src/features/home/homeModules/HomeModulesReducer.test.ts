/*
 * Plays short lists of actions through HomeModulesReducer and compares the waiting alerts and the
 * one on display with what each row expects. No store or screen is involved.
 */
import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';

import { closeAndForceNextModal, type HomeModulesAction, setModalIdToClose, validateHasNextModal } from './actions';
import { HomeModulesReducer } from './HomeModulesReducer';

const {
  SIGN_UP_REGISTRATION_COMPLETE: registered,
  FIDELITY_HOME_WARNING: warning,
  INAPP_REVIEW: review,
} = ZOVModalIdEnum;

// A row holds its title, the actions in order, the queue left at the end and the id shown, "" for
// none. In the second row the queue grows to warning, review, warning; closing warning removes
// both copies and shows review.
test.each<[string, HomeModulesAction[], string[], string]>([
  [
    'a second alert waits in the queue',
    [setModalIdToOpen(registered), setModalIdToOpen(warning)],
    [registered, warning],
    registered,
  ],
  [
    'closing an alert removes its duplicates and shows the next one',
    [setModalIdToOpen(warning), setModalIdToOpen(review), setModalIdToOpen(warning), setModalIdToClose(warning)],
    [review],
    review,
  ],
  [
    'closing without the next alert',
    [setModalIdToOpen(warning), setModalIdToOpen(review), setModalIdToClose(warning, false)],
    [review],
    '',
  ],
  [
    'the next visit shows the waiting alert',
    [setModalIdToOpen(warning), setModalIdToOpen(review), setModalIdToClose(warning, false), validateHasNextModal()],
    [review],
    review,
  ],
  [
    'a forced alert shows before the queue',
    [setModalIdToOpen(warning), setModalIdToOpen(review), closeAndForceNextModal(warning, registered)],
    [registered, review],
    registered,
  ],
  ['an empty queue', [setModalIdToOpen(warning), setModalIdToClose(warning), validateHasNextModal()], [], ''],
])('%s', (_, actions, queue, shown) => {
  // The explicit undefined makes the reducer begin with its default state; without it, reduce
  // would take the first action as the state.
  const state = actions.reduce(HomeModulesReducer, undefined);
  expect([state?.modals, state?.currentModalId]).toEqual([queue, shown]);
});
