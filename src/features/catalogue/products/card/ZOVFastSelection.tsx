/*
 * Draws a row of equally wide buttons, one per quantity, and hands the pressed quantity to the
 * caller. It keeps no state and does not touch the cart itself.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles, styleText } from '@/theme/createStyles';

interface Props {
  /**
   * The numbers also serve as React keys, so they must not repeat. An empty list leaves an empty
   * row.
   */
  readonly quantities: readonly number[];
  /**
   * Receives the number on the button, so "+6" passes 6.
   */
  readonly onPress: (quantity: number) => void;
}

/** Buttons that add several units at once. */
export function ZOVFastSelection({ quantities, onPress }: Props) {
  // The colour follows the department's palette, so it is added on render and not in the fixed
  // styles below.
  const color = styleText(useDepartmentPalette().primaryColor);
  return (
    <View style={styles.row}>
      {quantities.map((quantity) => (
        <ZOVTouchable
          key={quantity}
          onPress={() => onPress(quantity)}
          accessibilityLabel={`+${quantity}`}
          style={styles.button}
        >
          <ZOVCard base style={styles.card}>
            <ZOVText
              v4
              semiBold
              maxFontSizeMultiplier={maxFontScale.word}
              accessible={false}
              textKey={`+${quantity}`}
              style={[styles.text, { color }]}
            />
          </ZOVCard>
        </ZOVTouchable>
      ))}
    </View>
  );
}

/**
 * Digits of equal width keep labels such as "+3" and "+6" the same size.
 */
const styles = createStyles({
  row: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
  card: { height: 40, padding: 0, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, lineHeight: 24, fontVariant: ['tabular-nums'] },
});
