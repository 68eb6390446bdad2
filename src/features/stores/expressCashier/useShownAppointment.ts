import { useState } from 'react';

import { useAppSelector } from '@/core/state';

import { selectExpressCashier } from './selectors';

/**
 * Returns the appointment's data for a screen, and keeps it after the end of the appointment until the screen closes.
 */
export function useShownAppointment() {
  const current = useAppSelector(selectExpressCashier);
  const [shown, setShown] = useState(current);
  if (current.schedule.scheduleId && shown !== current) setShown(current);
  const { schedule, selectedStore, cashier, expressCashierMessageRate } = shown;
  const { dtSchedule, ticket } = schedule;
  return { dtSchedule, ticket, storeName: selectedStore?.name ?? '', cashier, question: expressCashierMessageRate };
}
