/*
 * Registers the offers reducer under the state key offers, together with its saga.
 */
import { type Hub, runAll } from '@/core/hub';

import { loadOffersSaga } from './loadOffersSaga';
import { OfferReducer } from './OfferReducer';

export const offers: Hub = { reducers: { offers: OfferReducer }, runSagas: runAll(() => [loadOffersSaga]) };
