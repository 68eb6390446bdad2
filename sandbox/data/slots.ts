/** Two hours of a day for delivery or pick-up. */
export interface Slot {
  readonly day: Date;
  /** Full hours. */
  readonly from: number;
  readonly until: number;
}

const HOURS = [8, 10, 12, 14, 16, 18];
const NOTICE_HOURS = 2;

const two = (value: number) => String(value).padStart(2, '0');
const time = (hour: number) => `${two(hour)}:00`;
const isoDay = (day: Date) => `${day.getFullYear()}-${two(day.getMonth() + 1)}-${two(day.getDate())}`;
const localDay = (day: Date) => isoDay(day).split('-').toReversed().join('/');

/** Returns the slots of the next days; today's only while there is time to pack. */
export function nextSlots(days = 5, now = new Date()): readonly Slot[] {
  return Array.from({ length: days }, (_, ahead) => {
    const day = new Date(now.getFullYear(), now.getMonth(), now.getDate() + ahead);
    const earliest = ahead === 0 ? now.getHours() + NOTICE_HOURS : 0;
    return HOURS.filter((from) => from > earliest).map((from) => ({ day, from, until: from + 2 }));
  }).flat();
}

/** Converts a slot to the format of the store lists. */
export const barrelOf = ({ day, from, until }: Slot) => ({
  barrelDay: isoDay(day),
  initialHour: `${time(from)}:00`,
  finalHour: `${time(until)}:00`,
});

interface FreightValue {
  readonly id: string;
  readonly ini: string;
  readonly end: string;
  readonly price: string;
  readonly barrelRegionId: string;
}

/** Groups slots by day, with their price, in the format of the schedules. */
export function freightsOf(slots: readonly Slot[], name: string, region: number, price = '0.00') {
  const byDay = Object.groupBy(slots, ({ day }) => localDay(day));
  const values = Object.entries(byDay).map(([day, ofDay = []]) => {
    const freightValues = ofDay.map(({ from, until }) => ({
      id: `${region}-${day.replaceAll('/', '')}-${two(from)}`,
      ini: time(from),
      end: time(until),
      price,
      barrelRegionId: `${region}${two(from)}`,
    }));
    return [day, [{ name, freightValues }]];
  });
  return Object.fromEntries(values) as Record<string, { name: string; freightValues: FreightValue[] }[]>;
}
