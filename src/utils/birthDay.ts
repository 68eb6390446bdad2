const HALF_DAY_MS = 12 * 60 * 60 * 1000;

/**
 * The day of a birth date as "DD/MM/YYYY". Back-ends keep the midnight of wherever it was typed, as an instant: read by
 * the phone's own clock it would be the day before for who has moved west, from São Paulo to Manaus say.
 */
export function birthDay(instant?: string | null) {
  const noon = new Date(Date.parse(instant ?? '') + HALF_DAY_MS);
  return Number.isNaN(noon.valueOf()) ? '' : noon.toISOString().slice(0, 10).split('-').toReversed().join('/');
}
