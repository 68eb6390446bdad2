import type { ActionsOf } from '@/core/ActionsOf';
import type { MenuCoffeeProduct } from '@/core/models/MenuCoffeeProduct';

export const GET_MENU_COFFEE = 'SCAN_COFFEE.GET_MENU_COFFEE';
export const GET_MENU_COFFEE_SUCCESS = 'SCAN_COFFEE.GET_MENU_COFFEE_SUCCESS';
export const FINISHED_FETCH_MENU_COFFEE = 'SCAN_COFFEE.FINISHED_FETCH_MENU_COFFEE';
export const UPDATE_MENU_COFFEE = 'SCAN_COFFEE.UPDATE_MENU_COFFEE';

/** Products of the coffee counter by category. */
export type CoffeeMenuByCategory = Readonly<Record<string, readonly MenuCoffeeProduct[]>>;

/** Loads the coffee menu of the identified store. */
export const getMenuCoffee = () => ({ type: GET_MENU_COFFEE }) as const;
export const getMenuCoffeeSuccess = (menu: CoffeeMenuByCategory) =>
  ({ type: GET_MENU_COFFEE_SUCCESS, payload: menu }) as const;
/** Dispatched after a success and after a failure. */
export const finishedFetchMenuCoffee = () => ({ type: FINISHED_FETCH_MENU_COFFEE }) as const;
export const updateMenuCoffee = (payload: unknown) => ({ type: UPDATE_MENU_COFFEE, payload }) as const;

export type MenuCoffeeAction = ActionsOf<typeof import('./actions')>;
