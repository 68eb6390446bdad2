/**
 * Returns a date's instant. Dates without a time are midnight, and those without a time zone are in the phone's own.
 */
export const instantOf = (iso: string) => Date.parse(iso.length > 10 ? iso.replace(' ', 'T') : `${iso}T00:00`);

/** Whether now is between two date-times, inclusive. */
export function isCurrentPeriod(start: string, end: string) {
  const now = Date.now();
  return instantOf(start) <= now && now <= instantOf(end);
}
