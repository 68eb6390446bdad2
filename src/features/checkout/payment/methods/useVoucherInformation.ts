/*
 * Decides whether the shopping voucher can pay for the basket, and applies or removes it. Total,
 * amount and settings give the price check and the availability, which in turn pick the message.
 * Applying and removing both dispatch a pair of actions, one for the payment types and one for the
 * selected payments, so that the two stay in step.
 */
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { ZOVVoucherMessages } from '@/core/enums/ZOVVoucherMessages';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';

import { addPaymentTypes, removePaymentTypes, selectPayment, unselectPayment } from '../actions';
import { selectPaymentOptions, selectPaymentSettings, selectSelectedPayments } from '../selectors';
import type { SelectedPayment } from './SelectedPayment';

const { FOOD_CARD_PLUS_CREDIT_CARD, PIX, VALE_COMPRAS } = ZOVPaymentMethodTypeEnum;
/** In reais: the voucher must leave more than this to pay. */
const LEAST_REST = 1;

/** Whether the customer's shopping voucher can pay, and the functions that apply or remove it. */
export function useVoucherInformation() {
  const dispatch = useAppDispatch();
  const total = useAppSelector((state) => selectBasketGroup(state)?.totalPricePromotion) ?? 0;
  const options = useAppSelector(selectPaymentOptions);
  const settings = useAppSelector(selectPaymentSettings);
  const selected = useAppSelector(selectSelectedPayments);
  const voucherInfo = useAppSelector(({ payment }) => payment.voucherInfo);

  // Without double payment the option is undefined, which leaves `voucherData` undefined, makes
  // the price invalid and turns applying into a no-op.
  const option = settings.canUseDoublePayment ? options[VALE_COMPRAS] : undefined;
  // An amount of 0 counts as missing, so the option's amount takes its place.
  const value = voucherInfo.value || option?.forceValue || 0;
  const voucherData: SelectedPayment | undefined = option && {
    type: VALE_COMPRAS,
    data: { paymentOptionCode: VALE_COMPRAS, value, name: 'payment:payment-method:voucher' },
  };
  // Compared in rounded cents, as decimal subtraction is inexact. From a total of 50, a voucher of
  // 49 leaves 100 cents and fails; 48.99 leaves 101 and passes.
  const isValidPrice = !!option && Math.round((total - value) * 100) > LEAST_REST * 100;
  const voucherIsApplied = !!selected[VALE_COMPRAS];
  // Doesn't look at `voucherIsApplied`: an applied voucher that stops being available gets the
  // unavailable or invalid message.
  const isAvailable = !settings.isSplitPayment && isValidPrice && voucherInfo.isValid;

  const selectVoucherPayment = () => {
    if (!voucherData) return;
    dispatch(addPaymentTypes([VALE_COMPRAS]));
    dispatch(selectPayment({ identifier: VALE_COMPRAS, paymentMethod: voucherData }));
  };
  const removeVoucherPayment = () => {
    dispatch(removePaymentTypes([VALE_COMPRAS]));
    dispatch(unselectPayment({ identifier: VALE_COMPRAS }));
  };

  return {
    voucherData,
    isValidPrice,
    voucherIsApplied,
    isAvailable,
    voucherMessage: isAvailable
      ? voucherIsApplied
        ? ZOVVoucherMessages.VOUCHER_APPLIED
        : ZOVVoucherMessages.VOUCHER_AVAILABLE
      : isValidPrice
        ? ZOVVoucherMessages.VOUCHER_UNAVAILABLE
        : ZOVVoucherMessages.VOUCHER_INVALID,
    selectVoucherPayment,
    removeVoucherPayment,
    handleChangeVoucherState() {
      if (voucherIsApplied) {
        // Twice, since quick presses may have added the type twice.
        removeVoucherPayment();
        removeVoucherPayment();
        return;
      }
      selectVoucherPayment();
      // `selected` is still the selection of this render, from before the dispatches above.
      if (selected[PIX] || selected[FOOD_CARD_PLUS_CREDIT_CARD]) {
        dispatch(unselectPayment({ identifier: [PIX, FOOD_CARD_PLUS_CREDIT_CARD] }));
      }
    },
  };
}
