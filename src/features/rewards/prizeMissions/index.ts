/*
 * Registers the reducer under the key that the selectors read; starts no sagas.
 */
import type { Hub } from '@/core/hub';

import { PrizeMissionsReducer } from './PrizeMissionsReducer';

export const prizeMissions: Hub = { reducers: { prizeMissions: PrizeMissionsReducer }, runSagas: () => {} };
