import type { Dayjs } from 'dayjs';

import { dayjs } from './dayjs';
import { months } from './months';

const isDaysFromToday = (date: Dayjs, days: number) => date.isSame(dayjs().add(days, 'day'), 'day');

export const dateIsToday = (date: Dayjs) => isDaysFromToday(date, 0);
export const dateIsTomorrow = (date: Dayjs) => isDaysFromToday(date, 1);
export const dateIsYesterday = (date: Dayjs) => isDaysFromToday(date, -1);

/** Whether the date is before the day that was the given number of days ago. */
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

/** Converts a date's text to another format; "" for an invalid date. */
export function formatDateString(text: string, inputFormat: string, outputFormat: string) {
  const date = dayjs(text, inputFormat);
  return date.isValid() ? date.format(outputFormat) : '';
}

/** Returns a local date-time with the value's UTC date and time, for days that a server sends in UTC. */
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

/** Returns "DD/MM/YYYY" for a day that back-ends send in that format or as "YYYY-MM-DD", with or without a time. */
export const plannedDay = (day: string | null | undefined) =>
  (day ?? '').replace(/^(\d{4})-(\d{2})-(\d{2}).*/, '$3/$2/$1').replace(/ .*/, '');
