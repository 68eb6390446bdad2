import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export interface StackScreen {
  readonly name: string;
  // oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
  readonly component: ComponentType<any>;
  readonly options?: NativeStackNavigationOptions;
  /** What the route's params start with; those given on opening are joined over them. */
  readonly initialParams?: object;
}

/** A stack with the phone's own transitions and no header: each screen draws its own. */
export function withBaseNavigator(
  initialRouteName: string,
  screens: readonly StackScreen[],
  options?: NativeStackNavigationOptions,
) {
  const Stack = createNativeStackNavigator();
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
