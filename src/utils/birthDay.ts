import { dayjs } from './dayjs';

const HALF_DAY_MS = 12 * 60 * 60 * 1000;

/**
 * The day of a birth date as "DD/MM/YYYY". Back-ends keep the midnight of wherever it was typed, as an instant: read by
 * the phone's own clock it would be the day before for who has moved west, from São Paulo to Manaus say.
 */
export function birthDay(instant?: string | null) {
  const noon = new Date(Date.parse(instant ?? '') + HALF_DAY_MS);
  return Number.isNaN(noon.valueOf()) ? '' : noon.toISOString().slice(0, 10).split('-').toReversed().join('/');
}

/**
 * Local midnight of a day typed as "D/MM/YYYY", in UTC. Phones only guess the summer time of years before 1970, some a
 * day's hour early: those years are all read by their winter's clock.
 */
export function birthInstant(typed: string) {
  const midnight = dayjs(typed, 'D/MM/YYYY').toDate();
  const year = midnight.getFullYear();
  if (year < 1970) {
    const winter = new Date(year, 6, 1).getTimezoneOffset();
    midnight.setTime(Date.UTC(year, midnight.getMonth(), midnight.getDate(), 0, winter));
  }
  return `${midnight.toISOString().slice(0, 19)}Z`;
}
