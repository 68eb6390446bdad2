/*
 * Collects the ids of departments found empty, whether loading went on to another department or
 * ended there, and starts over when the serving store changes.
 */
import type { Category } from '@/core/models/Category';

import {
  ACTION_HAS_LOADED_ALL_CATEGORIES,
  ACTION_NEXT_CATEGORY,
  ACTION_SERVING_STORE_CHANGED,
  type CategoryAction,
} from './actions';

export interface StoreHomeState {
  /** Departments without products in the serving store, which the home skips. */
  readonly emptyCategories: readonly Category['id'][];
}

declare module '@/core/state' {
  interface RootState {
    storehome: StoreHomeState;
  }
}

const initial: StoreHomeState = { emptyCategories: [] };

export function StoreHomeReducer(state = initial, action: CategoryAction): StoreHomeState {
  switch (action.type) {
    case ACTION_NEXT_CATEGORY:
    case ACTION_HAS_LOADED_ALL_CATEGORIES:
      // Builds a new array instead of pushing, because Redux subscribers notice changes by
      // reference.
      return { emptyCategories: [...state.emptyCategories, action.payload.emptyId] };
    case ACTION_SERVING_STORE_CHANGED:
      return initial;
    default:
      return state;
  }
}
