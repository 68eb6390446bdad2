import { setModalIdToOpen } from '@/core/app/homeAlertActions';
import { ZOVModalIdEnum } from '@/core/enums/ZOVModalIdEnum';

import { closeAndForceNextModal, type HomeModulesAction, setModalIdToClose, validateHasNextModal } from './actions';
import { HomeModulesReducer } from './HomeModulesReducer';

const {
  SIGN_UP_REGISTRATION_COMPLETE: registered,
  FIDELITY_HOME_WARNING: warning,
  INAPP_REVIEW: review,
} = ZOVModalIdEnum;

test.each<[string, HomeModulesAction[], string[], string]>([
  [
    'one waits behind the other',
    [setModalIdToOpen(registered), setModalIdToOpen(warning)],
    [registered, warning],
    registered,
  ],
  [
    'closing one shows the next, and all its copies leave',
    [setModalIdToOpen(warning), setModalIdToOpen(review), setModalIdToOpen(warning), setModalIdToClose(warning)],
    [review],
    review,
  ],
  [
    'the next one may have to wait for the next visit',
    [setModalIdToOpen(warning), setModalIdToOpen(review), setModalIdToClose(warning, false)],
    [review],
    '',
  ],
  [
    'which shows it',
    [setModalIdToOpen(warning), setModalIdToOpen(review), setModalIdToClose(warning, false), validateHasNextModal()],
    [review],
    review,
  ],
  [
    'one comes before those that wait',
    [setModalIdToOpen(warning), setModalIdToOpen(review), closeAndForceNextModal(warning, registered)],
    [registered, review],
    registered,
  ],
  ['nothing is left to show', [setModalIdToOpen(warning), setModalIdToClose(warning), validateHasNextModal()], [], ''],
])('%s', (_, actions, queue, shown) => {
  const state = actions.reduce(HomeModulesReducer, undefined);
  expect([state?.modals, state?.currentModalId]).toEqual([queue, shown]);
});
