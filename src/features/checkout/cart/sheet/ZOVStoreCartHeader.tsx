/*
 * Renders the cart's top bar from amounts that its parent passes in: a back chevron on the left,
 * the savings and an optional button to empty the cart in the middle, the total on the right. It
 * keeps no state and calculates just the savings; both presses go straight to the callbacks in the
 * props. Amounts are formatted with Money.reais before they reach ZOVText, while the other texts
 * are passed as keys.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVHeader } from '@/components/screen/ZOVHeader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

interface Props {
  readonly onLeftPress: () => void;
  readonly subtotal: number;
  readonly subtotalPromotion: number;
  /**
   * Shown when totalPricePromotion is undefined or 0, because the header picks between the two
   * with ||.
   */
  readonly totalPrice?: number;
  readonly totalPricePromotion?: number;
  readonly showDeleteIcon?: boolean;
  /**
   * Pass it together with showDeleteIcon: that flag alone decides whether the icon is drawn.
   */
  readonly onDeletePress?: () => void;
}

/** Header of a full-screen cart, with savings and total. */
export function ZOVStoreCartHeader({
  onLeftPress,
  subtotal,
  subtotalPromotion,
  totalPrice,
  totalPricePromotion,
  showDeleteIcon = false,
  onDeletePress,
}: Props) {
  // Subtotals of 120 and 100 give 20, and the savings text shows that amount; at 0 or below the
  // text is left out, so the bar never announces a negative saving.
  const saved = subtotal - subtotalPromotion;
  return (
    <ZOVHeader
      left={<ZOVIcon name="chevron-left" size={24} style={styles.ink} />}
      leftLabel="accessibility:back-button"
      onLeftPress={onLeftPress}
      leftStyle={styles.left}
      right={
        <View style={styles.total}>
          <ZOVText
            v4
            bold
            textKey={Money.reais(totalPricePromotion || totalPrice)}
            style={[styles.amount, styles.ink]}
          />
          <ZOVText v4 textKey="cart:header:delivery-info" style={[styles.small, styles.ink]} />
        </View>
      }
      rightStyle={styles.right}
      containerStyle={styles.bar}
    >
      <View style={styles.middle}>
        {saved > 0 && (
          <ZOVText
            v4
            textKey="cart:header:title"
            textParams={{ value: Money.reais(saved) }}
            style={[styles.saved, styles.ink]}
          />
        )}
        {showDeleteIcon && (
          <ZOVTouchable onPress={onDeletePress} accessibilityLabel="cart:top:action:empty" style={styles.delete}>
            <ZOVIcon name="lixeira" size={22} style={styles.ink} />
          </ZOVTouchable>
        )}
      </View>
    </ZOVHeader>
  );
}

const styles = createStyles({
  bar: { height: 56, backgroundColor: '$defaultFooterColor' },
  left: { marginLeft: 4 },
  right: { minWidth: 80, marginRight: 10 },
  total: { alignItems: 'flex-end' },
  amount: { fontSize: 18, lineHeight: 24, fontVariant: ['tabular-nums'] },
  small: { fontSize: 12, lineHeight: 16 },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  saved: { flexShrink: 1, fontSize: 16, lineHeight: 20 },
  delete: { padding: 10 },
  ink: { color: '$tertiaryFontColor' },
});
