import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import type { OrderModel } from '@/core/models/OrderModel';
import { type RootState, useAppSelector } from '@/core/state';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';

import { fetchDeliveryOptionSchedule, restoreSchedule } from './actions';

interface Request {
  readonly isNal: boolean | undefined;
  /** The placed order being rescheduled; undefined for the cart. */
  readonly order: OrderModel | undefined;
  /** Called when no slot is left. Must be a stable function. */
  readonly onEmpty: (isEmpty: true) => void;
}

/**
 * Loads the slots for a screen and returns a function to reload them. Slots of a placed order replace the cart's only
 * while the screen is focused.
 */
export function useSlots({ isNal, order, onEmpty }: Request) {
  const { dispatch, getState } = useStore<RootState>();
  const deliveryOption = useAppSelector(selectDeliveryOption);
  const load = useCallback(
    () => void dispatch(fetchDeliveryOptionSchedule({ deliveryOption, isNal, order, onEmpty: () => onEmpty(true) })),
    [dispatch, deliveryOption, isNal, order, onEmpty],
  );
  useFocusEffect(
    useCallback(() => {
      const { schedule } = getState();
      load();
      return order && (() => void dispatch(restoreSchedule(schedule)));
    }, [dispatch, getState, load, order]),
  );
  return load;
}
