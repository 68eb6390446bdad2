/*
 * Bundles the events reducer and saga into one hub, under the state key `eventsCore`.
 */
import { type Hub, runAll } from '@/core/hub';

import { EventsCoreReducer } from './EventsCoreReducer';
import { eventsCoreSaga } from './eventsCoreSaga';

export const events: Hub = {
  reducers: { eventsCore: EventsCoreReducer },
  runSagas: runAll(() => [eventsCoreSaga]),
};
