import type { RootState } from '@/core/state';

declare module '@/core/state' {
  interface RootState {
    myOrders?: { readonly lastOrder?: object | null; readonly redoPurchaseOrderId?: string | number | null };
  }
}

export const selectLastOrder = (state: RootState) => state.myOrders?.lastOrder;

/** The order that waits for the shop to open. */
export const selectOrderToRepeat = (state: RootState) => state.myOrders?.redoPurchaseOrderId;
