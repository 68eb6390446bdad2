import type { RootState } from '@/core/state';
import { dayjs } from '@/utils/dayjs';

export const selectExpressCashier = (state: RootState) => state.expressCashier;

/** The phase of an appointment that is still to be kept; nothing once the customer was served. */
export function selectOpenStatus({ expressCashier: { schedule } }: RootState) {
  const { scheduleId, status } = schedule;
  return scheduleId && status !== 'AGUARDANDO_RESPOSTA' ? (status ?? 'ABERTO') : undefined;
}

/** The same, unless it was for an earlier day: without an answer of the back-end it may be old. */
export function selectKeptStatus(state: RootState) {
  const { dtSchedule } = state.expressCashier.schedule;
  return dayjs(dtSchedule).isSame(dayjs(), 'day') ? selectOpenStatus(state) : undefined;
}

/** One change of the appointment at a time. */
export const selectIsChanging = ({ expressCashier }: RootState) =>
  expressCashier.isLoadingSetHour || expressCashier.isLoadingWasAttended;
