/*
 * Shows the cart with its totals and starts the payment, or asks for the outcome of one already
 * sent. The flags of the payment state choose the foot: normally a button that dispatches
 * finishPayment, but while the outcome is unknown a warning with a button that dispatches
 * checkPayment. Results come back through the same state, so nothing here awaits them. A separate
 * flag in the cart state opens the alert about the expired time, whose confirmation leads to the
 * home.
 */
import { useEffect, useEffectEvent } from 'react';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAnalyticsCheckoutStepEnum } from '@/core/enums/ZOVAnalyticsCheckoutStepEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import type { ScanOrderSummaryParams } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { hideTimeOutDialog } from '@/features/scan/scanCart/actions';
import { selectScanCart, selectScanCartState } from '@/features/scan/scanCart/selectors';
import { selectScanStore } from '@/features/scan/scanStore/selectors';
import { ZOVOrderResume } from '@/features/scan/summary/ZOVOrderResume';
import { ZOVProductsListCard } from '@/features/scan/summary/ZOVProductsListCard';
import { useSpendingPageGuard } from '@/platform/modal/DoubleTapGuard';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';

import { checkPayment, finishPayment } from '../actions';
import { selectScanPayment } from '../selectors';
import { useCheckoutReport } from './checkoutReports';

/** The purchase before it is paid. */
function ScanAndGoOrderSummary({ route, sendToAnalytics }: ScreenProps<ScanOrderSummaryParams>) {
  const dispatch = useAppDispatch();
  // Present only if the screen was opened with card data. Otherwise finishPayment is dispatched
  // with undefined as its argument.
  const card = route.params?.creditCardInformation;
  const cart = useAppSelector(selectScanCart);
  const { storeInfo } = useAppSelector(selectScanStore);
  const { timeoutDialog: hasExpired } = useAppSelector(selectScanCartState);
  // isPaymentUnknown replaces the pay button altogether, so an order that may already be paid
  // can't be sent a second time from here. A finishedOrder with an id disables the pay button, as
  // does an empty cart.
  const { finishedOrder, isProcessingPayment, isProcessingOffer, isPaymentUnknown } = useAppSelector(selectScanPayment);
  const sendReport = useCheckoutReport(sendToAnalytics);
  // An effect event reads the current storeInfo without being a dependency, so the step is
  // reported on mounting and not again when the store's data changes.
  const report = useEffectEvent(() =>
    sendReport(ZOVAnalyticsCheckoutStepEnum.RESUME, { 'u.storeID': storeInfo.storeId }),
  );
  useEffect(() => report(), []);
  useSpendingPageGuard();

  // Drives the loading look and also guards both onPress handlers: `isBusy || dispatch(...)` stops
  // at the first operand while a request is running.
  const isBusy = isProcessingPayment || isProcessingOffer;
  // Hides the dialog first: its flag lives in the cart state, not in this component, and would
  // outlast the screen.
  const leave = () => {
    dispatch(hideTimeOutDialog());
    replaceToHome();
  };
  const products = cart?.productList ?? [];
  // dayjs treats undefined as the current time but null as an invalid date, which would print
  // "Invalid Date". Turning null into undefined makes a cart without a change date show the
  // present moment, for example 05/03/2024 and 14:07.
  const changed = dayjs(cart?.lastmodifiedDate ?? undefined);
  return (
    <StepPage
      style={styles.page}
      foot={
        isPaymentUnknown ? (
          <>
            <ZOVText v4 center accessibilityRole="alert" textKey="scan-and-go:payment:unknown" style={styles.warning} />
            <MainButton
              text="scan-and-go:payment:check"
              loading={isBusy}
              onPress={() => isBusy || dispatch(checkPayment())}
            />
          </>
        ) : (
          <MainButton
            text="scan-and-go:order-sumary:finish-payment"
            loading={isBusy}
            disabled={!!finishedOrder.id || products.length === 0}
            onPress={() => isBusy || dispatch(finishPayment(card?.attributes))}
          />
        )
      }
    >
      <ZOVOrderResume
        storeName={storeInfo.name}
        orderDate={changed.format('DD/MM/YYYY')}
        orderTime={changed.format('HH:mm')}
        itemQuantity={products.length}
        totalPrice={cart?.totalPrice}
        discount={cart?.totalDiscount ?? 0}
        totalPricePromotion={cart?.totalPricePromotion}
      />
      <ZOVProductsListCard title="scan-and-go:order-sumary:title:items-details" products={products} />
      <ZOVAlert
        v4
        isVisible={hasExpired}
        title="scan-and-go:expired-timeout:title"
        text="scan-and-go:expired-timeout:text"
        onConfirm={leave}
        onConfirmText="scan-and-go:expired-timeout:confirm"
      />
    </StepPage>
  );
}

export const ScanAndGoOrderSummaryScreenConnected = withBaseScreen<ScanOrderSummaryParams>(ScanAndGoOrderSummary, {
  hasFlagSecure: true,
});

const styles = createStyles({
  page: { gap: 12 },
  warning: { marginBottom: 12, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
});
