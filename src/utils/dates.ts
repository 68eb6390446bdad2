import type { Dayjs } from 'dayjs';

import { dayjs } from './dayjs';
import { months } from './months';

const isDaysFromToday = (date: Dayjs, days: number) => date.isSame(dayjs().add(days, 'day'), 'day');

export const dateIsToday = (date: Dayjs) => isDaysFromToday(date, 0);
export const dateIsTomorrow = (date: Dayjs) => isDaysFromToday(date, 1);
export const dateIsYesterday = (date: Dayjs) => isDaysFromToday(date, -1);

/** Whether the date lies before the day that is so many days ago. */
export const dateIsNumbersOfDaysAgo = (date: Dayjs, days: number) =>
  date.isBefore(dayjs().subtract(days, 'day').startOf('day'));

export function formatDateWithComparative(date: Dayjs, format: string): string;
export function formatDateWithComparative(date: Dayjs | null | undefined, format: string): string | undefined;
export function formatDateWithComparative(date: Dayjs | null | undefined, format: string) {
  if (!date) return undefined;
  if (dateIsToday(date)) return 'Hoje';
  if (dateIsTomorrow(date)) return 'Amanhã';
  if (dateIsYesterday(date)) return 'Ontem';
  return date.format(format);
}

/** A date's text in another format; the empty text for what is no date. */
export function formatDateString(text: string, inputFormat: string, outputFormat: string) {
  const date = dayjs(text, inputFormat);
  return date.isValid() ? date.format(outputFormat) : '';
}

/** The local date-time that reads like the value's UTC date and time, for days that a server gives in UTC. */
export function getCurrentTimeZoneDate(value: string | number | Date) {
  const date = dayjs(value).toDate();
  return dayjs(
    new Date(
      date.getUTCFullYear(),
      date.getUTCMonth(),
      date.getUTCDate(),
      date.getUTCHours(),
      date.getUTCMinutes(),
      date.getUTCSeconds(),
      date.getUTCMilliseconds(),
    ),
  );
}

export const getCurrentMonth = (date: Dayjs) => months[date.month()]!;

/** "DD/MM/YYYY" of a day that one back-end sends so and another as "YYYY-MM-DD", with or without a time. */
export const plannedDay = (day: string | null | undefined) =>
  (day ?? '').replace(/^(\d{4})-(\d{2})-(\d{2}).*/, '$3/$2/$1').replace(/ .*/, '');
