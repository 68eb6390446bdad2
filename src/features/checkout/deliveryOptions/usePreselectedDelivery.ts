/*
 * Dispatches the basket's delivery as the selection after mounting. It is read without a
 * subscription, so later basket changes don't select again.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/core/state';

import { select } from './actions';
import { selectDeliveryOption } from './selectors';

/** Selects the basket's delivery when the screen opens. */
export function usePreselectedDelivery() {
  const { getState, dispatch } = useStore<RootState>();
  useEffect(() => void dispatch(select(selectDeliveryOption(getState()))), [dispatch, getState]);
}
