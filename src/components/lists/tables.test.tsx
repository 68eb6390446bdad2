/*
 * Tests the table through its roles: header and value rows, the notes around them, the separator,
 * and the empty case.
 */
import { render, screen } from '@testing-library/react';

import { configureTheme } from '@/theme/configureTheme';

import { ZOVTable } from './ZOVTable';

configureTheme();

test('a table has a header, its notes, and no lines over the first row of values', () => {
  const { rerender, container } = render(
    <ZOVTable
      title="Tabela Nutricional"
      subtitle="<p>Porção de <b>30 g</b></p>"
      data={[
        ['ITEM', 'VALOR'],
        ['Proteínas', '3 g'],
        ['Sódio', '0 g'],
      ]}
      rowSeparatorStyle={{ borderTopWidth: 3 }}
      footnote="* Dieta de 2.000 kcal."
    />,
  );
  const rows = screen.getAllByRole('row');
  expect(rows.map(({ textContent }) => textContent)).toEqual(['ITEMVALOR', 'Proteínas3 g', 'Sódio0 g']);
  // 3px differs from the default separator of 1, so a match proves that the passed style arrived.
  // It is expected on the second row of values only.
  expect(rows.map((row) => getComputedStyle(row).borderTopWidth === '3px')).toEqual([false, false, true]);
  expect(screen.getAllByRole('columnheader')).toHaveLength(2);
  expect(screen.getByTestId('subtitle-nutritional-header-info-product').textContent).toBe('Porção de 30 g');
  screen.getByText('* Dieta de 2.000 kcal.');

  // A title alone must not appear when there are no rows.
  rerender(<ZOVTable title="Garantia" data={[]} />);
  expect(container.textContent).toBe('');
});
