import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

// oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
type Screen = ComponentType<any>;

/** `getComponent` defers loading a screen's module until the route is first shown. */
export type StackScreen = ({ readonly component: Screen } | { readonly getComponent: () => Screen }) & {
  readonly name: string;
  readonly options?: NativeStackNavigationOptions;
  /** Default params; those given on opening override them. */
  readonly initialParams?: object;
};

/** A stack with the phone's own transitions and no header: each screen draws its own. */
export function withBaseNavigator(
  initialRouteName: string,
  screens: readonly StackScreen[],
  options?: NativeStackNavigationOptions,
) {
  const Stack = createStackNavigator();
  const screenOptions = { headerShown: false, ...options };
  const list = screens.map((screen) => <Stack.Screen key={screen.name} {...screen} />);

  return function BaseNavigator() {
    return (
      <Stack.Navigator initialRouteName={initialRouteName} screenOptions={screenOptions}>
        {list}
      </Stack.Navigator>
    );
  };
}
