/*
 * Tells whether offers are loaded: false while the slice is missing or its list is empty.
 */
import type { RootState } from '@/core/state';
import type { CategoryProduct } from '@/models/CategoryProduct';

declare module '@/core/state' {
  interface RootState {
    offers?: { readonly offer: readonly CategoryProduct[] };
  }
}

export const selectHasOffers = (state: RootState) => !!state.offers?.offer.length;
