/*
 * Registers the tabs that tabNames returns as screens and hands their state to BottomTabBar.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { createTabNavigator } from '@/platform/navigators/createTabNavigator';

import { useOrbySelector } from '../../store/hooks';
import { pages } from '../areas';
import { BottomTabBar } from './BottomTabBar';
import { tabNames } from './tabTexts';

const { Navigator, Screen } = createTabNavigator();

const options = { headerShown: false };
/**
 * Rendered as an element, so that the hooks of BottomTabBar belong to a component of their own.
 */
const bar = (props: BottomTabBarProps) => <BottomTabBar {...props} />;
/**
 * Stands in for a page on the receipt tab, whose press calls the receipt reader instead of
 * changing tabs.
 */
const Nothing = () => null;

/** Tabs of the standalone app. */
export function Tabs() {
  // A missing flag counts as off, which leaves four tabs.
  const hasReceipts = useOrbySelector((state) => state.configFeatureReducer.configFeature.taxReceipt);
  return (
    <Navigator backBehavior="history" screenOptions={options} tabBar={bar}>
      {tabNames(!!hasReceipts).map((name) => (
        <Screen key={name} name={name} component={name === 'TaxReceipt' ? Nothing : pages[name]} />
      ))}
    </Navigator>
  );
}
