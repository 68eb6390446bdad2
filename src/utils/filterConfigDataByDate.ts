import { isCurrentPeriod } from './isCurrentPeriod';

interface Period {
  readonly start_date?: string | null;
  readonly end_date?: string | null;
}

/** Those of the items whose time it is; one without both dates has no time. */
export const filterConfigDataByDate = <T extends Period>(items: readonly T[] = []) =>
  items.filter(({ start_date: start, end_date: end }) => Boolean(start && end) && isCurrentPeriod(start!, end!));
