/*
 * Draws a full-width button with the cart's count on the left, a caption in the middle and the
 * total on the right. The whole bar is one touch target with one spoken label, so its texts are
 * not accessible by themselves. Count, total and label come from the same `useCartSum` call and
 * therefore agree.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFootButton } from '@/components/buttons/useFootButton';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToCart } from '@/core/navigation/scanAndGoStack';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { CartCount } from './CartCount';
import { useCartSum } from './useCartSum';

/**
 * Height without the bottom inset. The tab footer and its `FooterRoom` use it as well, so a change
 * here must suit both footers.
 */
export const CART_FOOTER_HEIGHT = 70;

/** Opens the cart from the screens on which products are added. */
export function ZOVScanCartFooterBar() {
  const { bottom } = useSafeAreaInsets();
  const { amount, total, spoken } = useCartSum();
  // This must be the same sum as the bar's height below; change the two together.
  useFootButton(CART_FOOTER_HEIGHT + bottom);
  return (
    <ZOVTouchable
      onPress={pushToCart}
      activeOpacity={0.8}
      accessibilityLabel={`${getText('scan-and-go:footer-bar:view-cart')}, ${spoken}`}
      style={[styles.bar, { height: CART_FOOTER_HEIGHT + bottom, paddingBottom: bottom }]}
    >
      <View style={styles.side}>
        <CartCount count={amount} />
      </View>
      <ZOVText
        v4
        semiBold
        center
        accessible={false}
        numberOfLines={useHasLargeText() ? 2 : 1}
        maxFontSizeMultiplier={maxFontScale.label}
        textKey="scan-and-go:footer-bar:view-cart"
        style={[styles.text, styles.caption]}
      />
      <ZOVText
        v4
        bold
        right
        accessible={false}
        numberOfLines={1}
        maxFontSizeMultiplier={maxFontScale.label}
        textKey={total}
        style={[styles.text, styles.total]}
      />
    </ZOVTouchable>
  );
}

/**
 * Count and total both start from a quarter of the width and grow equally, which keeps the caption
 * centred until a long total needs more room.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: '$primaryColorV2Colors',
  },
  // Both ends keep their width, so a long total only shortens the caption.
  side: { flexGrow: 1, flexBasis: '25%' },
  caption: { flexShrink: 1 },
  text: { fontSize: 18, lineHeight: 24, color: '$tertiaryFontColor' },
  total: { flexGrow: 1, flexShrink: 0, minWidth: '25%', marginLeft: 8, fontVariant: ['tabular-nums'] },
});
