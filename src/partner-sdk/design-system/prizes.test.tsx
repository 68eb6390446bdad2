/*
 * Covers the parts of the prize pages: the card, the list footer, the tabs and the swiper. Card
 * texts are checked twice, as shown and as spoken, because the two differ. The swiper test plays
 * the browser's part by moving the scroll position itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Dimensions } from 'react-native';

import { PaginationItems } from './PaginationItems';
import { ProductCard, type ProductCardProps } from './ProductCard';
import { Swiper } from './Swiper';
import { TabBar } from './TabBar';
import { Text } from './Text';

// Each row gives the props, the visible texts after the name, and the spoken label. The old price
// is shown as `2.500` but spoken as `2500`. Promotional text needs `promotional` as well, and an
// unavailable prize shows no price.
test.each<[ProductCardProps, string[], string]>([
  [
    { price: 2000, oldPrice: '2500' },
    ['De 2.500 orby por', '2.000 orby'],
    'Prêmio disponível\nFone\nDe 2500 orby por 2000 orby',
  ],
  [{ price: '1.500' }, ['1.500 orby'], 'Prêmio disponível\nFone\n1.500 orby'],
  [{ price: 0, promotionalText: 'Só hoje' }, ['0 orby'], 'Prêmio disponível\nFone\n0 orby'],
  [
    { price: 900, promotional: true, promotionalText: 'Só hoje', accessibilityPagination: 'Página 1 de 2' },
    ['900 orby', 'Só hoje'],
    'Prêmio disponível\nSó hoje\nFone\n900 orby\nPágina 1 de 2',
  ],
  [{ price: 900, oldPrice: 1000, availability: false }, ['Indisponível'], 'Prêmio indisponível\nFone'],
])('a prize of %o shows %o', (props, texts, spoken) => {
  const onPress = vi.fn();
  render(<ProductCard name="Fone" imageUrl="/fone.svg" origin="Explore" index={2} onPress={onPress} {...props} />);
  const card = screen.getByRole('button');
  expect(card.getAttribute('aria-label')).toBe(spoken);
  // Finds the text elements by their `dir` attribute, in page order, so a missing or extra text
  // fails too.
  expect(Array.from(card.querySelectorAll('[dir]'), ({ textContent }) => textContent)).toEqual(['Fone', ...texts]);
  fireEvent.click(screen.getByTestId('Explore 2 Fone'));
  expect(onPress).toHaveBeenCalledOnce();
});

test('the footer of a list shows the number of loaded items', () => {
  const onPress = vi.fn();
  const { container, rerender } = render(<PaginationItems viewedItems={12} totalItems={30} onPress={onPress} />);
  expect(container.textContent).toBe('12 de 30 produtosCarregar zure');
  fireEvent.click(screen.getByTestId('btn Carregar zure'));
  // Without `totalItems` the total is 0, and while loading the press is ignored, so the count
  // stays at 1.
  rerender(<PaginationItems viewedItems={0} label="itens" loading onPress={onPress} />);
  fireEvent.click(screen.getByTestId('btn Carregar zure'));
  expect([container.textContent, onPress.mock.calls.length]).toEqual(['0 de 0 itensCarregar zure', 1]);
});

test('the parent controls which tab is active', () => {
  const onPress = vi.fn();
  render(
    <>
      <TabBar active text="Recentes" onPress={onPress} />
      <TabBar text="Concluídas" onPress={onPress} />
      <TabBar disabled text="Antigas" onPress={onPress} />
    </>,
  );
  fireEvent.click(screen.getByRole('tab', { name: 'Concluídas' }));
  fireEvent.click(screen.getByRole('tab', { name: 'Antigas' }));
  // Only the inactive tab reports its press. The active one doesn't change, because the parent
  // passed no new props.
  expect(onPress).toHaveBeenCalledOnce();
  expect(screen.getByRole('tab', { selected: true }).textContent).toBe('Recentes');
});

test('buttons turn the pages, and a custom pagination replaces the dots', () => {
  // Fixes the window size, so the result doesn't depend on the test environment.
  const phone = vi.spyOn(Dimensions, 'get').mockReturnValue({ width: 390, height: 844, scale: 2, fontScale: 1 });
  onTestFinished(() => phone.mockRestore());
  const { container } = render(
    <Swiper loop={false} showsButtons renderPagination={(index, total) => <Text>{`${index + 1}/${total}`}</Text>}>
      <Text>Um</Text>
      <Text>Dois</Text>
    </Swiper>,
  );
  const row = container.querySelector<HTMLElement>('[class*="scrollSnapType"]')!;
  const scroll = vi.fn();
  // The mock records the requested position but scrolls nothing.
  row.scroll = scroll;
  // Without `loop` the first page has no button back, and the last has none forward.
  expect(screen.queryByRole('button', { name: 'anterior' })).toBeNull();
  fireEvent.click(screen.getByRole('button', { name: 'próximo' }));
  const to = (scroll.mock.lastCall as [{ left: number }])[0].left;
  // Puts the row where the button asked it to go, then sends the scroll event from which the
  // swiper learns its page.
  Object.defineProperty(row, 'scrollLeft', { value: to, configurable: true });
  act(() => void fireEvent.scroll(row));
  expect(screen.getByText('2/2')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'próximo' })).toBeNull();
});
