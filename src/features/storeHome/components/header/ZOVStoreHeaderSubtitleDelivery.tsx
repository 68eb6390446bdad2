/*
 * Shows the chosen delivery in one line under the top bar: the name of the delivery mode, the
 * address and a button text with a hint. Address and option come from the Redux state, while the
 * parent decides what a press does. The line itself is the touchable, so the button text has no
 * handler of its own.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { selectDeliveryOption } from '@/features/deliveryOptions/selectors';
import { useDeliveryCustomName } from '@/features/deliveryOptions/useDeliveryCustomName';
import { Motion } from '@/platform/modal/Motion';
import { storeSheet } from '@/theme/storeColors';

import { ZOVToolTip } from './ZOVToolTip';

interface Props {
  readonly onPress?: () => void;
  /** Tells for a moment that the delivery can be changed here. */
  readonly hasHint?: boolean;
  /**
   * Restyles just the button text; it comes last in the style array and so wins over the default.
   */
  readonly styleProps?: { readonly textButton?: StyleProp<TextStyle> };
}

const CHANGE = 'header:delivery:change-delivery';
/**
 * A shared default, so a line without `onPress` can still be pressed and nothing happens.
 */
const ignore = () => {};

/** How and where the order is delivered. The whole line answers. */
export function ZOVStoreHeaderSubtitleDelivery({ onPress = ignore, hasHint = true, styleProps = {} }: Props) {
  const styles = useStyles();
  // Street, number and postal code are joined into finished text and handed over as `textKey`,
  // although they are no key.
  const address = useAppSelector((state) => state.address.deliveryAddress);
  const option = useAppSelector(selectDeliveryOption);
  // Called even while there is no option, since hooks must run in the same order at each render.
  // The check for both address and option comes later, in the markup: until both are there the
  // line is empty, but keeps its height of 40 so that the content below doesn't jump.
  const name = useDeliveryCustomName(option);

  return (
    <ZOVTouchable onPress={onPress} activeOpacity={0.6} style={styles.line} testID="store:home:delivery">
      {address && option && (
        <Motion play="fadeInDown" delayMs={500} style={styles.content}>
          <ZOVText v4 bold numberOfLines={1} textKey={name} style={styles.mode} />
          <View style={styles.separator} />
          <ZOVText
            v4
            numberOfLines={1}
            textKey={`${address.street}, ${address.number} - ${address.zipCode}`}
            style={styles.address}
          />
          <ZOVToolTip arrow visible={hasHint} description={CHANGE} position="bottom-left" timing={3000}>
            <ZOVText v4 bold textKey="header:delivery:button" style={[styles.button, styleProps.textButton]} />
          </ZOVToolTip>
        </Motion>
      )}
    </ZOVTouchable>
  );
}

/**
 * The mode doesn't shrink but is held to 40% of the width, and the address takes what is left, cut
 * to one line. A long address therefore can't push the button off the screen.
 */
const useStyles = storeSheet({
  // The hint hangs over what follows, notices too.
  line: {
    zIndex: 1000,
    height: 40,
    borderBottomWidth: 1,
    borderBottomColor: '$silverV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  mode: { flexShrink: 0, maxWidth: '40%', fontSize: 13, lineHeight: 20, color: '$graphiteV2Colors' },
  separator: { width: 1, height: 16, backgroundColor: '$lightGrayV2Colors' },
  address: { flex: 1, fontSize: 13, lineHeight: 20, color: '$graphiteV2Colors' },
  button: { paddingLeft: 8, fontSize: 13, lineHeight: 20, color: '$ecommercePrimaryColor' },
});
