import { useId, useState } from 'react';
import { TextInput, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';
import { moneyMask, moneyToRaw } from '@/utils/masks';

import { requestVoucherRedeem } from '../actions';
import { selectWallet } from '../selectors';
import { stepStyles } from './stepStyles';

/** How much of the cashback becomes a voucher. */
export function ValueSelectorStep() {
  const dispatch = useAppDispatch();
  const [amount, setAmount] = useState(0);
  const { cashbackResume, isLoadingVoucherRedeem } = useAppSelector(selectWallet);
  const balance = cashbackResume.balance ?? 0;
  const isValid = amount > 0 && amount <= balance;
  const hint = useId();
  return (
    <View style={stepStyles.step}>
      <ZOVText v4 semiBold center textKey="wallet:cashback:voucher-redeem:how-much" style={styles.question} />
      <TextInput
        autoFocus
        inputMode="numeric"
        value={String(moneyMask(amount))}
        onChangeText={(text) => setAmount(Number(moneyToRaw(text)) || 0)}
        accessibilityLabel={getText('wallet:cashback:voucher-redeem:how-much')}
        aria-describedby={hint}
        style={[styles.amount, amount > 0 && (isValid ? styles.valid : styles.invalid)]}
      />
      <ZOVText
        v4
        center
        nativeID={hint}
        textKey="wallet:cashback:voucher-redeem:available-amount"
        textParams={{ amount: moneyMask(balance) }}
        style={styles.available}
      />
      <View style={stepStyles.foot}>
        <ZOVButton
          large
          text="common:redeem"
          disabled={!isValid && !isLoadingVoucherRedeem}
          loading={isLoadingVoucherRedeem}
          onPress={() => dispatch(requestVoucherRedeem(amount))}
          containerStyle={stepStyles.button}
        />
      </View>
    </View>
  );
}

const styles = sheet({
  question: { marginTop: 8, fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  amount: {
    height: 56,
    marginTop: 20,
    marginBottom: 8,
    padding: 0,
    borderBottomWidth: 2,
    borderColor: '$aluminumV2Colors',
    // The line below shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlign: 'center',
    fontSize: 32,
    fontFamily: '$primaryFontBoldV2Fonts',
    fontVariant: ['tabular-nums'],
    color: '$graphiteV2Colors',
  },
  valid: { color: '$supportColorPositiveV2Colors', borderColor: '$supportColorPositiveV2Colors' },
  invalid: { color: '$supportColorNegativeV2Colors', borderColor: '$supportColorNegativeV2Colors' },
  available: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});
