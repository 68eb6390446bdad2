import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType } from 'react';

import type { lazyScreen } from '@/components/screen/lazyScreen';
import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

// oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own params
type Params = any;

/**
 * `component` comes from the `screens.ts` of its feature. `getComponent` is for other navigators, and for the few screens
 * that load with the app.
 */
type StackScreen = (
  | { readonly component: ReturnType<typeof lazyScreen<Params>> }
  | { readonly getComponent: () => ComponentType<Params> }
) & {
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

/**
 * Creates a native stack without headers: each screen draws its own. `screens` has a screen for each route, or null for
 * fixed names without one; `shared` has those that the stack opens by route names of other stacks.
 */
export function withBaseNavigator<Key extends string>(
  names: Readonly<Record<Key, string>>,
  initial: NoInfer<Key>,
  screens: Readonly<Record<NoInfer<Key>, StackScreen | null>>,
  shared: Readonly<Record<string, StackScreen>> = {},
) {
  const Stack = createStackNavigator();
  const all = [
    ...Object.entries<StackScreen | null>(screens).map(([key, screen]) => [names[key as Key], screen] as const),
    ...Object.entries(shared),
  ].flatMap(([name, screen]) => (screen ? [{ name: name as string, ...screen }] : []));
  const renderScreens = (stackParams?: object) =>
    all.map(({ takesStackParams, ...screen }) => (
      <Stack.Screen
        key={screen.name}
        {...screen}
        {...(takesStackParams && { initialParams: { ...screen.initialParams, ...stackParams } })}
      />
    ));
  const list = renderScreens();
  const isUsed = all.some(({ takesStackParams }) => takesStackParams);

  return function BaseNavigator({ route, screenListeners }: Props) {
    return (
      <Stack.Navigator initialRouteName={names[initial]} {...{ screenOptions, screenListeners }}>
        {isUsed ? renderScreens(route?.params) : list}
      </Stack.Navigator>
    );
  };
}

const screenOptions = { headerShown: false };
