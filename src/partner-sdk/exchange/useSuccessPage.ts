import { useCallback, useEffect, useRef } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { isStandalone } from '../config/environments';
import { OrbyThemeDefault } from '../design-system/theme';
import { useStatusBarColor } from '../providers/StatusBarProvider';
import { selectMultItens } from '../store/configFeature';
import { useOrbySelector } from '../store/hooks';
import { useMembreVoucher } from '../vouchers/MemberVoucherProvider';
import { useOrders } from '../vouchers/OrderProvider';

/**
 * For the green success pages: sets the status bar's colour, and makes "back" lead home instead of into the finished
 * flow.
 */
export function useSuccessPage(goHome: () => void) {
  const { getOrdersQuantity } = useOrders();
  const { getTotalAvailableVouchers } = useMembreVoucher();
  const hasBag = useOrbySelector(selectMultItens);

  useStatusBarColor(OrbyThemeDefault.colorsOrby.status.success);
  // The tab bar shows the number of exchanges.
  useEffect(() => {
    if (isStandalone) void (hasBag ? getOrdersQuantity() : getTotalAvailableVouchers());
    // oxlint-disable-next-line react/exhaustive-deps -- once
  }, []);
  const latest = useRef(goHome);
  useEffect(() => {
    latest.current = goHome;
  });
  useBackPress(useCallback(() => latest.current(), []));
}
