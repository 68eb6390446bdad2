/*
 * Shows one current price and, where a promotion changed it, the old one struck through. Both
 * amounts may be missing, and zero is treated like a missing amount throughout.
 */
import { Text, View } from 'react-native';

import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

interface Props {
  /** Prices in reais, before and after a promotion. */
  readonly from: number | null | undefined;
  /**
   * Wins over from when it is set. With from 10 and to null or 0, the price shown is 10.
   */
  readonly to: number | null | undefined;
  readonly size?: 16 | 20;
  readonly isRight?: boolean;
}

/** A price, with the old one above it if a promotion changed it. */
export function Price({ from, to, size = 20, isRight = false }: Props) {
  // From 10 to 8 shows both prices, while 10 to 10 shows one. The double negation keeps a 0 from
  // being rendered as a bare child of the View, which React Native rejects outside a Text.
  const hasOld = !!from && !!to && from !== to;
  return (
    <View style={[styles.price, isRight && styles.right]}>
      {hasOld && (
        <Text style={styles.old}>
          {getText('common:from')} {Money.reais(from)}
        </Text>
      )}
      <View style={styles.now}>
        <ZOVText v4 semiBold textKey="common:to-price" textParams={{ price: '' }} style={styles.word} />
        <Reais value={to || from} size={size} />
      </View>
    </View>
  );
}

const styles = createStyles({
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  right: { flexDirection: 'column', alignItems: 'flex-end' },
  old: {
    fontSize: 12,
    lineHeight: 16,
    fontFamily: '$primaryFontRegularV2Fonts',
    color: '$leadV2Colors',
    textDecorationLine: 'line-through',
  },
  now: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  word: { fontSize: 12, lineHeight: 24, color: '$graphiteV2Colors' },
});
