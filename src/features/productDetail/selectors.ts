import type { RootState } from '@/core/state';

declare module '@/core/state' {
  interface RootState {
    productDetail?: { readonly error: boolean };
  }
}

/** The last product that was looked up was not found. */
export const selectHasProductError = (state: RootState) => !!state.productDetail?.error;
