import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import type { MonthRange } from '@/core/navigation/fidelityStack';
import { dayjs } from '@/utils/dayjs';

/** Returns a range of whole months, as offsets from the current one. */
function range(title: MonthRange['title'], first: number, last: number): MonthRange {
  const month = (offset: number) => dayjs().startOf('month').add(offset, 'month');
  const from = month(first).format(ZOVDateFormatEnum.DATE_DMY);
  return { title, from, to: month(last).endOf('month').format(ZOVDateFormatEnum.DATE_DMY) };
}

/** Getters, since the app may still run when the next month begins. */
export const MonthTypes = {
  get CURRENT_MONTH() {
    return range('tax-coupon:action:current-month', 0, 0);
  },
  get PREVIOUS_MONTH() {
    return range('tax-coupon:action:past-month', -1, -1);
  },
  get LAST_THREE_MONTH() {
    return range('tax-coupon:action:last-three-months', -2, 0);
  },
};
