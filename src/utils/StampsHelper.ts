interface Step {
  readonly quantity: number;
}

/** Wholesale prices, each of which applies from a certain quantity on. */
export const StampsHelper = {
  /** Returns the step with the lowest quantity. Sorts the given list by quantity. */
  getFirstProgressivePrice: <S extends Step>(steps: S[]): S | undefined =>
    steps.sort((a, b) => a.quantity - b.quantity)[0],

  /** Returns the lowest quantity of a map from quantity to price; null for an empty one. */
  getQuantityForProgressivePrice(prices?: object | null) {
    const quantities = Object.keys(prices ?? {}).map((quantity) => Number.parseInt(quantity, 10));
    return quantities.length > 0 ? Math.min(...quantities) : null;
  },
};
