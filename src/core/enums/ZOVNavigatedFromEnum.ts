/** Where the customer entered a flow. */
export const ZOVNavigatedFromEnum = { FIDELITY: 'fidelity', STORE: 'store', ADEGA: 'adega', CART: 'cart' } as const;
export type ZOVNavigatedFromEnum = (typeof ZOVNavigatedFromEnum)[keyof typeof ZOVNavigatedFromEnum];
