/*
 * Covers the text of amounts in reais, from rounding and signs to missing values, and the two
 * helpers for separators and padding.
 */
import { addThousandSeparator } from './addThousandSeparator';
import { addTo } from './addTo';
import { Money } from './Money';

test.each([
  [0, 'R$ 0,00'],
  [1.005, 'R$ 1,00'],
  [0.125, 'R$ 0,13'],
  [8.345, 'R$ 8,35'],
  [999.999, 'R$ 1.000,00'],
  [1234.5, 'R$ 1.234,50'],
  [1_000_000, 'R$ 1.000.000,00'],
  [-1234.5, 'R$ -1.234,50'],
  [-0.001, 'R$ -0,00'],
  [null, ''],
  [undefined, ''],
  // From back-ends that send text.
  ['1234.50', 'R$ 1.234,50'],
  ['', ''],
  ['sob consulta', ''],
])('%s reais are "%s"', (sent, expected) => {
  // The cast lets the table hold text, which the parameter's type forbids.
  const amount = sent as number | null | undefined;
  expect(Money.reais(amount)).toBe(expected);
  expect(Money.reaisNegative(amount)).toBe(expected && `- ${expected}`);
});

test('other decimals', () => {
  expect([Money.reais(5, 0), Money.reais(2.5, 0), Money.reais(1234.5678, 3), Money.reaisWithoutCents(1234.56)]).toEqual(
    ['R$ 5', 'R$ 3', 'R$ 1.234,568', 'R$ 1.235'],
  );
});

test('numbers get thousand separators and padding', () => {
  // Each run of digits is grouped on its own, and a dot already in the text stays.
  expect([1234567, 1500, 999, '1234.5', '12345 e 678901'].map(addThousandSeparator)).toEqual([
    '1.234.567',
    '1.500',
    '999',
    '1.234.5',
    '12.345 e 678.901',
  ]);
  // 0 is below the default minimum of 1 and stays unpadded; a minimum of 0 turns it into "00".
  expect([addTo(5), addTo(0), addTo(7, 2, 0, 0), addTo(0, 2, 0, 0), addTo(12, 3)].map((to) => to.toStart())).toEqual([
    '05',
    '0',
    '07',
    '00',
    '012',
  ]);
  expect(addTo(5, 3, '*').toEnd()).toBe('5**');
});
