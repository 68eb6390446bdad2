/*
 * Takes an applied voucher's amount off the basket total, counting a missing total or voucher as
 * 0.
 */
import { useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';

import { useVoucherInformation } from './useVoucherInformation';

/** Order total, applied voucher and remaining amount, in reais. */
export function useAmountToPay() {
  const { voucherIsApplied, voucherData } = useVoucherInformation();
  const total = useAppSelector((state) => selectBasketGroup(state)?.totalPricePromotion) ?? 0;
  // With a total of 100, an applied voucher of 30 leaves 70; one merely available leaves 100.
  const voucher = (voucherIsApplied && voucherData?.data?.value) || 0;
  return { total, voucher, toPay: total - voucher };
}
