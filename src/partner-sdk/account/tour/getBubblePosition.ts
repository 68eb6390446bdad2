import type { Place } from './Tour';

const GAP = 5;

interface Bubble {
  /** Bounds of the explained element, relative to the page. */
  readonly place: Place;
  readonly pageHeight: number;
  /** 0 until it is measured. */
  readonly height: number;
  readonly isAbove: boolean;
}

/** Positions the bubble beside the element, kept within the page so that its buttons stay visible. */
export function getBubblePosition({ place, pageHeight, height, isAbove }: Bubble) {
  const last = Math.max(0, pageHeight - height);
  return isAbove
    ? { bottom: Math.min(pageHeight - place.y + GAP, last) }
    : { top: Math.min(place.y + place.height + GAP, last) };
}
