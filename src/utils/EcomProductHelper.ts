interface CartProduct {
  readonly totalPrice?: number | null;
  readonly unitPrice?: number | null;
}

export const EcomProductHelper = {
  /** Returns the tracking id in the click address of a search result; undefined for a malformed address. */
  getLinxTrackingId(clickUrl?: string | null) {
    try {
      const pairs = decodeURI(clickUrl?.split('?')[1] ?? '')
        .split('&')
        .map((pair) => pair.split('='));
      if (pairs.some(({ length }) => length !== 2)) return undefined;
      return pairs.findLast(([name]) => name === 'trackingId')?.[1];
    } catch {
      return undefined;
    }
  },

  isProductWithWrongPrice: ({ totalPrice, unitPrice }: CartProduct) => totalPrice === 0 || unitPrice === 0,
};
