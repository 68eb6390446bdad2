import { dayjs } from './dayjs';

const HALF_DAY_MS = 12 * 60 * 60 * 1000;

/**
 * Returns the day of a birth date as "DD/MM/YYYY". Back-ends store midnight of the time zone in which the date was
 * entered, as an instant: in the phone's own time zone that may be the day before, for instance after a move from São
 * Paulo to Manaus.
 */
export function birthDay(instant?: string | null) {
  const noon = new Date(Date.parse(instant ?? '') + HALF_DAY_MS);
  return Number.isNaN(noon.valueOf()) ? '' : noon.toISOString().slice(0, 10).split('-').toReversed().join('/');
}

/**
 * Returns local midnight of a day entered as "D/MM/YYYY", in UTC. Phones only guess the summer time of years before
 * 1970, and some start it a day's hour too early: for those years the winter offset applies all year.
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
