/*
 * Shows the current delivery method and address as one pressable line, with a hint that it can be
 * changed. Address and option come from the app's state, and the name of the option from a hook.
 * Until both are present, an empty line of the same height takes their place, so the content below
 * doesn't jump when they arrive.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVToolTip } from '@/components/shop/ZOVToolTip';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { selectDeliveryAddress } from '@/features/checkout/address/selectors';
import { Motion } from '@/platform/modal/Motion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { createStoreStyles } from '@/theme/storeColors';
import { streetLine } from '@/utils/streetLine';

import { selectDeliveryOption } from '../selectors';
import { useDeliveryCustomName } from '../useDeliveryCustomName';

interface Props {
  /**
   * Without it the line still renders, but a press does nothing.
   */
  readonly onPress?: () => void;
  /** Shows a hint that the delivery can be changed here, once per device. */
  readonly hasHint?: boolean;
  /**
   * `textButton` is applied last and so overrides the style of the button's text.
   */
  readonly styleProps?: { readonly textButton?: StyleProp<TextStyle> };
}

/**
 * Serves as the visible text of the button and as the end of the spoken label.
 */
const BUTTON = 'header:delivery:button';
const HINT = 'header:delivery:change-delivery';
/**
 * One function for all renders, used when no `onPress` is given.
 */
const ignore = () => {};
/** The line has a fixed height. */
const capped = { v4: true, accessible: false, maxFontSizeMultiplier: maxFontScale.line } as const;

/** Delivery method and address below the shop's header; pressing the line changes them. */
export function ZOVStoreHeaderSubtitleDelivery({ onPress = ignore, hasHint = true, styleProps = {} }: Props) {
  const styles = useStyles();
  const address = useAppSelector(selectDeliveryAddress);
  const option = useAppSelector(selectDeliveryOption);
  // Called before the early return, because hooks must run on each render, even while there is no
  // option.
  const name = useDeliveryCustomName(option);

  // Shared by the empty and the filled line, so both have the same height, action and test ID.
  const press = { onPress, activeOpacity: 0.6, style: styles.line, testID: 'store:home:delivery' };
  // The hint is left out here too: there is no delivery to change yet.
  if (!address || !option) return <ZOVTouchable {...press} accessibilityLabel={BUTTON} />;
  // An empty street or postal code is dropped together with the dash.
  const place = [streetLine(address), address.zipCode].filter(Boolean).join(' - ');
  return (
    <View style={styles.above}>
      <ZOVToolTip
        arrow
        visible={hasHint}
        onceKey={ZOVStorageEnum.DELIVERY_HINT}
        description={HINT}
        position="bottom-left"
        inset={PAGE_MARGIN}
        timing={3000}
      >
        <ZOVTouchable {...press} accessibilityLabel={`${getText(name)}, ${place}. ${getText(BUTTON)}`}>
          <Motion play="fadeInDown" delayMs={500} style={styles.content}>
            <ZOVText {...capped} bold numberOfLines={1} textKey={name} style={styles.mode} />
            <View style={styles.separator} />
            <ZOVText {...capped} numberOfLines={1} textKey={place} style={styles.address} />
            <ZOVText {...capped} bold textKey={BUTTON} style={[styles.button, styleProps.textButton]} />
          </Motion>
        </ZOVTouchable>
      </ZOVToolTip>
    </View>
  );
}

/**
 * The name keeps its width up to 60% of the line; the address takes what remains and is cut off
 * after one line. The height of 40 is fixed, which is why the font scale of the texts is capped.
 */
const useStyles = createStoreStyles({
  // The hint covers the content below, including notices.
  above: { zIndex: 1000 },
  line: {
    height: 40,
    borderBottomWidth: 1,
    borderBottomColor: '$silverV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: PAGE_MARGIN },
  mode: { flexShrink: 0, maxWidth: '60%', fontSize: 13, lineHeight: 20, color: '$graphiteV2Colors' },
  separator: { width: 1, height: 16, backgroundColor: '$lightGrayV2Colors' },
  address: { flex: 1, fontSize: 13, lineHeight: 20, color: '$graphiteV2Colors' },
  button: { paddingLeft: 8, fontSize: 13, lineHeight: 20, color: '$ecommercePrimaryColor' },
});
