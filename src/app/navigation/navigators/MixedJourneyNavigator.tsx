/*
 * Builds the tab navigator for scanning, coffee menu and cart, with ZOVScanAndGoFooterTab drawn as
 * the tab bar from the React Navigation props it is handed. ScanAndGoNavigator mounts it as its
 * SCAN_AND_GO_COFFEE route. The three route names come from the same SCAN_AND_GO_STACK as the
 * outer stack's, so a navigate call from inside a tab is handled by these tabs first.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import {
  FooterRoom,
  type ScanTabOptions,
  ZOVScanAndGoFooterTab,
} from '@/features/scan/scanCart/bars/ZOVScanAndGoFooterTab';
import { ScanAndGoCartScreen } from '@/features/scan/scanCart/screens';
import { ScanAndGoMenuCoffeeScreen } from '@/features/scan/scanMenuCoffee/screens';
import { ScanProductScreen } from '@/features/scan/scanProduct/screens';
import { createTabNavigator } from '@/platform/navigators/createTabNavigator';

import { asFirstScreen } from './scanAndGoBars';
import { withFooter } from './withFooter';

const { SCREEN } = SCAN_AND_GO_STACK;
const Tab = createTabNavigator();
/**
 * Bottom tabs call tabBar as a plain function, so it returns an element and the footer can use
 * hooks of its own.
 */
const footer = (props: BottomTabBarProps) => <ZOVScanAndGoFooterTab {...props} />;
const screenOptions = { headerShown: false };

/**
 * Wrapped once at module level: withFooter returns a new component type on each call, and a new
 * type during render would remount the screen.
 */
const ScanScreen = withFooter(ScanProductScreen, FooterRoom);
const CoffeeScreen = withFooter(ScanAndGoMenuCoffeeScreen, FooterRoom);
const CartScreen = withFooter(ScanAndGoCartScreen, FooterRoom);

const scan: ScanTabOptions = { name: 'scan-and-go:menu:footer:scan', icon: 'scan-bar-code' };
const coffee: ScanTabOptions = { name: 'scan-and-go:menu:footer:menu-coffee', icon: 'coffee' };
const cart: ScanTabOptions = { name: 'common:cart' };

/** Tabs of a store where customers can both scan goods and order coffee. */
export const MixedJourneyNavigator = () => (
  <Tab.Navigator tabBar={footer} screenOptions={screenOptions}>
    <Tab.Screen
      name={SCREEN.SCAN_PRODUCT}
      component={ScanScreen}
      initialParams={asFirstScreen('scan:product:header:title')}
      options={scan}
    />
    <Tab.Screen
      name={SCREEN.MENU_COFFEE}
      component={CoffeeScreen}
      initialParams={asFirstScreen('scan:cardapio:header:title', { hideShadow: true })}
      options={coffee}
    />
    <Tab.Screen name={SCREEN.CART} component={CartScreen} initialParams={asFirstScreen('common:cart')} options={cart} />
  </Tab.Navigator>
);
