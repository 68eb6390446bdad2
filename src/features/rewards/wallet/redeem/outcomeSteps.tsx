import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import type { ZOVTextProps } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { IconName } from '@/theme/icons/iconList';
import { sheet } from '@/theme/sheet';
import { moneyMask } from '@/utils/masks';

import { updateVoucherRedeemStep } from '../actions';
import { selectWallet } from '../selectors';
import { stepStyles } from './stepStyles';

interface OutcomeProps {
  icon: IconName;
  texts: readonly ZOVTextProps[];
  /** Text key. */
  button: 'common:got-it' | 'customer-baseline:regulation:modal:dismiss';
}

function Outcome({ icon, texts, button }: OutcomeProps) {
  const dispatch = useAppDispatch();
  return (
    <View accessibilityRole="alert" style={stepStyles.step}>
      <View style={styles.icon}>
        <ZOVIcon name={icon} size={78} />
      </View>
      <ZOVTextBlock v4 texts={texts} textContainerStyle={styles.paragraph} commonTextStyle={styles.text} />
      <View style={stepStyles.foot}>
        <ZOVButton
          large
          secondary
          text={button}
          onPress={() => dispatch(updateVoucherRedeemStep(null))}
          containerStyle={stepStyles.button}
        />
      </View>
    </View>
  );
}

function useVoucherTexts(end: string): readonly ZOVTextProps[] {
  const { redeemedVoucher } = useAppSelector(selectWallet);
  return [
    { textKey: 'wallet:cashback:voucher-redeem:modal-text-1' },
    { textKey: moneyMask(redeemedVoucher?.value ?? 0), semiBold: true },
    { textKey: end },
  ];
}

export const VoucherRedeemSuccessStep = () => (
  <Outcome
    icon="success"
    texts={useVoucherTexts('wallet:cashback:voucher-redeem:success-text-2')}
    button="common:got-it"
  />
);

export const VoucherRedeemPendingStep = () => (
  <Outcome
    icon="loading"
    texts={useVoucherTexts('wallet:cashback:voucher-redeem:pending-text-1')}
    button="customer-baseline:regulation:modal:dismiss"
  />
);

export const VoucherRedeemFailedStep = () => (
  <Outcome
    icon="error"
    texts={[{ textKey: 'wallet:cashback:voucher-redeem:failed-text' }]}
    button="customer-baseline:regulation:modal:dismiss"
  />
);

const styles = sheet({
  icon: { alignItems: 'center' },
  paragraph: { alignSelf: 'center', maxWidth: 300, marginTop: 20, textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
