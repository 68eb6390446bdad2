import type { createNativeStackNavigator } from '@react-navigation/native-stack';

/** A stack of screens with the phone's own transitions; a browser shows the top one. */
export const createStackNavigator: typeof createNativeStackNavigator;
