/*
 * Reads the offers slice, whole or as whether it holds any offer.
 */
import type { RootState } from '@/core/state';

export const selectHasOffers = (state: RootState) => state.offers.offer.length > 0;
export const selectOffers = (state: RootState) => state.offers;
