import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { type ScanTabOptions, ZOVScanAndGoFooterTab } from '@/features/scan/scanCart/bars/ZOVScanAndGoFooterTab';
import { createTabNavigator } from '@/platform/navigators/createTabNavigator';

import { screenOf } from '../screenOf';
import { asStart } from './scanAndGoBars';

const { SCREEN } = SCAN_AND_GO_STACK;
const Tab = createTabNavigator();
const footer = (props: BottomTabBarProps) => <ZOVScanAndGoFooterTab {...props} />;
const screenOptions = { headerShown: false };

const scan: ScanTabOptions = { name: 'scan-and-go:menu:footer:scan', icon: 'scan-bar-code' };
const coffee: ScanTabOptions = { name: 'scan-and-go:menu:footer:menu-coffee', icon: 'coffee' };
const cart: ScanTabOptions = { name: 'common:cart' };

/** A store where one scans and orders coffee: both side by side, with the cart. */
export const MixedJourneyNavigator = () => (
  <Tab.Navigator tabBar={footer} screenOptions={screenOptions}>
    <Tab.Screen
      name={SCREEN.SCAN_PRODUCT}
      component={screenOf('ScanProductScreen')}
      initialParams={asStart('scan:product:header:title')}
      options={scan}
    />
    <Tab.Screen
      name={SCREEN.MENU_COFFEE}
      component={screenOf('ScanAndGoMenuCoffeeScreen')}
      initialParams={asStart('scan:cardapio:header:title', { hideShadow: true })}
      options={coffee}
    />
    <Tab.Screen
      name={SCREEN.CART}
      component={screenOf('ScanAndGoCartScreen')}
      initialParams={asStart('common:cart')}
      options={cart}
    />
  </Tab.Navigator>
);
