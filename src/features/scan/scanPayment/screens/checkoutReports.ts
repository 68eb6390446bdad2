/*
 * Builds analytics reports for the checkout from the cart in the store. The first hook returns a
 * plain function for its caller to call at each step; the second uses it in an effect to send the
 * conclusion without being called again by the screen.
 */
import { useEffect, useEffectEvent } from 'react';

import { CheckoutAnalytics } from '@/analytics/events/CheckoutAnalytics';
import type { ScreenProps } from '@/components/screen/withBaseScreen';
import { ZOVAnalyticsCheckoutStepEnum } from '@/core/enums/ZOVAnalyticsCheckoutStepEnum';
import { useAppSelector } from '@/core/state';
import { selectScanCart } from '@/features/scan/scanCart/selectors';

type Report = ScreenProps['sendToAnalytics'];

/** Returns a function that reports a step of the checkout with the cart. */
export function useCheckoutReport(sendToAnalytics: Report) {
  const cart = useAppSelector(selectScanCart);
  return (step: ZOVAnalyticsCheckoutStepEnum, others?: object) => {
    const checkoutInfo = CheckoutAnalytics.mountCheckoutInfo({
      basketGroup: { ...cart, id: cart?.basketGroupId },
      storeId: cart?.storeId,
      step,
    });
    // The extra fields are spread last, so a caller can replace any of the fields before them.
    sendToAnalytics({ checkoutInfo, 'u.storeID': cart?.storeId, productList: cart?.productList, ...others });
  };
}

/** Reports the purchase once, when its order number is known. */
export function useConclusionReport(sendToAnalytics: Report, others?: object) {
  const baseId = useAppSelector(({ scanPayment }) => scanPayment.finishedOrder.baseId);
  const report = useCheckoutReport(sendToAnalytics);
  // As an effect event it reads the cart, order number and extra fields of the latest render,
  // without making them dependencies that would send the report again.
  const conclude = useEffectEvent(() =>
    report(ZOVAnalyticsCheckoutStepEnum.CONCLUSION, { 'checkoutInfo.orderId': String(baseId), ...others }),
  );
  // The effect depends on this flag, not on the number, so going from one known number to another
  // while mounted sends nothing more.
  const hasNumber = baseId !== undefined;
  useEffect(() => {
    if (hasNumber) conclude();
  }, [hasNumber]);
}
