/*
 * Shows purchases as cards and holds the state of the question asked before buying one again.
 * Pressing an order dispatches `onPressOrder` at once, while pressing its redo button only stores
 * the order in `pendingRedoOrder`, which makes the alert visible. Confirming dispatches
 * `redoPurchase` for the stored order, and cancelling just clears it.
 */
import { useCallback, useDeferredValue, useState } from 'react';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { useAppDispatch } from '@/core/state';
import { styleText } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';

import { type fetchOrder, type Id, redoPurchase } from '../actions';
import type { OrderGroup } from '../groupOrdersByBasketGroup';
import type { OrderShipmentProps } from './OrderShipment';
import { ZOVOrderCard } from './ZOVOrderCard';

export interface OrdersStyle {
  readonly statusColor: StyleVariable;
  readonly buttonBackgroundColor: StyleVariable;
  readonly alert: { readonly color: StyleVariable };
}

interface Props {
  readonly orders: readonly OrderGroup[];
  readonly styleProps: OrdersStyle;
  readonly onPressOrder: typeof fetchOrder;
  readonly hideRedoPurchaseButton: boolean;
  /** "fidelity" when shown in the loyalty area. */
  readonly routeOrigin: string | null;
}

/** Fills the largest screens. */
const FIRST_PURCHASES = 4;

interface PendingOrder {
  readonly id: Id;
  readonly sellerId: Id | null | undefined;
}

/** Purchase cards, and the confirmation before an order is bought again. */
export function OrdersListSection({ orders, styleProps, onPressOrder, hideRedoPurchaseButton, routeOrigin }: Props) {
  const dispatch = useAppDispatch();
  // Both the alert's visibility and the order it is about: null means closed, so the two can't
  // disagree.
  const [pendingRedoOrder, setPendingRedoOrder] = useState<PendingOrder | null>(null);
  const { statusColor, buttonBackgroundColor, alert } = styleProps;
  // Renders the first purchases, and the others once these are seen.
  const isFullyRendered = useDeferredValue(true, false);
  // Ignores a missing id. `navigate` is true only when `routeOrigin` is null: with "fidelity" the
  // action gets `navigate: false` and that origin.
  const open = useCallback<OrderShipmentProps['onPress']>(
    (orderId) => {
      if (orderId) dispatch(onPressOrder({ orderId, navigate: routeOrigin === null, origin: routeOrigin }));
    },
    [dispatch, onPressOrder, routeOrigin],
  );
  // A press without an id stores null, so the alert stays closed. `sellerId` may be missing and is
  // kept as it is.
  const askToRedo = useCallback<OrderShipmentProps['onPressRedoPurchase']>(
    (id, sellerId) => setPendingRedoOrder(id ? { id, sellerId } : null),
    [],
  );
  // With 10 purchases, the first render maps 4 and the deferred one all 10. The keys come from the
  // group ids, so the first cards are kept rather than mounted again.
  return (
    <>
      {(isFullyRendered ? orders : orders.slice(0, FIRST_PURCHASES)).map((group) => (
        <ZOVOrderCard
          key={group.basketGroupId ?? 'none'}
          group={group}
          statusColor={statusColor}
          buttonBackgroundColor={buttonBackgroundColor}
          hideRedoPurchaseButton={hideRedoPurchaseButton}
          onPress={open}
          onPressRedoPurchase={askToRedo}
        />
      ))}
      <ZOVAlert
        v4
        isVisible={!!pendingRedoOrder}
        text="order-tracking:redo-purchase:description"
        onConfirm={() => {
          setPendingRedoOrder(null);
          // Still holds the order after the reset above, because setting state doesn't change the
          // constant of the current render.
          if (!pendingRedoOrder) return;
          dispatch(redoPurchase(pendingRedoOrder.id, pendingRedoOrder.sellerId, routeOrigin ?? undefined));
        }}
        onCancel={() => setPendingRedoOrder(null)}
        actionsTextStyle={{ color: alert.color.startsWith('$') ? styleText(alert.color) : alert.color }}
      />
    </>
  );
}
