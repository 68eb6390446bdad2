import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  StackActions,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { useEffect } from 'react';

import { Scene } from './Scene';

type Options = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
>;

/** Only a stack inside a tab receives `tabPress` events. */
interface TabEvents {
  addListener: (type: 'tabPress', listener: (event: { readonly defaultPrevented: boolean }) => void) => () => void;
}

// The library's own web view renders headers that the app never shows, and measures each screen on mount.
function StackNavigator(options: Options) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(StackRouter, options);

  // Pressing the active tab returns to its first screen.
  useEffect(() => {
    const { addListener } = navigation as unknown as Partial<TabEvents>;
    return addListener?.('tabPress', (event) => {
      const wasFocused = navigation.isFocused();
      requestAnimationFrame(() => {
        const { index, key } = navigation.getState();
        if (wasFocused && index > 0 && !event.defaultPrevented) {
          navigation.dispatch({ ...StackActions.popToTop(), target: key });
        }
      });
    });
  }, [navigation]);

  return render(
    <>
      {state.routes.map(({ key }, index) => {
        const descriptor = descriptors[key];
        return descriptor && <Scene key={key} descriptor={descriptor} isShown={index === state.index} />;
      })}
    </>,
  );
}

export const createStackNavigator = createNavigatorFactory(StackNavigator);
