import { isCurrentPeriod } from './isCurrentPeriod';

interface Period {
  readonly start_date?: string | null;
  readonly end_date?: string | null;
}

/** Returns the items whose period includes now; items without both dates are left out. */
export const filterConfigDataByDate = <T extends Period>(items: readonly T[] = []) =>
  items.filter(({ start_date: start, end_date: end }) => !!start && !!end && isCurrentPeriod(start, end));
