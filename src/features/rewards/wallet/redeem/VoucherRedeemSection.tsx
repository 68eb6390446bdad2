/*
 * Shows the redeem sheet for as long as the wallet state holds a step, and picks its title,
 * content and button by that step. The typed amount is local to the sheet, while step, balance and
 * loading flag come from the store. The redeem button dispatches requestVoucherRedeem, whose saga
 * later puts an outcome step. Closing sets the step to null, which unmounts the sheet and forgets
 * the amount.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { useSpokenChange } from '@/components/hooks/useSpokenChange';
import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVVoucherRedeemStepEnum as STEP } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { requestVoucherRedeem, updateVoucherRedeemStep } from '../actions';
import { selectWallet } from '../selectors';
import { VoucherRedeemFailedStep, VoucherRedeemPendingStep, VoucherRedeemSuccessStep } from './outcomeSteps';
import { ValueSelectorStep } from './ValueSelectorStep';

/** Content of the sheet for each outcome. */
const outcomes = {
  [STEP.VOUCHER_REDEEM_SUCCESS]: {
    title: 'wallet:cashback:voucher-redeem:success-title',
    Step: VoucherRedeemSuccessStep,
    button: 'common:got-it',
  },
  [STEP.VOUCHER_REDEEM_PENDING]: {
    title: 'wallet:cashback:voucher-redeem:pending-title',
    Step: VoucherRedeemPendingStep,
    button: 'customer-baseline:regulation:modal:dismiss',
  },
  [STEP.VOUCHER_REDEEM_FAILED]: {
    title: 'wallet:cashback:voucher-redeem:failed-title',
    Step: VoucherRedeemFailedStep,
    button: 'customer-baseline:regulation:modal:dismiss',
  },
} as const;

/** Sheet that turns cashback into a voucher. */
export function VoucherRedeemSection() {
  // The sheet is a component of its own so that its state lives only while a step is set: each
  // opening starts again with an amount of 0.
  const { voucherRedeemCurrentStep } = useAppSelector(selectWallet);
  return voucherRedeemCurrentStep ? <RedeemSheet step={voucherRedeemCurrentStep} /> : null;
}

function RedeemSheet({ step }: { step: STEP }) {
  const dispatch = useAppDispatch();
  const { cashbackResume, isLoadingVoucherRedeem } = useAppSelector(selectWallet);
  const [amount, setAmount] = useState(0);
  // Without a known balance nothing can be redeemed: 0 leaves no amount that passes the check
  // below.
  const balance = cashbackResume.balance ?? 0;
  // With a balance of 86.40, the amounts 20 and 86.40 pass, while 0 and 90 don't.
  const isValid = amount > 0 && amount <= balance;
  // Only clears the step and cancels no redeem. The saga puts its outcome step without asking
  // whether the sheet is still open.
  const close = () => dispatch(updateVoucherRedeemStep(null));
  // Undefined stands for the value selector, and title, button and content below all branch on it.
  // Any other step is looked up in `outcomes`, so a step added to the enum needs an entry there.
  const outcome = step === STEP.VALUE_SELECTOR ? undefined : outcomes[step];
  // The buttons stand in the footer: a keyboard leaves little room on low screens.
  const button = outcome ? (
    <ZOVButton large secondary text={outcome.button} onPress={close} containerStyle={styles.button} />
  ) : (
    <ZOVButton
      large
      text="common:redeem"
      disabled={!isValid && !isLoadingVoucherRedeem}
      loading={isLoadingVoucherRedeem}
      onPress={() => dispatch(requestVoucherRedeem(amount))}
      containerStyle={styles.button}
    />
  );
  // LongWait is mounted only while a redeem is loading, so its patience is counted anew for each
  // one.
  return (
    <ZOVFloatingModal
      isFloatingModalVisible
      hideFloatingModal={close}
      title={outcome?.title ?? 'wallet:cashback:voucher-redeem:value-selector-title'}
      padding={16}
      fixedHeight={false}
      footer={<View style={styles.foot}>{button}</View>}
    >
      <View style={styles.step}>
        {outcome ? <outcome.Step /> : <ValueSelectorStep {...{ amount, balance, isValid }} onChange={setAmount} />}
        {!outcome && isLoadingVoucherRedeem && <LongWait />}
      </View>
    </ZOVFloatingModal>
  );
}

/** Most vouchers are made sooner. */
const PATIENCE_MS = 4000;

/** Explains a button that stays busy, in the free room above it. */
function LongWait() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    // If the outcome comes within the four seconds, the component unmounts, the cleanup clears the
    // timer and the customer never sees the message.
    const timer = setTimeout(() => setLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  useSpokenChange(isLong ? getText('wallet:cashback:voucher-redeem:pending-title') : '');
  return isLong && <ZOVText v4 center textKey="wallet:cashback:voucher-redeem:pending-title" style={styles.wait} />;
}

/**
 * The minimum height of `step` leaves free room under the amount, and the automatic margin of
 * `wait` pushes the message down to the end of it.
 */
const styles = createStyles({
  step: { minHeight: 198 },
  wait: { marginTop: 'auto', fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  foot: { padding: 16 },
  button: { width: '100%', margin: 0 },
});
