/*
 * Offers a shortcut to the customer's last order and requests that order whenever the screen gains
 * focus while the feature is switched on. The connected component reads the switch and the order
 * from the store and hands them down with two dispatching callbacks. The response returns through
 * the selector, so the bar appears with a later render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { pushToOrderTrackingFromHome } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchLastOrder, fetchOrder } from '@/features/orders/myOrders/actions';
import { selectLastOrder } from '@/features/orders/myOrders/selectors';
import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly fetchLastOrderDispatched: () => void;
  readonly fetchOrderDispatched: (order: { readonly orderId: string | number }) => void;
  readonly order?: { readonly id?: string | number } | null;
  /** Whether order tracking is switched on. */
  readonly isActive?: boolean;
}

/** Bar that opens the tracking of the last order. No id of the home modules uses it yet. */
function OrderTrackingSection({ fetchLastOrderDispatched, fetchOrderDispatched, order, isActive = false }: Props) {
  const isFocused = useIsFocused();
  // The connected component passes a new arrow function on each render. As an effect event it
  // stays out of the dependencies, so only a change of focus or of the switch fetches again.
  const look = useEffectEvent(() => fetchLastOrderDispatched());
  useEffect(() => {
    if (isFocused && isActive) look();
  }, [isFocused, isActive]);

  const orderId = order?.id;
  // A null order, a missing id, 0 and an empty string all hide the bar. The hooks must stay above
  // this return.
  if (!orderId) return null;
  return (
    <ZOVTouchable
      accessibilityLabel="fidelity:home:order-tracking"
      onPress={() => {
        pushToOrderTrackingFromHome(orderId);
        fetchOrderDispatched({ orderId });
      }}
      style={styles.bar}
    >
      <ZOVIcon name="truck-fast" size={24} color="$tertiaryFontColor" />
      <ZOVText v4 semiBold textKey="fidelity:home:order-tracking" style={styles.text} />
      <ZOVIcon name="chevron-right" size={24} color="$tertiaryFontColor" />
    </ZOVTouchable>
  );
}

export function OrderTrackingSectionConnected() {
  const dispatch = useAppDispatch();
  // A missing level, such as settings that are not loaded, counts as switched off.
  const isActive = useAppSelector(({ appSettings }) => !!appSettings.settings?.features?.trackOrder?.isActive);
  return (
    <OrderTrackingSection
      fetchLastOrderDispatched={() => dispatch(fetchLastOrder())}
      fetchOrderDispatched={(order) => dispatch(fetchOrder(order))}
      order={useAppSelector(selectLastOrder)}
      isActive={isActive}
    />
  );
}

const styles = createStyles({
  bar: {
    width: '100%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: '$primaryColor',
  },
  text: { flex: 1, fontSize: 16, lineHeight: 22, color: '$tertiaryFontColor' },
});
