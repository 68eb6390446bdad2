import { type Hub, runAll } from '@/core/hub';

import { ExpressCashierReducer } from './ExpressCashierReducer';
import { expressCashierSaga } from './expressCashierSaga';

export const expressCashier: Hub = {
  reducers: { expressCashier: ExpressCashierReducer },
  persisted: ['expressCashier'],
  // Loading flags must not survive a restart, and free hours are outdated by then.
  persistedFields: { expressCashier: ['schedule', 'selectedStore', 'cashier', 'isAttended', 'isAntecipated'] },
  runSagas: runAll(() => [expressCashierSaga]),
};
