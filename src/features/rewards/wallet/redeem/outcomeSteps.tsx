/*
 * Provides what the redeem sheet shows once a redeem has ended or takes too long: an icon above a
 * short text. Success and pending put the voucher's value from the wallet state between two fixed
 * pieces of text, while a failure has a single fixed text. The steps take no props, so the sheet
 * can render whichever one its table names.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import type { ZOVTextProps } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import { moneyMask } from '@/utils/masks';

import { selectWallet } from '../selectors';

/**
 * The alert role lets a screen reader announce the outcome when it replaces the value selector,
 * without moving the focus.
 */
const Outcome = ({ icon, texts }: { icon: IconName; texts: readonly ZOVTextProps[] }) => (
  <View accessibilityRole="alert" style={styles.outcome}>
    {/* The icon has colours of its own. */}
    <ZOVIcon name={icon} size={78} color="none" />
    <ZOVTextBlock v4 texts={texts} textContainerStyle={styles.paragraph} commonTextStyle={styles.text} />
  </View>
);

/**
 * A hook, so the steps must call it unconditionally while rendering. The saga stores the voucher
 * before it changes the step, so the 0 is only a fallback.
 */
function useVoucherTexts(end: string): readonly ZOVTextProps[] {
  const { redeemedVoucher } = useAppSelector(selectWallet);
  return [
    { textKey: 'wallet:cashback:voucher-redeem:modal-text-1' },
    { textKey: moneyMask(redeemedVoucher?.value ?? 0), semiBold: true },
    { textKey: end },
  ];
}

export const VoucherRedeemSuccessStep = () => (
  <Outcome icon="success" texts={useVoucherTexts('wallet:cashback:voucher-redeem:success-text-2')} />
);

export const VoucherRedeemPendingStep = () => (
  <Outcome icon="loading" texts={useVoucherTexts('wallet:cashback:voucher-redeem:pending-text-1')} />
);

export const VoucherRedeemFailedStep = () => (
  <Outcome icon="error" texts={[{ textKey: 'wallet:cashback:voucher-redeem:failed-text' }]} />
);

const styles = createStyles({
  outcome: { alignItems: 'center' },
  paragraph: { maxWidth: 300, marginTop: 20, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
