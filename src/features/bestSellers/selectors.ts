/*
 * Adds the optional best-seller slice to the state's type and tells whether it holds products; a
 * missing slice counts as none.
 */
import type { RootState } from '@/core/state';
import type { CategoryProduct } from '@/models/CategoryProduct';

declare module '@/core/state' {
  interface RootState {
    bestSellers?: { readonly bestSeller: readonly CategoryProduct[] };
  }
}

export const selectHasBestSellers = (state: RootState) => !!state.bestSellers?.bestSeller.length;
