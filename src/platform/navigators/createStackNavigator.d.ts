import type { createNativeStackNavigator } from '@react-navigation/native-stack';

/** Creates a stack with native transitions; a browser shows only the top screen. */
export const createStackNavigator: typeof createNativeStackNavigator;
