/*
 * Notice with an icon and a text, in two variants that hang on a single test of the mode, so icon,
 * size, text and position can't get out of step.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { createStyles } from '@/theme/createStyles';

/** Shown when there is nothing to pay. Stores with a coffee counter show a basket instead of a cart. */
export function EmptyCartFinish({ currentMode = '' }: { readonly currentMode?: ZOVScanGoModes | '' | null }) {
  // The default replaces only undefined. A null mode arrives as null but fails this comparison
  // too, so both give the centred basket.
  const isCart = currentMode === ZOVScanGoModes.SCAN_GO;
  return (
    <View style={[styles.page, isCart && styles.atTop]}>
      <ZOVIcon name={isCart ? 'holder-cart' : 'scanMenuBasket'} size={isCart ? 48 : 90} />
      <ZOVText
        v4
        center
        textKey={isCart ? 'scan-and-go:cart:empty-cart' : 'scan-and-go:menu-coffee:empty-basket'}
        style={styles.text}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  atTop: { justifyContent: 'flex-start' },
  text: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});
