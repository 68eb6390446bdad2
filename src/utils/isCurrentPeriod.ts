/** A date without a time is the midnight of the phone's own clock, as a date-time without a zone is of that clock. */
export const instantOf = (iso: string) => Date.parse(iso.length > 10 ? iso.replace(' ', 'T') : `${iso}T00:00`);

/** Whether now lies between two date-times, both included. */
export function isCurrentPeriod(start: string, end: string) {
  const now = Date.now();
  return instantOf(start) <= now && now <= instantOf(end);
}
