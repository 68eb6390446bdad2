import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import type { RootState } from '@/core/state';
import { checkIsDepartment } from '@/utils/checkIsDepartment';

/** Whose deliveries the back-end is asked for. */
export function selectDepartment(state: RootState) {
  const running = selectCurrentRunning(state);
  return running && checkIsDepartment(running) ? running : ZOVEcomTypeEnum.STORE;
}

export const selectProductQuotes = (state: RootState) => state.schedule.productOptions;
export const selectIsQuotingProduct = (state: RootState) => state.schedule.isPDPDeliveryOptionsLoading;
/** The day and hour that the customer chose, and what can be chosen. */
export const selectSchedule = (state: RootState) => state.schedule;
export const selectScheduleOptions = (state: RootState) => state.schedule.options;
