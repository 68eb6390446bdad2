import type { RootState } from '@/core/state';

declare module '@/core/state' {
  interface RootState {
    cart?: { readonly deleted: readonly { readonly id: unknown }[] };
  }
}

/** Whether the customer has taken the product out of the cart. */
export const selectIsDeleted = (state: RootState, id: number) =>
  !!state.cart?.deleted.some((product) => product.id === id);
