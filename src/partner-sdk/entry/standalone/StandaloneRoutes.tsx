/*
 * Shows the splash screen for a fixed time, then mounts the stack navigator with the standalone
 * routes. Meanwhile it preloads the home and reads from storage whether this is the first start,
 * which decides the first page. The components come from the shared pages, with a few replaced in
 * own.
 */
import { type ComponentType, useEffect, useState } from 'react';

import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

import { pageEdge } from '../../design-system/footRoom';
import { type RouteName, routesOf } from '../../navigation/routeNames';
import { useAuth } from '../../providers/AuthProvider';
import { firstAccessKey, partnerStorage } from '../../services/partnerStorage';
import { pages } from '../areas';
import { SplashScreen } from './SplashScreen';
import { Tabs } from './Tabs';

const { Navigator, Screen } = createStackNavigator();

const SPLASH_MS = 2000;
const options = { headerShown: false, gestureEnabled: false, contentStyle: pageEdge };

/** Shows visitors the home instead of a page for members. */
function membersOnly(name: RouteName): ComponentType {
  // Called once per page at module level: a wrapper created during rendering would be a new
  // component type each time and lose the page's state. Sign-in is read on render, so the page
  // changes in place.
  const [Page, Home] = [pages[name], pages.HomePage];
  return () => (useAuth().isLogged ? <Page /> : <Home />);
}

/**
 * Entries below the spread replace the shared pages of the same name.
 */
const own: Readonly<Record<RouteName, ComponentType<any>>> = {
  ...pages,
  Home: Tabs,
  Extract: membersOnly('Extract'),
  P2PPresentation: membersOnly('P2PPresentation'),
};

/** Pages of the standalone app. Starts with the splash screen, and with the onboarding at the first start. */
export function StandaloneRoutes() {
  const [first, setFirst] = useState<RouteName>('Home');
  const [isStarting, setStarting] = useState(true);

  useEffect(() => {
    // Meanwhile the splash screen is shown.
    pages.HomePage.preload().catch(() => {});
    // The navigator takes initialRouteName when it mounts, so the flag is read while the splash
    // screen holds it back. If reading fails, the first page stays Home.
    partnerStorage.get(firstAccessKey).then(
      (seen) => setFirst(seen === null ? 'OnboardingApp' : 'Home'),
      () => {},
    );
    const timer = setTimeout(() => setStarting(false), SPLASH_MS);
    return () => clearTimeout(timer);
  }, []);

  if (isStarting) return <SplashScreen />;
  return (
    <Navigator initialRouteName={first} screenOptions={options}>
      {routesOf('standalone').map((name) => (
        <Screen key={name} name={name} component={own[name]} />
      ))}
    </Navigator>
  );
}
