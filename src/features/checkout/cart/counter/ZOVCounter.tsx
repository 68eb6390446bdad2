/*
 * Draws a number between a plus and a minus button and has changes that follow a press read aloud.
 * The counter keeps no quantity of its own: a press calls the parent, and the number changes once
 * the parent passes a new one. Between the two, a flag remembers the press, so that the effect on
 * the quantity can tell it from a change made elsewhere.
 */
import { memo, useEffect, useRef } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { announceQuantity } from '@/components/hooks/useSpokenCount';
import { type IconStyle, ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { createStoreStyles } from '@/theme/storeColors';

interface Props {
  readonly quantity?: number;
  readonly onPlus: () => void;
  readonly onMinus: () => void;
  /** Buttons above and below the number, the plus on top. */
  readonly vertical?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly quantityStyle?: StyleProp<TextStyle>;
  readonly quantityWrapperStyle?: StyleProp<ViewStyle>;
  /** Name of the product for screen readers: in a list many counters sound the same. */
  readonly name?: string | undefined;
  readonly touchableStyle?: StyleProp<ViewStyle>;
  readonly iconSize?: number;
  /**
   * Applied to both icons after their own colours, so a colour given here also replaces the grey
   * of the minus at 0.
   */
  readonly iconStyle?: StyleProp<IconStyle>;
  /** Style of both circles; the next two are for one circle each. */
  readonly iconWrapperStyle?: StyleProp<ViewStyle>;
  readonly plusIconWrapperStyle?: StyleProp<ViewStyle>;
  readonly minusIconWrapperStyle?: StyleProp<ViewStyle>;
  readonly testIdPlus?: string;
  readonly testIdMinus?: string;
}

/** Announces a quantity that changed after a press, but no change from elsewhere. */
export function useSpokenPresses(quantity: number) {
  // A ref and not state, because marking a press must not cause a render.
  const isPressed = useRef(false);
  useEffect(() => {
    // The effect also runs on mount, where nothing was pressed, and leaves here without a word.
    if (!isPressed.current) return;
    // Cleared so that one press allows one announcement, and a later change from elsewhere stays
    // silent.
    isPressed.current = false;
    announceQuantity(quantity);
  }, [quantity]);
  return (press: () => void) => () => {
    // Marked before the handler runs, so that the flag is already set when the handler changes the
    // quantity.
    isPressed.current = true;
    press();
  };
}

/** Counter with a plus and a minus button. The parent checks the limits. */
export const ZOVCounter = memo(function ZOVCounter({
  quantity = 0,
  name,
  onPlus,
  onMinus,
  vertical,
  style,
  quantityStyle,
  quantityWrapperStyle,
  touchableStyle,
  iconSize = 20,
  iconStyle,
  iconWrapperStyle,
  plusIconWrapperStyle,
  minusIconWrapperStyle,
  testIdPlus,
  testIdMinus,
}: Props) {
  const styles = useStyles();
  // At 0 the minus is drawn idle and reported as disabled. It still gets the parent's onMinus, but
  // without the wrapper, so such a press doesn't mark an announcement.
  const isNone = quantity === 0;
  const spoken = useSpokenPresses(quantity);
  return (
    <View
      {...(name && { role: 'group', 'aria-label': name })}
      style={[styles.counter, vertical && styles.vertical, style]}
    >
      <ZOVTouchable
        onPress={spoken(onPlus)}
        accessibilityLabel="counter:add"
        testID={testIdPlus}
        style={[styles.touch, touchableStyle]}
      >
        <View style={[styles.circle, styles.plus, iconWrapperStyle, plusIconWrapperStyle]}>
          <ZOVIcon name="plus" size={iconSize} style={[styles.plusIcon, iconStyle]} />
        </View>
      </ZOVTouchable>
      <View style={quantityWrapperStyle}>
        <ZOVText
          v4
          bold={!isNone}
          medium={isNone}
          numberOfLines={1}
          textKey={quantity}
          style={[styles.quantity, isNone && styles.none, quantityStyle]}
        />
      </View>
      <ZOVTouchable
        onPress={isNone ? onMinus : spoken(onMinus)}
        accessibilityLabel="counter:remove"
        accessibilityState={{ disabled: isNone }}
        testID={testIdMinus}
        style={[styles.touch, touchableStyle]}
      >
        <View style={[styles.circle, styles.minus, isNone && styles.idle, iconWrapperStyle, minusIconWrapperStyle]}>
          <ZOVIcon name="minus" size={iconSize} style={[isNone ? styles.idleIcon : styles.minusIcon, iconStyle]} />
        </View>
      </ZOVTouchable>
    </View>
  );
});

/**
 * The plus is the first child, so row-reverse puts it on the right and column on top. The touch
 * area of 44 leaves 4 points around the circle of 36. Digits of equal width keep the number from
 * shifting as it counts.
 */
const useStyles = createStoreStyles({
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
