/*
 * Draws a cart icon with a badge laid over its upper right corner, and shows the given number
 * there, a 0 included. Both bars use it beside their own label, which already speaks the number,
 * so the text here is kept from screen readers.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly count: number;
  readonly isSmall?: boolean;
}

/** A cart icon with the number of units in it. */
export const CartCount = ({ count, isSmall = false }: Props) => (
  <View style={styles.cart}>
    <ZOVIcon name="shopping-cart" size={22} style={styles.icon} />
    <View style={[styles.badge, isSmall && styles.smallBadge]}>
      <ZOVText
        v4
        bold
        accessible={false}
        allowFontScaling={false}
        textKey={count}
        style={[styles.count, isSmall && styles.smallCount]}
      />
    </View>
  </View>
);

/**
 * The badge has a fixed height, and the count's line height equals it (20, or 18 when small),
 * which centres the digits. That is why font scaling is off. The width may grow with more digits.
 */
const styles = createStyles({
  cart: { width: 24 },
  icon: { color: '$tertiaryFontColor' },
  badge: {
    position: 'absolute',
    top: -12,
    left: 14,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 5,
    borderRadius: 10,
    alignItems: 'center',
    backgroundColor: '$secondaryBackgroundColor',
  },
  smallBadge: { top: -8, left: 18, minWidth: 18, height: 18, paddingHorizontal: 4 },
  count: { fontSize: 13, lineHeight: 20, color: '$primaryDarkColorV2Colors', fontVariant: ['tabular-nums'] },
  smallCount: { fontSize: 12, lineHeight: 18 },
});
