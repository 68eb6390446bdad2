interface Versioned {
  readonly id: string | number;
  readonly version?: number | null | undefined;
}

/** Returns the newer version of a cart, since responses may overtake each other. */
export function getMostRecentBasket<G extends Versioned>(current: G | null, incoming: G) {
  const isOutdated = current?.id === incoming.id && (current.version ?? 0) > (incoming.version ?? 0);
  return isOutdated ? current : incoming;
}
