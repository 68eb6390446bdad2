/*
 * Supplies the small marks laid on or beside a product's picture, and the cover for a removed
 * product. The components keep no state: what they show follows from their props, the store's
 * colours and, for `Attribute`, the device's text size. `AddedIcon` also hands its animation
 * handle to the parent through `ref`.
 */
import type { Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { Effect, type EffectHandle } from '@/platform/effect/Effect';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStoreStyles } from '@/theme/storeColors';

/**
 * Texts of this length or longer get smaller letters: "1000 ml" has 7 characters and is short, "12
 * x 350 ml" has 11 and is long.
 */
const LONG_ATTRIBUTE = 8;

interface AddedIconProps {
  readonly ref?: Ref<EffectHandle>;
  readonly style?: StyleProp<ViewStyle>;
}

/** Tick on products that are in the cart. */
export const AddedIcon = ({ ref, style }: AddedIconProps) => {
  const styles = useStyles();
  return (
    <Effect ref={ref} enter="bounceIn" delayMs={100} style={[styles.added, style]}>
      <ZOVIcon name="check" size={16} style={styles.check} />
    </Effect>
  );
};

interface AttributeProps {
  readonly text: string;
  /** Uses a fixed width and larger letters, which large text would exceed. */
  readonly isWide?: boolean;
}

export function Attribute({ text, ...props }: AttributeProps) {
  const styles = useStyles();
  // The hook stands first so that it runs on every render. With the operands swapped, `&&` would
  // skip it whenever `isWide` is false, which breaks React's rule on hook order.
  const isWide = !useHasLargeText() && props.isWide;
  const isLong = text.length >= LONG_ATTRIBUTE;
  // Without the wide layout the text may wrap, since no line limit is set. Later styles win, so
  // the wide sizes replace both the basic and the long one.
  return (
    <View style={[styles.attribute, isWide && styles.wide]}>
      <ZOVText
        v4
        bold
        center
        numberOfLines={isWide ? 1 : undefined}
        textKey={text}
        style={[styles.attributeText, isLong && styles.long, isWide && (isLong ? styles.wideLong : styles.wideText)]}
      />
    </View>
  );
}

/** Covers the card of a product that was removed from the cart. */
export const Overlay = ({ onPress }: { readonly onPress: () => void }) => {
  const styles = useStyles();
  // The button already carries the spoken label, so its inner text is taken out of accessibility
  // to avoid a second element with the same words.
  return (
    <View style={styles.overlay}>
      <ZOVText v4 semiBold textKey="productcard:deleted" style={styles.deleted} />
      <ZOVTouchable onPress={onPress} accessibilityLabel="cartscreen:reactivate:product" style={styles.again}>
        <ZOVText v4 bold accessible={false} textKey="cartscreen:reactivate:product" style={styles.againText} />
      </ZOVTouchable>
    </View>
  );
};

/**
 * In the first set, a short attribute is 12 high and 13 when wide; a long one is 10 and 11. The
 * tick is a circle because its radius of 14 is half its size of 28, and the negative offsets let
 * it stick out by 4 at the corner.
 */
const useStyles = createStoreStyles(
  {
    added: {
      position: 'absolute',
      top: -4,
      right: -4,
      width: 28,
      height: 28,
      borderRadius: 14,
      borderWidth: 2,
      borderColor: '$secondaryBackgroundColor',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '$ecommercePrimaryColor',
    },
    check: { color: '$tertiaryFontColor' },
    attribute: {
      marginTop: 4,
      paddingVertical: 1,
      paddingHorizontal: 4,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: '$aluminumV2Colors',
    },
    wide: { width: 95, minHeight: 22, justifyContent: 'center' },
    attributeText: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    long: { fontSize: 10 },
    wideText: { fontSize: 13 },
    wideLong: { fontSize: 11 },
    overlay: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$overlayColor',
    },
    deleted: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
    again: { height: 44, paddingHorizontal: 16, justifyContent: 'center' },
    againText: { fontSize: 14, lineHeight: 20, color: '$primaryColor' },
  },
  { attributeText: { fontSize: 10, lineHeight: 14 } },
);
