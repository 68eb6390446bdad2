/*
 * Shows the tracking of one order from a department, leaving the content to the shared base
 * screen. The order id comes from the route, while the store code and the running department come
 * from the state. From these it sets the title, the colours and whether the button to repeat the
 * purchase is hidden.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';

import type { ViewShotHandle } from '@/components/media/ZOVViewShot';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { getText } from '@/core/getText';
import type { OrderTrackingParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { departmentPropsOf } from '@/features/department/DEPARTMENT_PROPS';
import { useDepartmentPalette } from '@/features/department/useDepartmentPalette';
import { selectCurrentRunning } from '@/features/ecomCore/selectors';
import { getErpCode } from '@/utils/delivery';

import { BaseOrderTrackingScreenConnected } from '../components/BaseOrderTrackingScreenConnected';

/** A delivery of one of the smaller stores, in its colours. */
function DepartmentOrderTrackingScreen({ navigation, route, sendToAnalytics }: ScreenProps<OrderTrackingParams>) {
  const orderId = route.params?.orderId;
  const storeId = useAppSelector(getErpCode);
  const running = useAppSelector(selectCurrentRunning);
  const { primaryColor } = useDepartmentPalette();
  const viewShotRef = useRef<ViewShotHandle>(null);

  // The order id isn't sent, but as a dependency it makes another order on the same screen count
  // as a new view.
  useEffect(() => sendToAnalytics({ storeId }), [sendToAnalytics, storeId, orderId]);
  // A layout effect, so the title is requested before the frame is shown and not after it.
  useLayoutEffect(() => {
    const text = getText('order-tracking:navigation:title-ecom', { order: orderId ?? '' });
    // Without a running department the type key is left out altogether, not set to undefined. A
    // missing order id leaves its place in the title empty.
    navigation.setParams({ topBar: { title: { text }, ...(running && { type: running }) } });
  }, [navigation, orderId, running]);

  return (
    <BaseOrderTrackingScreenConnected
      orderId={orderId}
      viewShotRef={viewShotRef}
      loaderColor={primaryColor}
      primaryColor={primaryColor}
      secondaryColor={primaryColor}
      hideRedoPurchaseButton={departmentPropsOf(running).hideRedoPurchaseButton}
    />
  );
}

export const DepartmentOrderTrackingScreenConnected = withBaseScreen(DepartmentOrderTrackingScreen);
