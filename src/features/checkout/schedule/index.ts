/*
 * Registers the schedule's reducer, under the state key `schedule`, and its saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { DeliveryScheduleReducer } from './DeliveryScheduleReducer';
import { scheduleSaga } from './scheduleSaga';

export const schedule: Hub = {
  reducers: { schedule: DeliveryScheduleReducer },
  runSagas: runAll(() => [scheduleSaga]),
};
