/** Layout of a title in the strip of titles. */
export interface TabPlace {
  readonly key: number;
  readonly x: number;
  readonly width: number;
  /** Scroll position of the strip while the title's page is shown. */
  readonly tabScroll: number;
}

interface Strip {
  /** Keeps every selected title in the middle, even the first and the last. */
  readonly centralized: boolean;
  readonly windowWidth: number;
}

function scrollFor({ x, width }: TabPlace, index: number, count: number, { centralized, windowWidth }: Strip) {
  if (centralized) return x + width / 2;
  if (index === 0) return x;
  return index === count - 1 ? x - width / 2 : x + width / 2 - windowWidth / 2;
}

/** Returns the scroll position of the strip while the pages are at `position`, which may lie between two pages. */
export function stripScroll(places: readonly TabPlace[], position: number, strip: Strip) {
  const at = Math.min(Math.max(position, 0), places.length - 1);
  const index = Math.floor(at);
  const from = places[index];
  if (!from) return 0;
  const start = scrollFor(from, index, places.length, strip);
  const to = places[index + 1];
  return to ? start + (scrollFor(to, index + 1, places.length, strip) - start) * (at - index) : start;
}
