/*
 * Checks how amounts in reais are formatted, when the cash line appears and how the error panel
 * treats its texts and its button. The components are rendered for real, so the tests also cover
 * the formatters and the cash line that they use.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { ErrorApi } from './ErrorApi';
import { formatNumber } from './formatNumber';
import { PriceResume } from './PriceResume';
import { ProductItem } from './ProductItem';

// 999.999 shows that rounding comes before grouping: it becomes 1000.00 and then gets its
// separator. The string '12' gives undefined because text isn't converted.
test.each([
  [0, 'R$ 0,00'],
  [1234.5, 'R$ 1.234,50'],
  [1234567.891, 'R$ 1.234.567,89'],
  [999.999, 'R$ 1.000,00'],
  [-1234.5, 'R$ -1.234,50'],
  ['12', undefined],
  [undefined, undefined],
  [Number.NaN, undefined],
])('%s is %s', (value, text) => expect(formatNumber(value)).toBe(text));

test('an amount in reais is shown only if it is positive', () => {
  // Gives both components the same cash and returns the lines that start with a plus sign.
  const cashLines = (cash?: number) => {
    const { unmount } = render(
      <>
        <ProductItem displayName="Cafeteira" seller="Ruvena" quantity={2} amount={9990} cash={cash} />
        <PriceResume cart="9990" cash={cash} />
      </>,
    );
    // The number 9990 and the text "9990" have to look the same; the subtotal has no unit and so
    // isn't counted.
    expect(screen.getAllByText('9.990 orby')).toHaveLength(2);
    // The query variant returns an empty array when nothing matches, where the get variant would
    // throw.
    const lines = screen.queryAllByText(/^\+/).map(({ textContent }) => textContent);
    unmount();
    return lines;
  };
  // Missing, zero and negative amounts all add no line.
  expect([cashLines(), cashLines(0), cashLines(-1)]).toEqual([[], [], []]);
  expect(cashLines(12.5)).toEqual(['+R$ 12,50', '+R$ 12,50']);
});

test('an error panel has an optional retry button, and hides empty texts', () => {
  const retry = vi.fn();
  const { rerender } = render(<ErrorApi hasButton buttonAction={retry} />);
  expect(screen.getByRole('alert').textContent).toContain('Estamos com instabilidade');
  fireEvent.click(screen.getByRole('button', { name: 'Carregar novamente' }));
  expect(retry).toHaveBeenCalledOnce();
  // The exact comparison below proves that an empty subtitle adds nothing and isn't replaced by a
  // default.
  rerender(<ErrorApi title="Sem conexão" subtitle="" />);
  expect(screen.getByRole('alert').textContent).toBe('Sem conexão');
});
