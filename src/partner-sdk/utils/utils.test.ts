/*
 * Checks the programme's small helpers, mostly as tables of input and expected output: CPF,
 * points, dates, statuses, routes, states, content names and scaled lengths. The helpers keep no
 * state; only the clock and the window's size are faked, and both are put back after the test that
 * needs them.
 */
import { Dimensions } from 'react-native';

import { getProductDetailStatus, getProductDetailStatusNotCart } from '../components/orderStatus';
import { contentKeys, contentPage } from './content';
import { formatToCPF, isValidCPF } from './cpf';
import {
  fortmatedDate,
  fortmatedDateDDMMAA,
  formatedStringDate,
  formatedStringDateShort,
  formatedStringDateWithoutDay,
  isBetweenDates,
} from './dates';
import { formatToThousand } from './formatToThousand';
import { thisRouteExists } from './thisRouteExists';
import { ufList } from './ufList';
import { ValuePx } from './ValuePx';

// Eleven equal digits satisfy both check digits of a CPF, so they need a refusal of their own. The
// letter is stopped by the pattern for punctuation, and the number by its type, although its
// digits are valid.
test.each([
  ['529.982.247-25', true],
  ['529 982 247 25', true],
  ['52998224725', true],
  ['52998224726', false],
  ['11111111111', false],
  ['5299822472a5', false],
  ['5299822472', false],
  [52998224725, false],
  [undefined, false],
])('isValidCPF of %s is %s', (value, isValid) => expect(isValidCPF(value)).toBe(isValid));

// The first run of eleven digits is replaced and the text around it stays, so a twelfth digit ends
// up behind the formatted part. Text with punctuation has no such run and stays unchanged.
test.each([
  ['52998224725', '529.982.247-25'],
  ['529.982.247-25', '529.982.247-25'],
  ['529982247251', '529.982.247-251'],
  ['CPF 52998224725!', 'CPF 529.982.247-25!'],
  ['', ''],
  [undefined, undefined],
])('formatToCPF of %s is %s', (value, text) => expect(formatToCPF(value)).toBe(text));

// Empty input counts as 0. A point, a comma or "R$" marks text as already formatted, which is why
// 12.5 isn't written with a comma.
test.each([
  [1234567, '1.234.567'],
  ['999', '999'],
  [-1234, '-1.234'],
  [0, '0'],
  ['', '0'],
  [undefined, '0'],
  [12.5, '12.5'],
  ['1.500', '1.500'],
  ['R$ 1500', 'R$ 1500'],
])('formatToThousand of %s is %s', (value, text) => expect(formatToThousand(value)).toBe(text));

describe('a promotion is active', () => {
  // The time has no zone, so it is local like the dates in the table, and the results don't depend
  // on the machine's zone.
  beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-03-10T12:00') }));
  afterEach(() => void vi.useRealTimers());

  // In the third row the end, 08:00, has already passed at noon, but the whole last day counts.
  // Without a start, 20 March would be the only active day, so on 10 March the answer is false.
  test.each([
    ['from its exact start', '2026-03-10T11:59', '2026-03-20T00:00', true],
    ['not before it', '2026-03-10T12:01', '2026-03-20T00:00', false],
    ['until the end of its last day', '2026-03-01T00:00', '2026-03-10T08:00', true],
    ['not after it', '2026-03-01T00:00', '2026-03-09T23:59', false],
    ['never without an end', '2026-03-01T00:00', undefined, false],
    ['on its last day only, without a start', null, '2026-03-20T00:00', false],
    ['never without either', undefined, undefined, false],
    ['never with invalid dates', 'breve', 'depois', false],
  ])('%s', (_, start, end, runs) => expect(isBetweenDates(start, end)).toBe(runs));
});

test('dates have the formats of their pages', () => {
  const all = (date?: string) => [
    formatedStringDate(date),
    formatedStringDateWithoutDay(date),
    formatedStringDateShort(date),
    fortmatedDate(date),
    fortmatedDateDDMMAA(date),
  ];
  // A day below 10 shows the difference: the formats with a month name have no leading zero, the
  // numeric ones do.
  expect(all('2026-03-05')).toEqual(['5 de março de 2026', 'março de 2026', '5 mar 2026', '05/03/26', '05/03/2026']);
  expect(all()).toEqual(['', '', '', '', '']);
});

test('orders and vouchers have the icon of their status; an unknown status counts as waiting', () => {
  const looks = (codes: string[], look: typeof getProductDetailStatus) => codes.map((code) => look(code).icon);
  // Every plain object inherits "constructor", so a bare lookup by code would find a function
  // instead of the fallback.
  expect(looks(['SUBMITTED', 'EXPIRED_VOUCHER', 'COMPLETED_SHIPMENT', 'constructor'], getProductDetailStatus)).toEqual([
    'check-circle',
    'ban',
    'store',
    'clock',
  ]);
  const vouchers = ['AVLBL', 'USED', 'EXPR', 'CANC', 'NEW'].map((code) => `ORA_VOUC_STATUS_${code}`);
  expect(looks(vouchers, getProductDetailStatusNotCart)).toEqual([
    'check-circle',
    'store',
    'calendar-times',
    'ban',
    'clock',
  ]);
});

test('the host can open the programme on start routes only', () => {
  expect(['Extract', 'Catalog', 'home', 'Login'].map(thisRouteExists)).toEqual([true, true, false, false]);
});

test('the states are sorted by name', () => {
  // Acre, Alagoas, Amapá and Amazonas come before Bahia, which puts BA at index 4. The 27 entries
  // are the 26 states and the Federal District.
  expect([ufList.length, ufList[0], ufList[4]?.value, ufList.at(-1)]).toEqual([
    27,
    { value: 'AC', label: 'Acre' },
    'BA',
    { value: 'TO', label: 'Tocantins' },
  ]);
});

test('content pages have the prefix of the partner', () => {
  expect(['RU', 'KE', 'SL', 'SD', 'XX'].map((code) => `${contentKeys[code]}-${contentPage.HOME}`)).toEqual([
    'ruvena-home',
    'kelmar-home',
    'saludra-home',
    'saludra-home',
    'undefined-home',
  ]);
});

// 320 / 390 is about 0.82 and is raised to 0.92; 1280 / 390 is about 3.28 and is lowered to 1.1. A
// width of 0 falls back to 390, a factor of 1.
test.each([
  [390, 100],
  [320, 92],
  [1280, 110],
  [0, 100],
])('in a window %i points wide, 100 is scaled to %i', (width, shown) => {
  const get = vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 844, scale: 2, fontScale: 1 });
  // Registered before the check, so the real window size returns even if the check fails.
  onTestFinished(() => get.mockRestore());
  expect(ValuePx(100)).toBeCloseTo(shown);
});
