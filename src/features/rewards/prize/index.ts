/*
 * Bundles the reducer and the saga into one hub for registration.
 */
import { type Hub, runAll } from '@/core/hub';

import { PrizeReducer } from './PrizeReducer';
import { prizeSaga } from './prizeSaga';

export const prize: Hub = { reducers: { prize: PrizeReducer }, runSagas: runAll(() => [prizeSaga]) };
