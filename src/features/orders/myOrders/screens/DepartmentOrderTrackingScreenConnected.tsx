/*
 * Shows one order in the colours of the running store and puts its number into the top bar. The
 * order id comes from the route, while the store and its palette come from the state. The exported
 * department screen passes no cancellation props. The wine store's screen wraps the same
 * component, adds those props and holds the confirmation dialog, so pressing cancel first opens
 * the dialog and only its confirmation dispatches the cancellation.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import type { ViewShotHandle } from '@/components/media/ZOVViewShot';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import type { OrderTrackingParams } from '@/core/navigation/shopParams';
import { selectProvided } from '@/core/provided';
import { departmentPropsOf } from '@/core/shop/DEPARTMENT_PROPS';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { cancelPurchase } from '../actions';
import { BaseOrderTrackingScreenConnected } from '../components/BaseOrderTrackingScreenConnected';
import { selectMyOrders } from '../selectors';

/**
 * Both are optional: a screen that leaves them out passes undefined on to the shared tracking
 * screen.
 */
interface Cancellation {
  readonly showCancelableButton?: boolean;
  readonly onCancellationPress?: () => void;
}

/** Tracking screen of the smaller stores, in their colours. */
function DepartmentOrderTrackingScreen({
  navigation,
  route,
  sendToAnalytics,
  title = 'order-tracking:navigation:title-ecom',
  ...cancellation
}: ScreenProps<OrderTrackingParams> & Cancellation & { readonly title?: string }) {
  const orderId = route.params?.orderId;
  const storeId = useAppSelector(selectProvided('erpCode'));
  const running = useAppSelector(selectCurrentRunning);
  const { primaryColor } = useDepartmentPalette();
  const viewShotRef = useRef<ViewShotHandle>(null);

  // The order id isn't part of the report, but as a dependency it causes a new one when the same
  // screen gets another order.
  useEffect(() => sendToAnalytics({ storeId }), [sendToAnalytics, storeId, orderId]);
  // A layout effect runs before painting, so the title is set without first showing the old one. A
  // missing order id becomes an empty string in the text.
  useLayoutEffect(() => {
    const text = getText(title, { order: orderId ?? '' });
    // With no running store the spread adds nothing, so the bar gets no type key at all instead of
    // an empty one.
    navigation.setParams({ topBar: { title: { text }, ...(running && { type: running }) } });
  }, [navigation, orderId, running, title]);

  return (
    <BaseOrderTrackingScreenConnected
      orderId={orderId}
      viewShotRef={viewShotRef}
      primaryColor={primaryColor}
      secondaryColor={primaryColor}
      hideRedoPurchaseButton={departmentPropsOf(running).hideRedoPurchaseButton}
      showCancelableButton={cancellation.showCancelableButton}
      onCancellationPress={cancellation.onCancellationPress}
    />
  );
}

export const DepartmentOrderTrackingScreenConnected = withBaseScreen<OrderTrackingParams>((screen) => (
  <DepartmentOrderTrackingScreen {...screen} />
));

/** The wine store's version, where an order that needs rescheduling can also be cancelled. */
function AdegaOrderTracking(screen: ScreenProps<OrderTrackingParams>) {
  const dispatch = useAppDispatch();
  // The cancel button needs an order marked for rescheduling and neither operation under way. With
  // needReschedule true and orderIsBeingCancelled true, for example, it is hidden, which prevents
  // a second request during the first.
  const { trackedOrder: order, orderIsBeingCancelled, orderIsBeingRescheduled } = useAppSelector(selectMyOrders);
  const [isAsking, setAsking] = useState(false);
  const closeConfirmation = () => setAsking(false);
  return (
    <>
      <DepartmentOrderTrackingScreen
        {...screen}
        title="order-tracking:navigation:title"
        showCancelableButton={!!order?.needReschedule && !orderIsBeingCancelled && !orderIsBeingRescheduled}
        onCancellationPress={() => setAsking(true)}
      />
      <ZOVAlert
        v4
        isVisible={isAsking}
        title="order-tracking:alert-order-cancel:title"
        text="order-tracking:alert-order-cancel:text"
        onCancel={closeConfirmation}
        onConfirm={() => {
          // The dialog closes right away and doesn't wait for the outcome of the cancellation.
          closeConfirmation();
          // The tracked order is read from the state and may be absent; then confirming only
          // closes the dialog.
          if (order) dispatch(cancelPurchase(order));
        }}
      />
    </>
  );
}

export const AdegaOrderTrackingScreen = withBaseScreen(AdegaOrderTracking);
