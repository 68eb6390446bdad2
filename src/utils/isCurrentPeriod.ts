import { dayjs } from './dayjs';

/** Whether now lies between two date-times, both included. */
export function isCurrentPeriod(start: string, end: string) {
  const now = Date.now();
  return dayjs(start).valueOf() <= now && now <= dayjs(end).valueOf();
}
