/*
 * Registers the feature's saga with the hub; it adds no reducers.
 */
import { type Hub, runAll } from '@/core/hub';

import { nurOfferSaga } from './nurOfferSaga';

export const nurOffer: Hub = { reducers: {}, runSagas: runAll(() => [nurOfferSaga]) };
