/*
 * Reads the sponsored products and their loading flag from the state.
 */
import type { RootState } from '@/core/state';

export const selectSponsoredProducts = (state: RootState) => state.sponsoredProducts;
