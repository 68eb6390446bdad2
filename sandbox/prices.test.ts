/*
 * Checks the discount arithmetic with worked amounts, all through linePrices. Inputs are whole
 * cents while expected results are in reais, so 649 becomes 6.49. The table covers each kind of
 * promotion and the wholesale steps for a member, and the last test compares a member with a
 * non-member.
 */
import type { Promotion } from './data/products/row.ts';
import { linePrices, type Prices } from './prices.ts';

const prices = (price: number, promotion?: Promotion, wholesale: Prices['wholesale'] = []): Prices => ({
  price,
  promotion,
  wholesale,
});
const steps = [
  { quantity: 3, price: 2590 },
  { quantity: 10, price: 2490 },
];

// For seven units at "take 3, pay 2", two complete groups each free one unit, so 5 × 1890 = 9450
// cents are due, and 9450 / 7 gives 13.5 per unit.
test.each<[string, Prices, quantity: number, unit: number, total: number]>([
  ['no promotion', prices(649), 3, 6.49, 19.47],
  ['a percentage, rounded for each unit', prices(649, { percent: 25 }), 3, 4.87, 14.61],
  ['an amount', prices(1390, { off: 2 }), 2, 11.9, 23.8],
  ['take 3, pay 2: two', prices(1890, { take: 3, pay: 2 }), 2, 18.9, 37.8],
  ['take 3, pay 2: three', prices(1890, { take: 3, pay: 2 }), 3, 12.6, 37.8],
  ['take 3, pay 2: seven', prices(1890, { take: 3, pay: 2 }), 7, 13.5, 94.5],
  ['half the second: one', prices(3990, { percent: 50, onUnit: 2 }), 1, 39.9, 39.9],
  ['half the second: three', prices(3990, { percent: 50, onUnit: 2 }), 3, 33.25, 99.75],
  ['wholesale, not yet', prices(2890, undefined, steps), 2, 28.9, 57.8],
  ['wholesale, the highest step reached', prices(2890, undefined, steps), 12, 24.9, 298.8],
  ['the lower of promotion and wholesale', prices(2890, { percent: 20 }, steps), 3, 23.12, 69.36],
])('%s', (_name, given, quantity, unitPricePromotion, totalPricePromotion) => {
  expect(linePrices(given, quantity, true)).toEqual({
    unitPrice: given.price / 100,
    unitPricePromotion,
    totalPrice: (given.price * quantity) / 100,
    totalPricePromotion,
  });
});

test('a personal discount is for members only', () => {
  // Because `personal` is set, a non-member loses the whole promotion and pays 10 instead of 7.
  const given = prices(1000, { percent: 30, personal: 3 });
  expect(linePrices(given, 1, true).totalPricePromotion).toBe(7);
  expect(linePrices(given, 1, false).totalPricePromotion).toBe(10);
});
