import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { pushToCashierTimeWaiting, pushToCashierYourTurn } from '@/core/navigation/expressCashierStack';
import { useAppSelector } from '@/core/state';

import { selectOpenStatus } from './selectors';

/**
 * Opens the screen that fits the appointment's status. With `mayStayWhileOpen` the current screen stays until the
 * customer is called to a till.
 */
export function useAppointmentScreen(mayStayWhileOpen: boolean) {
  const status = useAppSelector(selectOpenStatus);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    if (status === 'EM_ATENDIMENTO') pushToCashierYourTurn();
    if (status === 'ABERTO' && !mayStayWhileOpen) pushToCashierTimeWaiting();
  }, [isFocused, status, mayStayWhileOpen]);
}
