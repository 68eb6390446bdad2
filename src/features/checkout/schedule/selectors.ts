import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import type { RootState } from '@/core/state';

/** Returns the store whose deliveries are requested. */
export function selectDepartment(state: RootState) {
  const running = selectCurrentRunning(state);
  return running && checkIsDepartment(running) ? running : ZOVEcomTypeEnum.STORE;
}

export const selectProductQuotes = (state: RootState) => state.schedule.productOptions;
export const selectIsQuotingProduct = (state: RootState) => state.schedule.isPDPDeliveryOptionsLoading;
/** The selected day and hour, and the available ones. */
export const selectSchedule = (state: RootState) => state.schedule;
export const selectScheduleOptions = (state: RootState) => state.schedule.options;
