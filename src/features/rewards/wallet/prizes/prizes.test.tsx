/*
 * Renders the prize components one at a time, without the app around them, and checks what a
 * customer hears or reads: the button's accessible name, the formatted price and the sold-out
 * label. The two tables feed one test body each, so a new case needs only a new row.
 */
import { render, screen } from '@testing-library/react';

import { ZOVCardPrize } from './ZOVCardPrize';
import { ZOVPrizeDetailHeader } from './ZOVPrizeDetailHeader';
import { ZOVPrizePrice } from './ZOVPrizePrice';

const text = () => document.body.textContent;

test.each([
  [{ title: 'Cinema', price: 2 }, 'Cinema. Valor: 2 estrelas'],
  [{ title: 'Cinema.', price: 1 }, 'Cinema. Valor: 1 estrela'],
  [{ title: 'Vale compra', price: 20, currency: 'money' as const }, 'Vale compra. Valor: R$ 20,00'],
  [
    { title: 'Cinema', price: 0, unavailable: true, featured: true },
    'Prêmio indisponível: Prêmio em destaque: Cinema. Valor: 0 estrela',
  ],
])('a prize has one accessibility label: %s', (props, label) => {
  // The row is spread last, so it overrides the defaults: the third case replaces "coins" with
  // "money" and so expects reais instead of stars.
  render(<ZOVCardPrize featured={false} currency="coins" onPress={() => {}} {...props} />);
  screen.getByRole('button', { name: label });
});

test.each([
  ['coins', 1500, '1.500 orby'],
  ['money', 1234.5, 'R$ 1.234,50'],
  ['livelo', 10, ''],
] as const)('a price in %s', (currency, value, shown) => {
  render(<ZOVPrizePrice currency={currency} value={value} shouldRenderStar={false} />);
  expect(text()).toBe(shown);
});

test('a sold-out label covers the picture of a prize, if there is one', () => {
  const { rerender } = render(<ZOVPrizeDetailHeader isOutOfStock imageSource="https://example.com/a.svg" />);
  expect(text()).toBe('Produto Indisponível');
  // Without a picture there is nothing to cover, so the label goes too, while the close button
  // must remain.
  rerender(<ZOVPrizeDetailHeader isOutOfStock />);
  expect(text()).toBe('');
  screen.getByRole('button', { name: 'Fechar' });
});
