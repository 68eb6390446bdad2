/*
 * Registers the shop's reducer under `ecomCore`, with no sagas to run.
 */
import { type Hub, runAll } from '@/core/hub';

import { EcomCoreReducer } from './EcomCoreReducer';

export const ecomCore: Hub = { reducers: { ecomCore: EcomCoreReducer }, runSagas: runAll(() => []) };
