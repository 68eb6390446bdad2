/** Where a title stands in the strip of titles. */
export interface TabPlace {
  readonly key: number;
  readonly x: number;
  readonly width: number;
  /** How far the strip is scrolled when the title's page is shown. */
  readonly tabScroll: number;
}

interface Strip {
  /** The chosen title stands in the middle, the first and the last too. */
  readonly centralized: boolean;
  readonly windowWidth: number;
}

function scrollFor({ x, width }: TabPlace, index: number, count: number, { centralized, windowWidth }: Strip) {
  if (centralized) return x + width / 2;
  if (index === 0) return x;
  return index === count - 1 ? x - width / 2 : x + width / 2 - windowWidth / 2;
}

/** How far the strip is scrolled while the pages stand at `position`, which may be between two of them. */
export function stripScroll(places: readonly TabPlace[], position: number, strip: Strip) {
  const at = Math.min(Math.max(position, 0), places.length - 1);
  const index = Math.floor(at);
  const from = places[index];
  if (!from) return 0;
  const start = scrollFor(from, index, places.length, strip);
  const to = places[index + 1];
  return to ? start + (scrollFor(to, index + 1, places.length, strip) - start) * (at - index) : start;
}
