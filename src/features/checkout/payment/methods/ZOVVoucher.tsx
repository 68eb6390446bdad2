/*
 * Shows the shopping voucher as one pressable card with a status message below it. The hook
 * useVoucherInformation supplies the voucher, its two flags and the handler; this component turns
 * the flags into colors, fading and the disabled state. Availability and application are
 * independent, so all four combinations can be drawn, and the same handler serves both applying
 * and removing.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { Reais } from '@/components/text/Reais';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { getStoreColor } from '@/core/shop/storeTheme';
import { brandSelect } from '@/environments/brand';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';
import { useStoreText } from '@/theme/storeColors';
import { Money } from '@/utils/Money';

import { useVoucherInformation } from './useVoucherInformation';

/** Applies the customer's shopping voucher or removes it. */
export function ZOVVoucher() {
  // The two flags drive different things: voucherIsApplied sets the border and the selected state,
  // isAvailable sets the fading and the color of the message. A voucher that is applied but
  // unavailable is therefore faded with a red message, yet still pressable.
  const { voucherData, isAvailable, voucherIsApplied, voucherMessage, handleChangeVoucherState } =
    useVoucherInformation();
  const color = useStoreText(getStoreColor());
  const hasLargeText = useHasLargeText();
  // An applied voucher can be removed even when it is no longer available.
  const disabled = !isAvailable && !voucherIsApplied;
  // Undefined while there is no voucher data; the spoken label and the visible amount both take it
  // from here, so they can't differ.
  const value = voucherData?.data?.value;
  // The border is 2 wide in either state. Without an applied voucher it takes the card's
  // background color and can't be seen, so applying one doesn't shift the layout.
  const border = voucherIsApplied
    ? brandSelect({ ru: color, ke: styleText('$secondaryColor') })
    : styleText('$cardBackground');
  return (
    <View style={styles.section}>
      <ZOVText
        v4
        bold
        accessibilityRole="header"
        textKey="payment:payment-method:voucher-message"
        style={styles.title}
      />
      <ZOVCard base style={[styles.card, { borderColor: border }, !isAvailable && styles.faded]}>
        <ZOVTouchable
          activeOpacity={0.8}
          disabled={disabled}
          onPress={handleChangeVoucherState}
          accessibilityLabel={`${getText('payment:payment-method:voucher-initial-message')} ${Money.reais(value)}`}
          accessibilityState={{ disabled, selected: voucherIsApplied }}
          style={[styles.row, hasLargeText && styles.wrapped]}
          testID="checkout:payment:voucher"
        >
          <ZOVIcon name="voucher" size={42} color={color} />
          <ZOVText
            v4
            bold
            textKey="payment:payment-method:voucher-initial-message"
            style={[styles.text, hasLargeText && styles.own]}
          />
          <Reais value={value} size={18} style={{ color }} />
        </ZOVTouchable>
      </ZOVCard>
      <ZOVText
        v4
        bold
        right
        accessibilityLiveRegion="polite"
        textKey={voucherMessage}
        style={[styles.message, { color: isAvailable ? color : styleText('$errorRed') }]}
      />
    </View>
  );
}

/**
 * With large text, own replaces the zero basis that flex: 1 sets. With a basis of zero the name
 * would give way to the amount and the row would never wrap; at 60% the icon, name and a wide
 * amount no longer fit on one line, so the amount moves down.
 */
const styles = createStyles({
  section: { marginBottom: 16 },
  title: { marginBottom: 12, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { padding: 0, borderWidth: 2 },
  faded: { opacity: 0.6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 68, paddingHorizontal: 16 },
  // The amount stands below the name.
  wrapped: { flexWrap: 'wrap', rowGap: 4, paddingVertical: 12 },
  own: { flexBasis: '60%' },
  text: { flex: 1, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  message: { marginTop: 8, fontSize: 12, lineHeight: 16 },
});
