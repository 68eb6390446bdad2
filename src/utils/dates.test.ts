/*
 * Checks relative day names, date formats and the filter for periods against a fixed clock. Dates
 * are built from local parts or from texts without a zone where the local day matters, so the
 * results don't depend on the machine's time zone.
 */
import {
  dateIsNumbersOfDaysAgo,
  formatDateString,
  formatDateWithComparative,
  getCurrentMonth,
  getCurrentTimeZoneDate,
} from './dates';
import { dayjs } from './dayjs';
import { filterConfigDataByDate } from './filterConfigDataByDate';

beforeEach(() => {
  // Half past midnight on 1 March of a leap year, so yesterday is 29 February and lies only half
  // an hour back. Only `Date` is faked; timers keep running.
  vi.useFakeTimers({ now: new Date(2024, 2, 1, 0, 30), toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

// Calendar days count, not spans of 24 hours: 23:59 tonight is still "Hoje", and midnight tomorrow
// is already "Amanhã".
test.each([
  [new Date(2024, 2, 1, 23, 59), 'Hoje'],
  [new Date(2024, 2, 2, 0, 0), 'Amanhã'],
  [new Date(2024, 1, 29, 0, 0), 'Ontem'],
  [new Date(2024, 1, 28, 23, 59), '28/02/2024'],
  [new Date(2024, 2, 3), '03/03/2024'],
])('%s is "%s"', (date, expected) => {
  expect(formatDateWithComparative(dayjs(date), 'DD/MM/YYYY')).toBe(expected);
});

test('a missing or invalid date has no text', () => {
  expect(formatDateWithComparative(null, 'L')).toBeUndefined();
  expect(formatDateString('ontem', 'DD/MM/YYYY', 'L')).toBe('');
});

test('days ago are counted from midnight', () => {
  const midnight = dayjs(new Date(2024, 2, 1));
  // With 0 days the limit is today's midnight. The comparison is strict, so one millisecond
  // earlier counts and midnight itself doesn't.
  expect(dateIsNumbersOfDaysAgo(midnight.subtract(1, 'ms'), 0)).toBe(true);
  expect(dateIsNumbersOfDaysAgo(midnight, 0)).toBe(false);
  expect(dateIsNumbersOfDaysAgo(midnight.subtract(2, 'day'), 2)).toBe(false);
});

test('dates are written in Portuguese', () => {
  const write = (format: string) => formatDateString('2024-03-05 14:05', 'YYYY-MM-DD HH:mm', format);
  // Text in square brackets is copied as it stands; without them the letters of a word could be
  // read as parts of the date.
  expect(['L', 'LL', 'DD [de] MMM', 'H [horas] [e] mm [minutos]', 'HH[h]mm'].map(write)).toEqual([
    '05/03/2024',
    '5 de março de 2024',
    '05 de mar',
    '14 horas e 05 minutos',
    '14h05',
  ]);
  expect(getCurrentMonth(dayjs())).toBe('Março');
});

test("a server's UTC day stays the same day in local time", () => {
  // The UTC parts are used again as local ones, so midnight stays midnight on the 5th even west of
  // Greenwich.
  expect(getCurrentTimeZoneDate('2024-03-05T00:00:00Z').format('YYYY-MM-DD HH:mm:ss')).toBe('2024-03-05 00:00:00');
});

test('periods compare date-times, not days', () => {
  const item = (id: number, start_date?: string | null, end_date?: string | null) => ({ id, start_date, end_date });
  const current = filterConfigDataByDate([
    item(1, '2024-03-01T00:30:00', '2024-03-01T00:30:00'),
    item(2, '2024-02-01T00:00:00', '2024-03-01T00:29:59'),
    item(3, '2024-03-01T00:31:00', '2024-04-01T00:00:00'),
    item(4, '2024-02-01'),
    item(5, null, '2024-04-01'),
    item(6, 'em breve', '2024-04-01'),
    item(7, '2024-03-01', '2024-03-01 00:30'),
    item(8, '2024-03-02', '2024-04-01'),
    item(9, '2024-02-01T00:00:00Z', '2024-03-31T23:59:59-03:00'),
  ]);
  // Both limits are inclusive: items 1 and 7 end at this very minute, while item 2 ended a second
  // ago. Items 3 and 8 haven't started, and a missing or unreadable limit drops items 4, 5 and 6.
  expect(current.map(({ id }) => id)).toEqual([1, 7, 9]);
  expect(filterConfigDataByDate()).toEqual([]);
});
