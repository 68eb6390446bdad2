import { formatDateWithComparative } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';

const DAY_MONTH = 'DD/MM';

/** "31/12" as customers say it. At the end of a year the first days of January are those of the next. */
export function dayText(day: string) {
  const date = dayjs(day, DAY_MONTH, true);
  if (!date.isValid()) return day;
  const isNextYear = date.isBefore(dayjs().subtract(6, 'month'));
  return formatDateWithComparative(isNextYear ? date.add(1, 'year') : date, 'DD MMMM');
}

/** "14:30" and "14h30" are "14h". */
export const hourText = (time: string | null | undefined) => `${(time ?? '').slice(0, 2)}h`;

/** A time of today, as the back-end writes it. */
const parseTimeOfToday = (time: string) => dayjs(time.replace('h', ':'), 'HH:mm');

/** Whole minutes from now until then. */
export const minutesUntil = (time: string | null | undefined) =>
  time ? parseTimeOfToday(time).diff(dayjs(), 'minute') : NaN;
