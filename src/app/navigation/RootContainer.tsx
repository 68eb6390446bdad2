/*
 * Holds the root stack and reacts to each change of its navigation state. The container reports
 * its first route once ready, and that name goes into `lastRoute`. Later changes are compared with
 * it, and a new name triggers the screen report, the focus or first-screen report, the page title
 * and the prefetch. The platform's back button uses the same `navigationRef`, both to go back and
 * to count the steps.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebViewScreen } from '@/components/screen/screens';
import { goBack } from '@/core/navigation/navigate';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROOT_STACKS } from '@/core/navigation/rootRoutes';
import { PrizeRegulationWebViewScreen } from '@/features/rewards/prize/screens';
import { subscribeToBackButton, updateBackSteps } from '@/platform/backButton/backButton';
import { countBackSteps } from '@/platform/backButton/countBackSteps';
import { focusNewScreen, keepFocus } from '@/platform/focus/keepFocus';
import { updatePageTitle } from '@/platform/screen/pageTitle';

import { LoadingScreenConnected } from '../screens/LoadingScreenConnected';
import { AppUnderMaintenanceScreen } from '../screens/screens';
import { reportFirstScreen } from '../start/firstScreen';
import { fetchNextScreens } from './fetchNextScreens';
import { LoginNavigator } from './navigators/LoginNavigator';
import { reportScreenChange } from './reportScreenChange';
import { TabBar } from './TabBar';
import { withBaseNavigator } from './withBaseNavigator';

const RootStack = withBaseNavigator(ROOT_STACKS, 'LOADING', {
  // Also covers the app while a deep link opens, so it must appear and disappear without an animation.
  LOADING: { getComponent: () => LoadingScreenConnected, options: { animation: 'none' } },
  LOGIN: { getComponent: () => LoginNavigator },
  TABBAR: { getComponent: () => TabBar },
  WEBVIEW: { component: WebViewScreen },
  PRIZE_REGULATION: { component: PrizeRegulationWebViewScreen },
  MAINTENANCE: { component: AppUnderMaintenanceScreen },
});

const nothing = () => {};

/**
 * Before the container is ready there is no state to read, so the count gets `undefined`.
 */
const countSteps = () => countBackSteps(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/**
 * The result tells the caller whether the app went back; false also covers a container that isn't
 * ready yet.
 */
function goBackIfPossible() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  goBack();
  return true;
}

export function RootContainer() {
  const lastRoute = useRef('');
  // What the subscription returns becomes the effect's cleanup. Both callbacks live outside the
  // component, so the empty dependency list can't leave them outdated.
  useEffect(() => subscribeToBackButton(goBackIfPossible, countSteps), []);
  useEffect(keepFocus, []);

  // Run on its own by `onReady`, so the first route is remembered without being reported as a
  // change.
  const trackRoute = () => {
    lastRoute.current = navigationRef.getCurrentRoute()?.name ?? '';
  };
  const reportRoute = () => {
    // Must be read before `trackRoute` overwrites it.
    const previous = lastRoute.current;
    trackRoute();
    // State also changes when only params change or a route of the same name is pushed; neither
    // counts as a new screen.
    if (lastRoute.current !== previous) {
      reportScreenChange(previous, lastRoute.current);
      if (previous === ROOT_STACKS.LOADING) reportFirstScreen();
      else focusNewScreen();
      updatePageTitle();
      fetchNextScreens(lastRoute.current);
    }
    // Stays outside the condition because the stack can grow or shrink while the current route's
    // name remains the same.
    updateBackSteps();
  };

  return (
    <View role="main" style={styles.app}>
      <NavigationContainer
        ref={navigationRef}
        onReady={trackRoute}
        onStateChange={reportRoute}
        // Ignores routes whose navigator isn't mounted.
        onUnhandledAction={nothing}
        navigationInChildEnabled
        documentTitle={{ enabled: false }}
      >
        <RootStack />
      </NavigationContainer>
    </View>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
