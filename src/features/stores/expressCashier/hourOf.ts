import { getText } from '@/core/getText';
import { dayjs } from '@/utils/dayjs';

/** "14h30" of a local date and time. */
export function hourOf(dateTime: string | undefined) {
  if (!dateTime) return '';
  const date = dayjs(dateTime);
  return getText('express-cashier:scheduled', { hour: date.format('HH'), minute: date.format('mm') });
}
