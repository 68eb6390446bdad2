/*
 * Checks that a sale price of 0 or null falls back to the list price, and that two missing prices
 * give 0.
 */
import { skuPrice } from '../utils/skuPrice';

test.each([
  [900, 1200, 900],
  [0, 1200, 1200],
  [null, 1200, 1200],
  [undefined, undefined, 0],
])('a sale price of %s and a list price of %s make %i points', (sale, list, points) =>
  expect(skuPrice({ salePrices: { orbyPriceGroup: sale }, listPrices: { orbyPriceGroup: list } })).toBe(points),
);
