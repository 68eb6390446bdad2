/*
 * Declares the tabs of the app and draws their bar with `ZOVFooterTab`. Most tabs hold a navigator
 * of their own, while orders, menu and the QR reader are single screens. The bar receives every
 * tab's route but shows buttons only for those listed in `footerTabs`, in the order in which the
 * tabs are declared here. Moving a button tab therefore also means changing its `index` there, or
 * the line above the buttons would stand over the wrong one. The loyalty tab comes first, and the
 * navigation test relies on that when it reads the first tab's stack.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { lazyScreen } from '@/components/screen/lazyScreen';
import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { GUIDED_PURCHASE_FIDELITY_STACK } from '@/core/navigation/guidedPurchaseFidelityStack';
import { NUR_OPEN_BANKING_STACK } from '@/core/navigation/nurOpenBankingStack';
import { TAB } from '@/core/navigation/rootRoutes';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { WALLET_STACK } from '@/core/navigation/walletStack';
import { ZOVMenuScreen } from '@/features/home/menu/screens';
import { StoreMyOrdersScreenConnected } from '@/features/orders/myOrders/screens';
import { QrCodeReaderScreenConnected } from '@/features/scan/qrReader/screens';
import { createTabNavigator } from '@/platform/navigators/createTabNavigator';

import { ZOVFooterTab } from './footer/ZOVFooterTab';
import { AdegaNavigator } from './navigators/AdegaNavigator';
import { CozivoOrdersNavigator } from './navigators/CozivoOrdersNavigator';
import { EcomNavigator } from './navigators/EcomNavigator';
import { FidelityNavigator } from './navigators/FidelityNavigator';
import { GuidedPurchaseFidelityNavigator } from './navigators/GuidedPurchaseFidelityNavigator';
import { NurOpenBankingNavigator } from './navigators/NurOpenBankingNavigator';
import { SameHourNavigator } from './navigators/SameHourNavigator';
import { titled } from './navigators/titled';
import { WalletNavigator } from './navigators/WalletNavigator';

const Tab = createTabNavigator();
/** Loaded lazily: its screens come with footer bars that the app's start doesn't need. */
const ScanAndGoNavigator = lazyScreen(async () => (await import('./navigators/ScanAndGoNavigator')).ScanAndGoNavigator);

/**
 * Passed as initial params, not as options. The same `layout.hasTabBar` param appears on screens
 * inside the tabs' stacks, where the store's home has it set to false.
 */
const withTabBar = { layout: { hasTabBar: true } };
/**
 * Joins two sets of params at their top level only: if both had the same key, the one from
 * `titled` would replace the other whole.
 */
const qrCodeReader = {
  ...withTabBar,
  ...titled('store:qrcodescreen:title', { hideBackButton: true }),
};
/**
 * Kept outside `TabBar`, so the navigator gets the same function at each render.
 */
const footer = (props: BottomTabBarProps) => <ZOVFooterTab {...props} />;
/**
 * Hides the tab navigator's own header for all its tabs.
 */
const screenOptions = { headerShown: false };

/** Tabs mount when first shown and stay mounted. */
export const TabBar = () => (
  <Tab.Navigator tabBar={footer} screenOptions={screenOptions}>
    <Tab.Screen name={FIDELITY_STACK.TAB_NAME} getComponent={() => FidelityNavigator} />
    <Tab.Screen name={NUR_OPEN_BANKING_STACK.TAB_NAME} getComponent={() => NurOpenBankingNavigator} />
    <Tab.Screen name={GUIDED_PURCHASE_FIDELITY_STACK.TAB_NAME} getComponent={() => GuidedPurchaseFidelityNavigator} />
    <Tab.Screen name={ECOM_STACK.TAB_NAME} getComponent={() => EcomNavigator} />
    <Tab.Screen name={TAB.TAB_MY_ORDERS} component={StoreMyOrdersScreenConnected} initialParams={withTabBar} />
    <Tab.Screen name={TAB.TAB_MENU} component={ZOVMenuScreen} />
    <Tab.Screen name={TAB.TAB_QR} component={QrCodeReaderScreenConnected} initialParams={qrCodeReader} />
    <Tab.Screen name={ADEGA_STACK.TAB_NAME} getComponent={() => AdegaNavigator} />
    <Tab.Screen name={SAME_HOUR_STACK.TAB_NAME} getComponent={() => SameHourNavigator} />
    <Tab.Screen name={COZIVO_ORDERS_STACK.TAB_NAME} getComponent={() => CozivoOrdersNavigator} />
    <Tab.Screen name={SCAN_AND_GO_STACK.TAB_NAME} getComponent={() => ScanAndGoNavigator} />
    <Tab.Screen name={WALLET_STACK.TAB_NAME} getComponent={() => WalletNavigator} />
  </Tab.Navigator>
);
