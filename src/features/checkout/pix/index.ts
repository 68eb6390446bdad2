/*
 * Adds the Pix reducer, under the state key `pix`, and its saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { PixReducer } from './PixReducer';
import { pixSaga } from './pixSaga';

export const pix: Hub = { reducers: { pix: PixReducer }, runSagas: runAll(() => [pixSaga]) };
