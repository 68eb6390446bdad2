import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { sheet } from '@/theme/sheet';

interface Props {
  readonly left?: ReactNode;
  readonly right?: ReactNode;
  readonly style?: StyleProp<ViewStyle>;
}

export const SellerPricingRow = ({ left, right, style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.left}>{left}</View>
    {right}
  </View>
);

const styles = sheet({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  left: { flexShrink: 1 },
});
