/*
 * Checks the arithmetic and limits of conversions as pure functions, without pages or a back-end.
 * Each table row changes a few of the shared `rates`, so a row shows just what matters to its
 * case.
 */
import { CONVERSION_TYPE, isConvertible, validateAmount, quote } from './conversion';

const { ORBY_TO_QUON_COIN: TO_COINS, QUON_COIN_TO_ORBY: TO_POINTS } = CONVERSION_TYPE;
/**
 * At this price a coin is worth 300,000 × 0.000001 = 0.3 points.
 */
const rates = { price: 300_000, orbyFee: 1.5, zovoZiveFee: 2, showValuesAsUnit: true };

// Fees are rounded to whole points: 0.5 % of 1,100 is 5.5, so 6 are deducted and 1,094 remain.
// Coins come as text and points as a number.
test.each([
  [TO_COINS, 10_000, {}, { fee: 150, net: 9850, receivable: '32833' }],
  [TO_COINS, 10_000, { showValuesAsUnit: false }, { fee: 150, net: 9850, receivable: '32833.33333333' }],
  [TO_COINS, 1100, { orbyFee: 0.5 }, { fee: 6, net: 1094, receivable: '3647' }],
  [TO_COINS, 1000, { price: null, orbyFee: null }, { fee: 0, net: 1000, receivable: '---' }],
  [TO_POINTS, 50_000, {}, { fee: 1000, net: 49_000, receivable: 14_700 }],
])('%s of %i with %j brings %j', (type, amount, changes, expected) =>
  expect(quote(type, amount, { ...rates, ...changes })).toEqual(expected),
);

// Both limits for points are inclusive. Coins have a minimum only.
test.each([
  [TO_COINS, 999, 'Limite mínimo de 1.000 orby'],
  [TO_COINS, 1000, undefined],
  [TO_COINS, 500_000, undefined],
  [TO_COINS, 500_001, 'Limite máximo de 500.000 orby'],
  [TO_POINTS, 0, 'Limite mínimo de 1 QUON'],
  [TO_POINTS, 999_999_999, undefined],
])('%s of %i: %s', (type, amount, mistake) => expect(validateAmount(type, amount)).toBe(mistake));

// A balance equal to the amount is enough. A missing price or fee blocks the conversion even when
// the balance would do.
test.each([
  [TO_COINS, 5000, {}, '', true],
  [TO_COINS, 5001, {}, '', false],
  [TO_COINS, 5000, { orbyFee: null }, '', false],
  [TO_COINS, 5000, { price: null }, '', false],
  [TO_POINTS, 40, {}, 40, true],
  [TO_POINTS, 41, {}, 40, false],
  [TO_POINTS, 1, {}, '', false],
  // The number of coins is unknown, so the back-end decides.
  [TO_POINTS, 41, {}, '---', true],
])('%s of %i with %j and "%s" coins can be confirmed: %s', (type, amount, changes, zovoZiveAmount, expected) =>
  expect(isConvertible(type, amount, { ...rates, ...changes }, { finalBalance: 5000, zovoZiveAmount })).toBe(expected),
);
