/*
 * Draws the tab bar from the navigator's state, with one button for each route and the bag menu
 * above them. Texts, icons and hints come from tabTexts. A press first emits tabPress, then calls
 * the help centre or the receipt reader, or else resets the navigator to the pressed tab.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Platform, StyleSheet, View } from 'react-native';

import { TabBarBagMenu } from '../../components/BagBottomMenu';
import { BottomMenu } from '../../home/BottomMenu';
import { useAuth } from '../../providers/AuthProvider';
import { useHelpCentre } from '../../providers/useHelpCentre';
import { useUser } from '../../providers/UserProvider';
import { navigate } from '../../services/navigation';
import { callTaxReceipt } from '../../services/taxReceipt';
import { tabHint, type TabName, tabs } from './tabTexts';

/** Tab bar of the standalone app. Hidden for visitors and on the help page. */
export function BottomTabBar({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const { isLogged } = useAuth();
  const { LoyMemberId = '' } = useUser().user;
  const callRightNow = useHelpCentre();
  const { routes, index } = state;
  const focused = routes[index]?.name as TabName;
  // Stays below the hooks: a return above them would change how many hooks run when the member
  // signs in or out.
  if (!isLogged || focused === 'HelpOrby') return null;

  const press = (name: TabName, key: string) => () => {
    // The event goes out for every press, also on the focused tab. Preventing its default stops
    // the change of tab, but not help or receipts.
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (name === 'HelpOrby') callRightNow();
    else if (name === 'TaxReceipt') callTaxReceipt('readTaxReceitp', LoyMemberId);
    else if (name !== focused && !defaultPrevented) {
      // Resets the history, so that going back doesn't return to the previous tab.
      const at = routes.findIndex((route) => route.key === key);
      // The spread keeps the routes as they are; index and history are replaced. Pressing the
      // third tab while the first is focused gives index 2 and a history that holds the third tab
      // alone.
      navigation.reset({ ...state, index: at, history: [{ type: 'route', key }] });
    }
  };
  return (
    <View>
      <TabBarBagMenu onPressIt={() => navigate('Bag', { origin: focused })} />
      <View role="tablist" style={styles.bar}>
        {routes.map(({ key, name }) => {
          // Each route name needs an entry in tabs, or this destructuring throws. Tabs registers
          // its screens from tabNames, which draws on the same object.
          const { text, icon } = tabs[name as TabName];
          return (
            <View key={key} style={styles.tab}>
              <BottomMenu
                text={text}
                iconSource={icon}
                active={name === focused}
                accessibilityHint={tabHint(name as TabName, name === focused, routes.length)}
                onPress={press(name as TabName, key)}
              />
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginBottom: Platform.OS === 'ios' ? 10 : 0 },
  tab: { flex: 1 },
});
