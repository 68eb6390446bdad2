import type { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

/** Screens side by side, each made when it is first shown and kept from then on. */
export const createTabNavigator: typeof createBottomTabNavigator;
