/*
 * Adds the sign-out saga to the hub, without a reducer.
 */
import { type Hub, runAll } from '@/core/hub';

import { signOutSaga } from './signOutSaga';

export const user: Hub = { reducers: {}, runSagas: runAll(signOutSaga) };
