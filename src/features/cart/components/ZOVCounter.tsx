/*
 * Draws a plus and a minus button with the quantity between them. It keeps no state: a tap only
 * calls the owner's callback, and the number changes when the owner passes a new `quantity`. The
 * plus comes first in the tree, which the styles turn into right-hand in a row and topmost in a
 * column.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

/**
 * The component is memoized, so callbacks and styles that are created anew on each render of the
 * owner make it render again too.
 */
interface Props {
  readonly quantity?: number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
  /** One above the other, the plus on top. */
  readonly vertical?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly testIdPlus?: string;
  readonly testIdMinus?: string;
}

/** Takes one more or one less. What is too many or too few is for its owner to say. */
export const ZOVCounter = memo(function ZOVCounter({
  quantity = 0,
  onPlus,
  onMinus,
  vertical,
  style,
  testIdPlus,
  testIdMinus,
}: Props) {
  // Zero only changes the look. The minus stays pressable and still calls `onMinus`, so the owner
  // has to handle a tap at zero.
  const isNone = quantity === 0;
  return (
    <View style={[styles.counter, vertical && styles.vertical, style]}>
      <ZOVTouchable onPress={onPlus} accessibilityLabel="counter:add" testID={testIdPlus} style={styles.touch}>
        <View style={[styles.circle, styles.plus]}>
          <ZOVIcon name="plus" size={20} style={styles.plusIcon} />
        </View>
      </ZOVTouchable>
      <ZOVText
        v4
        bold={!isNone}
        medium={isNone}
        numberOfLines={1}
        textKey={quantity}
        style={[styles.quantity, isNone && styles.none]}
      />
      <ZOVTouchable onPress={onMinus} accessibilityLabel="counter:remove" testID={testIdMinus} style={styles.touch}>
        <View style={[styles.circle, styles.minus, isNone && styles.idle]}>
          <ZOVIcon name="minus" size={20} style={isNone ? styles.idleIcon : styles.minusIcon} />
        </View>
      </ZOVTouchable>
    </View>
  );
});

/**
 * The touch area of 44 is larger than the circle of 36, which leaves 4 on each side that react
 * without being drawn. Digits of equal width keep the number from shifting as it counts.
 */
const styles = sheet({
  counter: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center' },
  vertical: { flexDirection: 'column' },
  touch: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  plus: { backgroundColor: '$ecommercePrimaryColor' },
  plusIcon: { color: '$tertiaryFontColor' },
  minus: { borderWidth: 1, borderColor: '$ecommercePrimaryColor' },
  minusIcon: { color: '$ecommercePrimaryColor' },
  idle: { borderColor: '$aluminumV2Colors' },
  idleIcon: { color: '$mediumGrayV2Colors' },
  quantity: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  none: { color: '$leadV2Colors' },
});
