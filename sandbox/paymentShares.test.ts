/*
 * Checks in cents how cards and a voucher are split over baskets, including the voucher's order of
 * spending.
 */
import { paymentShares } from './paymentShares.ts';

test.each([
  ['one card pays each basket', [[704_66, false]], [[54_70, 213_80, 436_16]]],
  [
    'the voucher is for the dearest basket',
    [
      [684_66, false],
      [20_00, true],
    ],
    [
      [54_70, 213_80, 416_16],
      [0, 0, 20_00],
    ],
  ],
  [
    'two cards pay every basket to the cent',
    [
      [352_33, false],
      [352_33, false],
    ],
    [
      [27_35, 106_90, 218_08],
      [27_35, 106_90, 218_08],
    ],
  ],
])('%s', (_name, payments, shares) => {
  // The table rows mix numbers and booleans, so each value is converted back to its own type.
  const parts = payments.map(([amount, isVoucher]) => ({ amount: Number(amount), isVoucher: !!isVoucher }));
  expect(paymentShares(parts, [54_70, 213_80, 436_16])).toEqual(shares);
});

// The voucher's 2000 cents cover the basket of 1500 first, and the other 500 leave 400 for the
// card.
test('what the dearest basket leaves of the voucher pays for the next one', () => {
  const parts = [
    { amount: 20_00, isVoucher: true },
    { amount: 4_00, isVoucher: false },
  ];
  expect(paymentShares(parts, [9_00, 15_00])).toEqual([
    [5_00, 15_00],
    [4_00, 0],
  ]);
});
