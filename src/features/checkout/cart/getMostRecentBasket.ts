interface Versioned {
  readonly id: string | number;
  readonly version?: number | null | undefined;
}

/** Answers may overtake each other: of two states of one cart the higher version counts. */
export function getMostRecentBasket<G extends Versioned>(current: G | null, incoming: G) {
  const isOutdated = current?.id === incoming.id && (current.version ?? 0) > (incoming.version ?? 0);
  return isOutdated ? current : incoming;
}
