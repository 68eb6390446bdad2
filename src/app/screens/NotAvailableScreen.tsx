import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useTabBarVisible } from '@/components/hooks/useTabBarVisible';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { sheet } from '@/theme/sheet';

import { footerTabs } from '../navigation/footer/footerTabs';
import { placeNames } from './placeNames';

interface NotAvailableScreenProps {
  readonly navigation: NavigationProp<ParamListBase>;
  readonly route: RouteProp<ParamListBase>;
}

/** "Ecommerce RU - ecommerce:modo-entrega" is "Modo entrega" to a customer. */
export function plainRouteName(name: string) {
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
    <View style={styles.page}>
      <View style={styles.disc}>
        <ZOVIcon name="clock-time" size={40} style={styles.icon} />
      </View>
      <ZOVText v4 semiBold center accessibilityRole="header" textKey={name} style={styles.title} />
      <ZOVText v4 center textKey="screen-not-available:description" style={styles.text} />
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
    </View>
  );
}

const styles = sheet({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '$pearlV2Colors' },
  disc: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryLightColor75OpacityV2Colors',
  },
  icon: { color: '$primaryColorV2Colors' },
  title: { marginTop: 24, fontSize: 20, color: '$graphiteV2Colors' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, maxWidth: 280, color: '$leadV2Colors' },
  button: { marginTop: 24, minWidth: 180 },
});
