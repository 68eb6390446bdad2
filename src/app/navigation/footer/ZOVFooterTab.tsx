/*
 * Draws the tab bar and handles presses on its buttons. The outer component follows visibility and
 * settings in the store, and the inner one draws the buttons from the navigator's state. A press
 * first dispatches what the tab needs, then emits the navigator's event, and only then changes the
 * tab. The order fetched while the bar is visible comes back through the store as the dot on the
 * orders button.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FooterTabAnalytics } from '@/analytics/events/MenuAnalytics';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { TAB } from '@/core/navigation/rootRoutes';
import { setCurrentEcom } from '@/core/shop/actions';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tryToNavigateToEcom } from '@/features/checkout/deliveryOptions/actions';
import { fetchLastOrder, fetchMyOrders } from '@/features/orders/myOrders/actions';
import { selectLastOrder } from '@/features/orders/myOrders/selectors';
import { Glide } from '@/platform/glide/Glide';
import { createStyles } from '@/theme/createStyles';

import { footerTabs, NUMBER_OF_TABS } from './footerTabs';
import { TopSpotlightFooterTab } from './TopSpotlightFooterTab';
import { ZOVTabButton } from './ZOVTabButton';

type ZOVFooterTabProps = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/**
 * Rendering is skipped unless `navigation` or the selected index changes, so nothing here may
 * depend on a part of `state` that varies within a tab, such as nested routes. Store selectors
 * still cause a render of their own.
 */
function Buttons({ state, navigation }: ZOVFooterTabProps) {
  const dispatch = useAppDispatch();
  const hasLastOrder = !!useAppSelector(selectLastOrder);
  const focused = state.routes[state.index];
  // A tab without a button doesn't move the highlight.
  const [focusedTabIndex, setFocusedTabIndex] = useState(0);
  // `??` matters because the first tab's index is 0, which `||` would discard. With the menu
  // selected (4), opening the wallet finds no entry and the index stays 4.
  const newIndex = (focused && footerTabs[focused.name]?.index) ?? focusedTabIndex;
  // Setting state while rendering is allowed here because the condition turns false on the
  // repeated render.
  if (newIndex !== focusedTabIndex) setFocusedTabIndex(newIndex);

  const press = ({ key, name }: { key: string; name: string }) => {
    // Runs even if the tab is already selected, so pressing it again reloads the orders.
    if (name === TAB.TAB_MY_ORDERS) {
      dispatch(setCurrentEcom(ZOVEcomTypeEnum.STORE));
      dispatch(fetchMyOrders(null, false, 0));
    }
    // Also runs on each press: two presses dispatch two attempts, although the second doesn't
    // change the tab.
    if (name === ECOM_STACK.TAB_NAME) dispatch(tryToNavigateToEcom());
    // Listeners on the pressed tab can prevent the change of tab, but not the dispatches above,
    // which have already run.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    FooterTabAnalytics.handlePress(name === ECOM_STACK.TAB_NAME ? 'footer-tab:ecom' : name);
    if (key !== focused?.key && !defaultPrevented) {
      // The target makes this tab navigator handle the action, whichever nested navigator is
      // focused.
      navigation.dispatch({ ...CommonActions.navigate(name), target: state.key });
    }
  };

  // A long press is announced and counted, but doesn't change the tab.
  const pressLong = ({ key, name }: { key: string; name: string }) => {
    navigation.emit({ type: 'tabLongPress', target: key });
    FooterTabAnalytics.handlePress(name);
  };

  return (
    <>
      <TopSpotlightFooterTab focusedTabIndex={newIndex} numberOfTabs={NUMBER_OF_TABS} />
      <View role="navigation" style={styles.row}>
        {state.routes.map((route) => {
          const tab = footerTabs[route.name];
          if (!tab) return null;
          // Compares with the route that is really open. On a tab without a button no button is
          // selected, while the line above stays where it was.
          const isFocused = route.key === focused?.key;
          return (
            <ZOVTabButton
              key={route.key}
              onPress={() => press(route)}
              onLongPress={() => pressLong(route)}
              label={tab.label}
              iconName={tab.icon}
              accessibilityLabel={tab.accessibilityLabel}
              accessibilityState={{ selected: isFocused }}
              style={isFocused && styles.focused}
              hasNotification={route.name === TAB.TAB_MY_ORDERS && hasLastOrder}
              testID={`home:${tab.label}`}
            />
          );
        })}
      </View>
    </>
  );
}

/** The tab bar's state changes with each screen inside a tab, but its buttons only with the selected tab. */
const ButtonsOfTab = memo(
  Buttons,
  (before, after) => before.navigation === after.navigation && before.state.index === after.state.index,
);

/** The tab bar. Lies over the screen, and slides away on screens without one. */
export function ZOVFooterTab(props: ZOVFooterTabProps) {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const isVisible = useAppSelector(({ app }) => app.isTabBarVisible);
  // Counts as off while the settings haven't been loaded.
  const isOrderTracked = useAppSelector(({ appSettings }) => !!appSettings.settings?.features?.trackOrder?.isActive);

  // Fetches again each time the bar reappears, and once tracking becomes active while it is
  // visible.
  useEffect(() => {
    if (isVisible && isOrderTracked) dispatch(fetchLastOrder());
  }, [dispatch, isVisible, isOrderTracked]);

  return (
    <Glide
      y={isVisible ? 0 : 150}
      opacity={isVisible ? 1 : 0}
      aria-hidden={!isVisible}
      pointerEvents={isVisible ? 'auto' : 'none'}
      style={[styles.footer, { paddingBottom: bottom }]}
    >
      <ButtonsOfTab {...props} />
    </Glide>
  );
}

/**
 * Row, line and top border add up to 65 + 2.8 + 1 = 68.8, plus the bottom inset. The slide of 150
 * therefore clears the bar for insets up to 81.2; a taller row needs a longer slide.
 */
const styles = createStyles({
  footer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: '$secondaryBackgroundColor',
    borderTopWidth: 1,
    borderTopColor: '$aluminumV2Colors',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  row: { flexDirection: 'row', height: 65 },
  focused: { color: '$primaryColorV2Colors' },
});
