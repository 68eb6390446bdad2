/*
 * Renders both product lists against a fixed store and checks what a customer would find on
 * screen: links, headings, names and prices. It covers the empty state, section titles, the filter
 * on what is sold with its choice of price, and the places of the ads. The ad places are tested as
 * a plain function, without rendering.
 */
import { render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { ZOVText } from '@/components/text/ZOVText';
import { CategoryProduct } from '@/core/models/CategoryProduct';
import { CartReducer } from '@/features/checkout/cart/CartReducer';
import { configureTheme } from '@/theme/configureTheme';

import { hasAdBelow } from './ProductWithAd';
import { ZOVGroupedProductList } from './ZOVGroupedProductList';
import { ZOVProductList } from './ZOVProductList';

// Has to run before the first render, since the lists' styles refer to theme variables such as
// '$paddingSpace'.
beforeAll(configureTheme);

/**
 * Just the slices given to these components. The cart is the reducer's own initial state: it gets
 * undefined as its state and an action that merely starts it.
 */
const state = {
  deliveryOptions: { deliveryOption: null },
  ecomCore: { currentRunning: 'ecom' },
  cart: CartReducer(undefined, { type: 'start' } as never),
};
/**
 * The reducer returns the same object for whatever action, so nothing dispatched by a card can
 * change the state between checks.
 */
const store = createStore(() => state);
const show = (list: ReactElement) => render(<Provider store={store}>{list}</Provider>);
const coffee = new CategoryProduct({ id: 7, name: 'Café', stock: true, sellPrice: 18.9 });

test('an empty list leads back, unless it is still loading or in groups', () => {
  const { rerender } = show(<ZOVProductList data={[]} />);
  expect(screen.getByRole('link', { name: 'Voltar' })).toBeTruthy();
  // `loading` keeps the flat list and hides its empty state; `groupItems` switches to the
  // sections, which have none. `rerender` replaces the whole tree, so the provider has to be given
  // again.
  for (const more of [{ loading: true }, { groupItems: true } as const]) {
    rerender(
      <Provider store={store}>
        <ZOVProductList data={[]} {...more} />
      </Provider>,
    );
    // `queryByRole` returns null when nothing matches, where `getByRole` would throw.
    expect(screen.queryByRole('link')).toBeNull();
  }
});

test('groups show their titles over their products', () => {
  show(<ZOVProductList groupItems data={[{ title: 'Mercearia', data: [coffee] }]} />);
  expect(screen.getByRole('heading', { name: 'Mercearia' })).toBeTruthy();
  expect(screen.getByTestId('checkout:product-list:0').textContent).toContain('Café');
});

test('groups keep what the store sells, at the price of the promotion where there is one', () => {
  // Fields that let a product through the filter. The tea overrides `validOnStore` after the
  // spread, which empties its group, so the heading 'Esgotados' must be gone as well.
  const sold = { valid: true, validOnStore: true, thumbPath: '/cafe.svg' };
  const groups = [
    { name: 'Esgotados', products: [{ ...sold, name: 'Chá', validOnStore: false }] },
    {
      name: 'Mercearia',
      products: [
        { ...sold, name: 'Café', unitPrice: 20, unitPricePromotion: 15 },
        { ...sold, name: 'Arroz', unitPrice: 30, unitPricePromotion: 0 },
      ],
    },
  ];
  show(
    <ZOVGroupedProductList
      products={groups}
      renderItem={({ item }) => <ZOVText textKey={`${item.description} ${item.to} ${item.from}`} />}
    />,
  );
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual(['Mercearia']);
  // The row prints name, `to` and `from`: 15 and 20 with a promotion, 30 twice when the promotion
  // is 0.
  expect(screen.getByText('Café 15 20')).toBeTruthy();
  expect(screen.getByText('Arroz 30 30')).toBeTruthy();
});

// Places count from 1. A list of 3 has its ad below the last product, one of 10 below the 7th, and
// one of 40 stops after 28, with none below 35.
test.each([
  [3, [3]],
  [10, [7]],
  [40, [7, 14, 21, 28]],
])('%i products have ads below %j', (count, places) => {
  const all = Array.from({ length: count }, (_, at) => at + 1);
  expect(all.filter((place) => hasAdBelow(place, count))).toEqual(places);
});
