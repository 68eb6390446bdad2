/*
 * Shows one grocery order and takes the customer through requesting its cancellation. The button
 * of the tracking screen opens the request dialog, its confirmation dispatches the request, and a
 * second dialog deals with the outcome, offering retry and help. Both dialogs take their progress
 * from the orders state, and the screen clears the cancellation status on closing a dialog as well
 * as on losing focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useLayoutEffect } from 'react';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { getText } from '@/core/getText';
import type { OrderTrackingParams } from '@/core/navigation/shopParams';
import { selectProvided } from '@/core/provided';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { clearRequestCancellationStatus, openRequestCancellationModal, requestOrderCancellation } from '../actions';
import { BaseOrderTrackingScreenConnected } from '../components/BaseOrderTrackingScreenConnected';
import { CancellationStatusModal } from '../components/CancellationStatusModal';
import { RequestCancellationModal } from '../components/RequestCancellationModal';
import { openHelp } from '../openHelp';
import { selectMyOrders } from '../selectors';

/** Tracking screen of the grocery store, where the customer can request a cancellation. */
function StoreOrderTrackingScreen({ navigation, route, sendToAnalytics }: ScreenProps<OrderTrackingParams>) {
  const dispatch = useAppDispatch();
  const { orderId, origin } = route.params ?? {};
  const storeId = useAppSelector(selectProvided('erpCode'));
  const { trackedOrder, isRequestingOrderCancellation } = useAppSelector(selectMyOrders);

  useEffect(() => sendToAnalytics({ storeId }), [sendToAnalytics, storeId]);
  // Sets the title before painting and again when the order id changes; without an id the text
  // gets an empty string.
  useLayoutEffect(() => {
    const text = getText('order-tracking:navigation:title-ecom', { order: orderId ?? '' });
    navigation.setParams({ topBar: { title: { text } } });
  }, [navigation, orderId]);

  // Memoized because the focus effect below depends on it: a new function on each render would run
  // the cleanup while the screen is still in use. The void keeps the result of the dispatch from
  // being returned.
  const close = useCallback(() => void dispatch(clearRequestCancellationStatus()), [dispatch]);
  // Nothing happens on focus. The returned function is the cleanup, run on blur or unmount, so a
  // status left open here doesn't greet the next order.
  useFocusEffect(useCallback(() => close, [close]));
  // Serves the first attempt and the retry alike. It passes no order id.
  const request = () => dispatch(requestOrderCancellation());

  return (
    <>
      <BaseOrderTrackingScreenConnected
        orderId={orderId}
        primaryColor="$primaryColorV2Colors"
        secondaryColor="$secondaryColorV2Colors"
        isTrackingOrderFromHome={origin === ZOVAppProductEnum.FIDELITY}
        showCancelableButton={!!trackedOrder?.canCancel}
        onCancellationPress={() => dispatch(openRequestCancellationModal())}
      />
      <RequestCancellationModal
        onClose={close}
        onRequestCancellation={request}
        loading={isRequestingOrderCancellation}
      />
      <CancellationStatusModal
        onClose={close}
        onHelp={() => {
          // The status is cleared before help opens, so the dialog isn't left standing over it.
          close();
          openHelp();
        }}
        onRetry={request}
        loading={isRequestingOrderCancellation}
      />
    </>
  );
}

export const StoreOrderTrackingScreenConnected = withBaseScreen(StoreOrderTrackingScreen, {
  layout: { hasTabBar: false },
});
