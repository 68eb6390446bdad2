import { type Hub, runAll } from '@/core/hub';

import { ExpressCashierReducer } from './ExpressCashierReducer';
import { expressCashierSaga } from './expressCashierSaga';

export const expressCashier: Hub = {
  reducers: { expressCashier: ExpressCashierReducer },
  persisted: ['expressCashier'],
  // What is being loaded isn't after a restart, and hours are old by then.
  persistedFields: { expressCashier: ['schedule', 'selectedStore', 'cashier', 'isAttended', 'isAntecipated'] },
  runSagas: runAll(() => [expressCashierSaga]),
};
