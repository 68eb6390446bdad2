import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { type RootState, useAppSelector } from '@/core/state';
import { selectDeliveryOption } from '@/features/checkout/deliveryOptions/selectors';
import type { OrderModel } from '@/models/OrderModel';

import { fetchDeliveryOptionSchedule, restoreSchedule } from './actions';

interface Request {
  readonly isNal: boolean | undefined;
  /** The placed order that gets another slot. */
  readonly order: OrderModel | undefined;
  /** No slot is left. Must stay the same function. */
  readonly onEmpty: (isEmpty: true) => void;
}

/**
 * Loads the days and hours that a screen lets choose from; returns how to load them again. Those of a placed order take
 * the place of the cart's only as long as the screen is shown.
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
