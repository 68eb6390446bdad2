import type { RootState } from '@/core/state';
import { dayjs } from '@/utils/dayjs';

export const selectExpressCashier = (state: RootState) => state.expressCashier;

/** Returns the status of an appointment that is still to come; undefined once the customer has been served. */
export function selectOpenStatus({ expressCashier: { schedule } }: RootState) {
  const { scheduleId, status } = schedule;
  return scheduleId && status !== 'AGUARDANDO_RESPOSTA' ? (status ?? 'ABERTO') : undefined;
}

/** Returns the same status, but ignores appointments of earlier days. For use when the back-end can't be reached. */
export function selectTodaysOpenStatus(state: RootState) {
  const { dtSchedule } = state.expressCashier.schedule;
  return dayjs(dtSchedule).isSame(dayjs(), 'day') ? selectOpenStatus(state) : undefined;
}

/** Whether a change of the appointment is being saved: only one may run at a time. */
export const selectIsChanging = ({ expressCashier }: RootState) =>
  expressCashier.isLoadingSetHour || expressCashier.isLoadingWasAttended;
