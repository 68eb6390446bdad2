/*
 * Puts the cart's item count and total side by side in the card of ZOVScanHeader, over its default
 * picture. The caller supplies both figures, and only the total is formatted here.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { ZOVScanHeader } from './ZOVScanHeader';

interface Props {
  readonly quantity: number;
  /** In reais. */
  readonly total: number;
}

export const ZOVCartHeader = ({ quantity, total }: Props) => (
  <ZOVScanHeader>
    <View style={styles.row}>
      <ZOVText v4 textKey="scan-and-go:cart:items" textParams={{ quantity }} />
      <View style={styles.line} />
      <ZOVText v4 bold textKey="scan-and-go:cart:total" textParams={{ total: Money.reais(total) }} />
    </View>
  </ZOVScanHeader>
);

/**
 * The row packs its content to the right and stops growing at 343.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', maxWidth: 343, padding: 12 },
  line: { width: 2, height: 22, marginHorizontal: 12, backgroundColor: '$aluminumV2Colors' },
});
