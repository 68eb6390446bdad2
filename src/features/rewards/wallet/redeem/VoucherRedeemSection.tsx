import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';

import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { ZOVVoucherRedeemStepEnum as STEP } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { updateVoucherRedeemStep } from '../actions';
import { selectWallet } from '../selectors';
import { VoucherRedeemFailedStep, VoucherRedeemPendingStep, VoucherRedeemSuccessStep } from './outcomeSteps';
import { ValueSelectorStep } from './ValueSelectorStep';

const steps: Readonly<Record<STEP, { readonly title: string; readonly Step: ComponentType }>> = {
  [STEP.VALUE_SELECTOR]: {
    title: 'wallet:cashback:voucher-redeem:value-selector-title',
    Step: ValueSelectorStep,
  },
  [STEP.VOUCHER_REDEEM_SUCCESS]: {
    title: 'wallet:cashback:voucher-redeem:success-title',
    Step: VoucherRedeemSuccessStep,
  },
  [STEP.VOUCHER_REDEEM_PENDING]: {
    title: 'wallet:cashback:voucher-redeem:pending-title',
    Step: VoucherRedeemPendingStep,
  },
  [STEP.VOUCHER_REDEEM_FAILED]: {
    title: 'wallet:cashback:voucher-redeem:failed-title',
    Step: VoucherRedeemFailedStep,
  },
};

/** The sheet in which cashback becomes a voucher. Of two open wallets the one with the focus shows it. */
export function VoucherRedeemSection() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { voucherRedeemCurrentStep } = useAppSelector(selectWallet);
  if (!voucherRedeemCurrentStep || !isFocused) return null;
  const { title, Step } = steps[voucherRedeemCurrentStep] ?? steps.VALUE_SELECTOR;
  return (
    <ZOVFloatingModal
      isFloatingModalVisible
      hideFloatingModal={() => dispatch(updateVoucherRedeemStep(null))}
      title={title}
      padding={16}
      fixedHeight={false}
    >
      <Step />
    </ZOVFloatingModal>
  );
}
