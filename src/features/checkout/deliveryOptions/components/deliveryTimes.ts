import { formatDateWithComparative } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';

const DAY_MONTH = 'DD/MM';

/** Returns the day as "Hoje", "Amanhã" or "31 dezembro". In December a day of January belongs to the next year. */
export function dayText(day: string) {
  const date = dayjs(day, DAY_MONTH, true);
  if (!date.isValid()) return day;
  const isNextYear = date.isBefore(dayjs().subtract(6, 'month'));
  return formatDateWithComparative(isNextYear ? date.add(1, 'year') : date, 'DD MMMM');
}

/** "14:30" and "14h30" become "14h". */
export const hourText = (time: string | null | undefined) => `${(time ?? '').slice(0, 2)}h`;

/** Parses a time of today in either of the back-end's formats. */
const parseTimeOfToday = (time: string) => dayjs(time.replace('h', ':'), 'HH:mm');

/** Returns the whole minutes from now until the time; NaN without one. */
export const minutesUntil = (time: string | null | undefined) =>
  time ? parseTimeOfToday(time).diff(dayjs(), 'minute') : NaN;
