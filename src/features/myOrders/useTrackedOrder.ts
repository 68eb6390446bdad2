import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/core/state';

import { fetchOrder, type Id } from './actions';

/**
 * Loads the order of a screen that a link has opened, or that comes back after another order was followed. Who opens the
 * screen from a list has asked for the order already.
 */
export function useTrackedOrder(orderId: Id | undefined) {
  const { dispatch, getState } = useStore<RootState>();
  const shown = useRef<Id>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (orderId === undefined) return;
      const { trackedOrderId, isFetchingOrder } = getState().myOrders;
      const isTracked = String(trackedOrderId) === String(orderId);
      if (!isTracked || (shown.current !== orderId && !isFetchingOrder)) dispatch(fetchOrder({ orderId }));
      shown.current = orderId;
    }, [dispatch, getState, orderId]),
  );
}
