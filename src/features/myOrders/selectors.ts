import type { RootState } from '@/core/state';

declare module '@/core/state' {
  interface RootState {
    myOrders?: { readonly lastOrder?: object | null };
  }
}

export const selectLastOrder = (state: RootState) => state.myOrders?.lastOrder;
