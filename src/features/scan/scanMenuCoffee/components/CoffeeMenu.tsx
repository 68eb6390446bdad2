/*
 * Chooses between the coffee menu and a centred message that tells why there is none. With a menu,
 * it hands the categories to the tab navigation, which renders one slider for each. It keeps no
 * state, so the caller must pass products, flag and reason that belong together.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { ZOVScanGoMenuMessages } from '@/core/enums/ZOVScanGoMenuMessages';
import { createStyles } from '@/theme/createStyles';

import type { CoffeeMenuByCategory } from '../actions';
import { TabNavigation } from './TabNavigation';
import { ZOVCoffeeSlider } from './ZOVCoffeeSlider';

interface Props {
  readonly coffeeProducts: CoffeeMenuByCategory;
  readonly hasVirtualMenu: boolean;
  /** Text key of the reason why there is no menu. */
  readonly errorText: ZOVScanGoMenuMessages;
}

/**
 * The flag alone decides: `coffeeProducts` isn't looked at when it is false, and `errorText` isn't
 * when it is true.
 */
export const CoffeeMenu = ({ coffeeProducts, hasVirtualMenu, errorText }: Props) =>
  hasVirtualMenu ? (
    <TabNavigation data={coffeeProducts} component={ZOVCoffeeSlider} />
  ) : (
    <View style={styles.page}>
      <ZOVText v4 center textKey={errorText} style={styles.text} />
    </View>
  );

const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { maxWidth: 320, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
