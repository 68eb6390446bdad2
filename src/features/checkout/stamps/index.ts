/*
 * Registers the reducer of the campaign as `stamps`, with its saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { StampsReducer } from './StampsReducer';
import { stampsSaga } from './stampsSaga';

export const stamps: Hub = { reducers: { stamps: StampsReducer }, runSagas: runAll(() => [stampsSaga]) };
