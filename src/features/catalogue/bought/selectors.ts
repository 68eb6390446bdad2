/*
 * Selects the whole slice, so its readers follow the flags as well as the products.
 */
import type { RootState } from '@/core/state';

export const selectBought = (state: RootState) => state.bought;
