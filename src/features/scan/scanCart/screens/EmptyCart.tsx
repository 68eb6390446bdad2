/*
 * Shows a centred picture and message for a cart without products, above a foot bar whose finish
 * button is disabled. It reads no state: the parent decides when to show it and says through a
 * prop whether the bar stands above the tab bar.
 */
import { View } from 'react-native';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { MainButton } from '@/features/scan/frame/MainButton';
import { createStyles } from '@/theme/createStyles';

/**
 * Fills the button's press handler; the button below is rendered disabled.
 */
const noop = () => {};

export const EmptyCart = ({ isAboveTabBar = false }: { readonly isAboveTabBar?: boolean }) => (
  <>
    <View style={styles.page}>
      {/* The same drawing as "cart3", in the brand's colours. */}
      <ZOVIcon name="holder-cart" size={100} />
      <ZOVText v4 semiBold center accessibilityRole="header" textKey="scan-and-go:cart:empty" style={styles.text} />
    </View>
    <FootBar isAboveTabBar={isAboveTabBar}>
      <MainButton disabled text="scan:finish" onPress={noop} />
    </FootBar>
  </>
);

const styles = createStyles({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  text: { maxWidth: 280, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
});
