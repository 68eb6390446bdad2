import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useTabBarVisible } from '@/components/hooks/useTabBarVisible';
import { ComingSoon } from '@/components/notices/ComingSoon';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';

import { footerTabs } from '../navigation/footer/footerTabs';
import { placeNames } from './placeNames';

interface NotAvailableScreenProps {
  readonly navigation: NavigationProp<ParamListBase>;
  readonly route: RouteProp<ParamListBase>;
}

/** "Ecommerce RU - ecommerce:modo-entrega" is "Modo entrega" to a customer. */
function plainRouteName(name: string) {
  const own = name.split(' - ').slice(1).join(' - ') || name;
  const plain = own.includes(':') ? (own.split(':').findLast(Boolean) ?? own).replaceAll('-', ' ') : own;
  return plain.charAt(0).toUpperCase() + plain.slice(1);
}

/**
 * The first screen of a tab stands for the tab: it shows the footer and bears the tab's name. So does the first one of a
 * stack that another one holds.
 */
function findPlace({ navigation, route }: NotAvailableScreenProps) {
  const { type, index } = navigation.getState();
  const around = (type === 'tab' ? navigation : navigation.getParent())?.getState();
  const isFirst = type === 'tab' || index === 0;
  const isTab = isFirst && around?.type === 'tab';
  const holder = (isFirst && around?.routes[around.index]?.name) || '';
  const tab = isTab ? footerTabs[holder] : undefined;
  return { isTab, name: tab?.label ?? placeNames[route.name] ?? placeNames[holder] ?? plainRouteName(route.name) };
}

/** Placeholder for screens that aren't built yet. */
export function NotAvailableScreen(props: NotAvailableScreenProps) {
  const [{ isTab, name }] = useState(() => findPlace(props));
  useTabBarVisible(isTab);

  return (
    <ComingSoon name={name}>
      {isTab ? (
        <ZOVButton
          secondary
          text="screen-not-available:home"
          onPress={() => jumpToFidelity()}
          containerStyle={styles.button}
        />
      ) : (
        props.navigation.canGoBack() && (
          <ZOVButton secondary text="common:goback" onPress={goBack} containerStyle={styles.button} />
        )
      )}
    </ComingSoon>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 24, minWidth: 180 } });
