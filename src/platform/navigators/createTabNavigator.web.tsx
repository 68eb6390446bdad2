/*
 * Builds the browser's tab navigator on the library's router, drawing the screens and the tab bar
 * itself. A route gets its Scene once its tab has been shown; from then on the Scene stays mounted
 * and is merely hidden while another tab is in front.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scene } from './Scene';

type Options = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  object,
  Record<string, never>,
  unknown
> & { readonly tabBar: (props: object) => ReactElement };

function TabNavigator({ tabBar, ...options }: Options) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, options);
  const shownKey = state.routes[state.index]?.key;
  const [opened, setOpened] = useState<readonly (string | undefined)[]>([]);
  // Setting state while rendering makes React render again at once, and the `includes` test ends
  // that loop. Moving from tab a to tab b turns `opened` from [a] into [a, b].
  if (!opened.includes(shownKey)) setOpened([...opened, shownKey]);

  return render(
    <>
      {/* As on phones, a tab bar without absolute positioning stands below the screens. */}
      <View style={styles.screens}>
        {state.routes.map(({ key }) => {
          const descriptor = descriptors[key];
          return (
            descriptor &&
            (key === shownKey || opened.includes(key)) && (
              <Scene key={key} descriptor={descriptor} isShown={key === shownKey} />
            )
          );
        })}
      </View>
      {tabBar({ state, descriptors, navigation })}
    </>,
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });

export const createTabNavigator = createNavigatorFactory(TabNavigator);
