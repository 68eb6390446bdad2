interface Step {
  readonly quantity: number;
}

/** Wholesale prices: from how many units on, and at what price. */
export const StampsHelper = {
  /** The step of the lowest quantity. Leaves the list sorted by quantity. */
  getFirstProgressivePrice: <S extends Step>(steps: S[]): S | undefined =>
    steps.sort((a, b) => a.quantity - b.quantity)[0],

  /** The lowest quantity of a map from quantity to price. */
  getQuantityForProgressivePrice(prices?: object | null) {
    const quantities = Object.keys(prices ?? {}).map((quantity) => Number.parseInt(quantity, 10));
    return quantities.length > 0 ? Math.min(...quantities) : null;
  },
};
