import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useTabBarVisible } from '@/components/hooks/useTabBarVisible';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { sheet } from '@/theme/sheet';

import { footerTabs } from '../navigation/footer/footerTabs';

interface NotAvailableScreenProps {
  readonly navigation: NavigationProp<ParamListBase>;
  readonly route: RouteProp<ParamListBase>;
}

/** "Ecommerce RU - ecommerce:modo-entrega" is "Modo entrega" to a customer. */
export function plainRouteName(name: string) {
  const words = name.slice(name.indexOf(' - ') + 1).trim();
  const last = words.split(':').findLast(Boolean) ?? words;
  const plain = last === words ? words : last.replaceAll('-', ' ');
  return plain.charAt(0).toUpperCase() + plain.slice(1);
}

/** Stands in for a screen that no index holds yet. */
export function NotAvailableScreen({ navigation, route }: NotAvailableScreenProps) {
  const { type, index } = navigation.getState();
  const parents = [navigation, navigation.getParent(), navigation.getParent()?.getParent()];
  const isInTabs = parents.some((parent) => parent?.getState().type === 'tab');
  const isFirst = type === 'tab' || index === 0;
  useTabBarVisible(isInTabs && isFirst);

  const name = footerTabs[route.name]?.label ?? plainRouteName(route.name);
  const goHome = () => jumpToFidelity();
  return (
    <View style={styles.page}>
      <View style={styles.disc}>
        <ZOVIcon name="clock-time" size={40} style={styles.icon} />
      </View>
      <ZOVText v4 semiBold center accessibilityRole="header" textKey={name} style={styles.title} />
      <ZOVText v4 center textKey="screen-not-available:description" style={styles.text} />
      {isFirst && isInTabs ? (
        <ZOVButton secondary text="screen-not-available:home" onPress={goHome} containerStyle={styles.button} />
      ) : (
        navigation.canGoBack() && (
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
