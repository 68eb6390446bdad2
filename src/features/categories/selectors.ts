/*
 * Reads the departments from a slice that may be absent.
 */
import type { RootState } from '@/core/state';
import type { Category } from '@/models/Category';

declare module '@/core/state' {
  interface RootState {
    categories?: { readonly categories: readonly Category[] };
  }
}

/**
 * One shared array, so a missing slice gives the same reference each time and no needless renders.
 */
const none: readonly Category[] = [];

/** The departments of the store that runs. */
export const selectCategories = (state: RootState) => state.categories?.categories ?? none;
