import { useEffect } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/core/state';

import { select } from './actions';
import { selectDeliveryOption } from './selectors';

/** The choice of delivery opens with the one that the basket has. */
export function usePreselectedDelivery() {
  const { getState, dispatch } = useStore<RootState>();
  useEffect(() => void dispatch(select(selectDeliveryOption(getState()))), [dispatch, getState]);
}
