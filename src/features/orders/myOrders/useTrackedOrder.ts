import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/core/state';

import { fetchOrder, type Id } from './actions';

/** Loads the screen's order on focus, unless it is loaded already: another screen may have replaced it. */
export function useTrackedOrder(orderId: Id | undefined) {
  const { dispatch, getState } = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      if (orderId === undefined || String(getState().myOrders.trackedOrderId) === String(orderId)) return;
      dispatch(fetchOrder({ orderId }));
    }, [dispatch, getState, orderId]),
  );
}
