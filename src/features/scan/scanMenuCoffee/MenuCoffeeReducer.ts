/*
 * Holds the coffee menu of the current store and whether it is being loaded. A request raises the
 * flag, a success stores the menu, and the finishing action lowers the flag in either outcome.
 * Asking for store information starts over from the initial state.
 */
import { GET_STORE_INFO, type getStoreInfo } from '@/features/scan/scanStore/actions';

import {
  type CoffeeMenuByCategory,
  FINISHED_FETCH_MENU_COFFEE,
  GET_MENU_COFFEE,
  GET_MENU_COFFEE_SUCCESS,
  type MenuCoffeeAction,
} from './actions';

export interface MenuCoffeeState {
  /** An empty list until the menu is loaded. */
  readonly productsCoffee: CoffeeMenuByCategory | readonly [];
  readonly isLoading: boolean;
}

/**
 * Adds this slice to the shared `RootState`, so selectors can read it with its type.
 */
declare module '@/core/state' {
  interface RootState {
    scanMenuCoffee: MenuCoffeeState;
  }
}

const initial: MenuCoffeeState = { productsCoffee: [], isLoading: false };

export function MenuCoffeeReducer(
  state = initial,
  action: MenuCoffeeAction | ReturnType<typeof getStoreInfo>,
): MenuCoffeeState {
  switch (action.type) {
    // Removes the previous store's menu.
    case GET_STORE_INFO:
      // This also lowers `isLoading`.
      return initial;
    case GET_MENU_COFFEE:
      return { ...state, isLoading: true };
    case GET_MENU_COFFEE_SUCCESS:
      // The flag stays up here; the finishing action that follows lowers it.
      return { ...state, productsCoffee: action.payload };
    case FINISHED_FETCH_MENU_COFFEE:
      // Leaves the products alone, so after a failed reload the earlier menu is still in the
      // state.
      return { ...state, isLoading: false };
    default:
      return state;
  }
}
