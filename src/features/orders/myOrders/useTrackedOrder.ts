import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/core/state';

import { fetchOrder, type Id } from './actions';

/** Loads a screen's own order, unless that was asked for already: another may have been followed meanwhile. */
export function useTrackedOrder(orderId: Id | undefined) {
  const { dispatch, getState } = useStore<RootState>();
  useFocusEffect(
    useCallback(() => {
      if (orderId === undefined || String(getState().myOrders.trackedOrderId) === String(orderId)) return;
      dispatch(fetchOrder({ orderId }));
    }, [dispatch, getState, orderId]),
  );
}
