import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { pushToCashierTimeWaiting, pushToCashierYourTurn } from '@/core/navigation/expressCashierStack';
import { useAppSelector } from '@/core/state';

import { selectOpenStatus } from './selectors';

/** Leads on when the customer is called to a till, or from a screen that has no place beside an appointment. */
export function useAppointmentScreen(mayStayWhileOpen: boolean) {
  const status = useAppSelector(selectOpenStatus);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    if (status === 'EM_ATENDIMENTO') pushToCashierYourTurn();
    if (status === 'ABERTO' && !mayStayWhileOpen) pushToCashierTimeWaiting();
  }, [isFocused, status, mayStayWhileOpen]);
}
