import { getText } from '@/core/getText';
import { dayjs } from '@/utils/dayjs';

/** Formats the time of a local date-time as "14h30". */
export function hourOf(dateTime: string | undefined) {
  if (!dateTime) return '';
  const date = dayjs(dateTime);
  return getText('express-cashier:scheduled', { hour: date.format('HH'), minute: date.format('mm') });
}
