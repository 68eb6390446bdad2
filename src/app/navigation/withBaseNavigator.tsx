import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType } from 'react';

import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

// oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
type Screen = ComponentType<any>;

/** `getComponent` defers loading a screen's module until the route is first shown. */
export type StackScreen = ({ readonly component: Screen } | { readonly getComponent: () => Screen }) & {
  readonly name: string;
  readonly options?: NativeStackNavigationOptions;
  /** Default params; those given on opening override them. */
  readonly initialParams?: object;
  /** Whether the params that the stack was opened with are also this screen's default params. */
  readonly takesStackParams?: boolean;
};

interface Props {
  readonly route?: { readonly params?: object };
  /** Listeners for the navigation events of all screens. */
  readonly screenListeners?: ComponentProps<ReturnType<typeof createStackNavigator>['Navigator']>['screenListeners'];
}

/** Creates a native stack without headers: each screen draws its own. */
export function withBaseNavigator(
  initialRouteName: string,
  screens: readonly StackScreen[],
  options?: NativeStackNavigationOptions,
) {
  const Stack = createStackNavigator();
  const screenOptions = { headerShown: false, ...options };
  const renderScreens = (stackParams?: object) =>
    screens.map(({ takesStackParams, ...screen }) => (
      <Stack.Screen
        key={screen.name}
        {...screen}
        {...(takesStackParams && { initialParams: { ...screen.initialParams, ...stackParams } })}
      />
    ));
  const list = renderScreens();
  const isUsed = screens.some(({ takesStackParams }) => takesStackParams);

  return function BaseNavigator({ route, screenListeners }: Props) {
    return (
      <Stack.Navigator {...{ initialRouteName, screenOptions, screenListeners }}>
        {isUsed ? renderScreens(route?.params) : list}
      </Stack.Navigator>
    );
  };
}
