import { dayjs } from '@/utils/dayjs';

type DateText = string | null | undefined;

/** Returns an empty string for an invalid date. */
function show(date: DateText, format: string) {
  const read = dayjs(date ?? '');
  return read.isValid() ? read.format(format) : '';
}

/** "março de 2026" */
export const formatedStringDateWithoutDay = (date: DateText) => show(date, 'MMMM [de] YYYY');
/** "31 de março de 2026" */
export const formatedStringDate = (date: DateText) => show(date, 'D [de] MMMM [de] YYYY');
/** "31 mar 2026" */
export const formatedStringDateShort = (date: DateText) => show(date, 'D MMM YYYY');
/** "31/03/26", for the statement. */
export const fortmatedDate = (date: DateText) => show(date, 'DD/MM/YY');
/** "31/03/2026" */
export const fortmatedDateDDMMAA = (date: DateText) => show(date, 'DD/MM/YYYY');

/** Whether a promotion is active: from its exact start to the end of its last day. */
export function isBetweenDates(start: DateText, end: DateText) {
  const [from, to] = [dayjs(start ?? ''), dayjs(end ?? '')];
  if (!to.isValid()) return false;
  const now = dayjs();
  return now.isSame(to, 'day') || (from.isValid() && now.isAfter(from) && now.isBefore(to));
}
