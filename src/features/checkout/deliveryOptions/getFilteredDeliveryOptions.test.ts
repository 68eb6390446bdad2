/*
 * Checks the texts and prices on the delivery cards: days and hours relative to the current time,
 * then the joining of options with their schedules and labels. The time tests fix the clock, since
 * their results depend on it.
 */
import type { ScheduleEntry } from '@/features/checkout/schedule/DeliveryScheduleReducer';

import { dayText, hourText, minutesUntil } from './components/deliveryTimes';
import { getFilteredDeliveryOptions } from './getFilteredDeliveryOptions';

test.each([
  ['2026-12-30T10:00', '30/12', 'Hoje'],
  ['2026-12-31T23:00', '01/01', 'Amanhã'],
  ['2026-12-30T10:00', '02/01', '02 janeiro'],
  ['2027-01-01T00:10', '31/12', '31 dezembro'],
  ['2026-12-30T10:00', 'delivery:card:freight:calculate', 'delivery:card:freight:calculate'],
])('seen on %s, the day %s is "%s"', (now, day, text) => {
  // Only `Date` is faked; timers stay real. The days carry no year, so 01/01 seen on 31 December
  // must still count as tomorrow.
  vi.useFakeTimers({ now: new Date(now), toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  expect(dayText(day)).toBe(text);
});

test("a time of today is parsed in both of the back-end's formats", () => {
  vi.useFakeTimers({ now: new Date('2026-12-30T13:40'), toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  // From 13:40 to 14:30 is 50 minutes; the hour's text drops the minutes.
  expect(['14:30', '14h30'].map((time) => [minutesUntil(time), hourText(time)])).toEqual([
    [50, '14h'],
    [50, '14h'],
  ]);
  expect(minutesUntil(null)).toBeNaN();
});

test('each option gets its label, first day and price; options without a known name are left out', () => {
  const slots = [{ name: 'x', freightValues: [{ id: '1', ini: '08:00', end: '10:00', price: '7.90' }] }];
  const schedules = [{ typeId: 1, name: 'ENTREGA TRADICIONAL', freightsScheduled: { '31/12/2026': slots } }];
  // The first store name is cut at "- " and its second part kept; the second has no such part and
  // gives null. The third option has no label anywhere and is dropped.
  const options = [
    { typeId: 1, name: 'ENTREGA TRADICIONAL', storeName: 'Ruvena - Centro - SP' },
    { typeId: 2, name: 'ENTREGA EXPRESS', storeName: 'Centro' },
    { typeId: 3, name: 'BALÃO' },
  ];
  const names = { 'ENTREGA EXPRESS': { title: 'Voando', icon: 'truck' } } as const;
  expect(getFilteredDeliveryOptions(options, schedules as unknown as ScheduleEntry[], names)).toMatchObject([
    {
      deliveryType: { title: 'delivery:title:traditional' },
      freight: { day: '31/12', price: 7.9 },
      storeName: 'Centro',
    },
    { deliveryType: names['ENTREGA EXPRESS'], freight: { day: 'delivery:card:freight:calculate' }, storeName: null },
  ]);
});
