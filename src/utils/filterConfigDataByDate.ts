import { isCurrentPeriod } from './isCurrentPeriod';

interface Period {
  readonly start_date?: string | null;
  readonly end_date?: string | null;
}

/** The items whose period includes now; those without both dates are left out. */
export const filterConfigDataByDate = <T extends Period>(items: readonly T[] = []) =>
  items.filter(({ start_date: start, end_date: end }) => !!start && !!end && isCurrentPeriod(start, end));
