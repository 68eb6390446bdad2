import type { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

/** Creates a tab navigator whose screens mount when first shown and stay mounted. */
export const createTabNavigator: typeof createBottomTabNavigator;
