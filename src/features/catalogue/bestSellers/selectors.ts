/*
 * Reads the best sellers' slice, and whether it holds any products.
 */
import type { RootState } from '@/core/state';

export const selectHasBestSellers = (state: RootState) => state.bestSellers.bestSeller.length > 0;
export const selectBestSellers = (state: RootState) => state.bestSellers;
