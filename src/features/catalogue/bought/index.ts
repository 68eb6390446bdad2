/*
 * Joins the reducer and the saga of the bought products into one hub.
 */
import { type Hub, runAll } from '@/core/hub';

import { BoughtReducer } from './BoughtReducer';
import { boughtSaga } from './boughtSaga';

export const bought: Hub = { reducers: { bought: BoughtReducer }, runSagas: runAll(() => [boughtSaga]) };
