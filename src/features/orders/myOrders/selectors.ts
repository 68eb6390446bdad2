/*
 * Reads the orders' part of the state, whole or by field, without copying.
 */
import type { RootState } from '@/core/state';

export const selectMyOrders = (state: RootState) => state.myOrders;
export const selectLastOrder = (state: RootState) => state.myOrders.lastOrder;
export const selectTrackedOrder = (state: RootState) => state.myOrders.trackedOrder;
