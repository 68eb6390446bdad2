import { useState } from 'react';

import { useAppSelector } from '@/core/state';

import { selectExpressCashier } from './selectors';

/** What a screen shows of the appointment. It stays until the screen is gone, though the appointment has ended. */
export function useShownAppointment() {
  const current = useAppSelector(selectExpressCashier);
  const [shown, setShown] = useState(current);
  if (current.schedule.scheduleId && shown !== current) setShown(current);
  const { schedule, selectedStore, cashier, expressCashierMessageRate } = shown;
  const { dtSchedule, ticket } = schedule;
  return { dtSchedule, ticket, storeName: selectedStore?.name ?? '', cashier, question: expressCashierMessageRate };
}
