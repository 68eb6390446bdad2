/*
 * Checks that a stored instant gives the day that was meant, and that a typed day becomes the
 * right instant.
 */
import { birthDay, birthInstant } from './birthDay';

// Twelve hours are added before the UTC day is taken: 23:00 on the 11th becomes 11:00 on the 12th,
// and 05:00 on the 12th becomes 17:00 the same day.
test.each([
  ['1988-04-12T03:00:00Z', '12/04/1988'],
  ['1988-04-12T05:00:00Z', '12/04/1988'],
  ['1988-04-11T23:00:00Z', '12/04/1988'],
  ['1988-04-12', '12/04/1988'],
  ['', ''],
  ['ontem', ''],
  [null, ''],
])('the birth date %s is %s in every time zone', (instant, day) => {
  expect(birthDay(instant)).toBe(day);
});

test('a birth date before 1970 is sent with the winter offset', () => {
  // UTC-3 in winter, UTC-2 in the summer time that a phone's engine assumes.
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    // Month 6 is July. Offsets are minutes behind UTC, so 180 is UTC-3.
    return this.getMonth() === 6 ? 180 : 120;
  });
  // December would get 120 minutes, but July's 180 apply, hence 03:00.
  expect(birthInstant('10/12/1949')).toBe('1949-12-10T03:00:00Z');
  vi.restoreAllMocks();
  expect(birthDay(birthInstant('9/05/1990'))).toBe('09/05/1990');
});
