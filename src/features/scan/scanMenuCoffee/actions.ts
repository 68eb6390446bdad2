export const GET_MENU_COFFEE = 'SCAN_COFFEE.GET_MENU_COFFEE';

/** Loads what the coffee counter of the identified store sells. */
export const getMenuCoffee = () => ({ type: GET_MENU_COFFEE }) as const;
