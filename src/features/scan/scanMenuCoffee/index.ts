/*
 * Registers the coffee menu's reducer and saga with the app's store.
 */
import { type Hub, runAll } from '@/core/hub';

import { MenuCoffeeReducer } from './MenuCoffeeReducer';
import { menuCoffeeSaga } from './menuCoffeeSaga';

export const scanMenuCoffee: Hub = {
  reducers: { scanMenuCoffee: MenuCoffeeReducer },
  runSagas: runAll(() => [menuCoffeeSaga]),
};
