import type { Place } from './Tour';

const GAP = 5;

interface Bubble {
  /** What it explains, within the page. */
  readonly place: Place;
  readonly pageHeight: number;
  /** 0 until it is drawn. */
  readonly height: number;
  readonly isOver: boolean;
}

/** Where the bubble begins or ends: beside what it explains, but never out of the page with its buttons. */
export function bubblePlace({ place, pageHeight, height, isOver }: Bubble) {
  const last = Math.max(0, pageHeight - height);
  return isOver
    ? { bottom: Math.min(pageHeight - place.y + GAP, last) }
    : { top: Math.min(place.y + place.height + GAP, last) };
}
