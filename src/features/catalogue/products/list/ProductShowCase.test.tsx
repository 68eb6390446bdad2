/*
 * Tests a row of product cards together with the real cart reducer. `show` renders the products in
 * a store that records each action, and `read` joins the visible texts, so that a single string
 * checks both the content of a card and its order. The table covers how prices, offers and stock
 * are displayed, and the last test follows a product into the cart and out again.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { type Action, legacy_createStore as createStore } from 'redux';

import { CategoryProduct } from '@/core/models/CategoryProduct';
import { CartReducer, type CartState } from '@/features/checkout/cart/CartReducer';
import { buildStyles } from '@/theme/createStyles';
import { styleVariables } from '@/theme/styleVariables';

import { ProductShowCase } from './ProductShowCase';

beforeAll(() => buildStyles(styleVariables()));

const BUY = 'Comprar';

/**
 * Each answer overrides the default product fields, and its position becomes the id, so the first
 * product has id 0. The store has only the `cart` slice, and its reducer notes every action before
 * `CartReducer` handles it.
 */
function show(answers: readonly object[], showListFooter?: boolean) {
  const actions: Action[] = [];
  const store = createStore((state: { cart: CartState } | undefined, action: Action) => {
    actions.push(action);
    return { cart: CartReducer(state?.cart, action as never) };
  });
  const seeMore = vi.fn();
  const products = answers.map(
    (answer, id) => new CategoryProduct({ id, name: 'Lasanha', stock: true, valid: true, sellPrice: 59.9, ...answer }),
  );
  render(
    <Provider store={store}>
      <ProductShowCase products={products} handleSeeMoreButton={seeMore} showListFooter={showListFooter} />
    </Provider>,
  );
  return { actions, seeMore };
}
/** Returns the visible texts in reading order. */
const read = () => Array.from(document.querySelectorAll('[dir="auto"]'), (text) => text.textContent).join('|');

/**
 * Two units for the price of one: 59.90 / 2 = 29.95 for each.
 */
const pack = { promotionQuantityBuy: 2, promotionQuantityPayFor: 1, unitPrice: 29.95 };
const forCard = { promotionSealColor: 'NUR', promotionPercentOff: 20, promotionPercentOffOnUnity: 1, unitPrice: 48 };
/**
 * The larger quantity comes first on purpose of the check below: the card has to offer the step of
 * 3 units at R$ 55,00, not simply the first entry.
 */
const steps = {
  progressivePriceList: [
    { quantity: 6, price: 50 },
    { quantity: 3, price: 55 },
  ],
};

// Each row holds a name, the fields that differ from the default product and the full text
// expected. As the whole string is compared, an extra line fails as much as a missing one.
test.each([
  ['a price', {}, `Lasanha|R$ 59,90|${BUY}`],
  ['a price that was higher', { priceFrom: 64.9 }, `Lasanha|R$ 64,90|R$ 59,90|${BUY}`],
  ['a price that was the same', { priceFrom: 59.9 }, `Lasanha|R$ 59,90|${BUY}`],
  [
    'a pack and a volume',
    { productPromotions: [pack], attributes: { volume: 'Serve 4' } },
    `Lasanha|Leve 2 pague 1|Serve 4|A unidade sai por|R$ 29,95|R$ 59,90|${BUY}`,
  ],
  ['an amount off', { productPromotions: [{ unitPrice: 5 }] }, `Lasanha|R$ 5,00 OFF|R$ 59,90|${BUY}`],
  [
    'more units for less beside an offer of the card',
    { ...steps, productPromotions: [forCard] },
    `Lasanha|Atacado|A partir de 3 unid.:|R$ 55,00|R$ 59,90|${BUY}`,
  ],
  [
    'a discount of the customer’s own',
    { productPromotions: [{ ...pack, myDiscount: true, end_date_days: 3 }] },
    `Lasanha|Leve 2 pague 1|A unidade sai por|R$ 29,95|R$ 59,90|Expira em 3 dia(s)|${BUY}`,
  ],
  ['a dish of this store only', { valid: false, validOnStore: true }, `Lasanha|R$ 59,90|${BUY}`],
  ['a dish of other stores only', { valid: false }, 'Lasanha|Sem Estoque'],
  ['nothing in stock', { stock: false, validOnStore: true }, 'Lasanha|Sem Estoque'],
])('a card tells %s', (_name, answer, text) => {
  // Without the footer, so that its link does not end up in the text.
  show([answer], false);
  expect(read()).toBe(text);
});

// The quantity goes from 0 to 1 with the buy button, to 2 with the counter, and back to 0 with two
// removals, after which the buy button has to return.
test('the button adds the first unit, and the counter replaces it until the last one is removed', () => {
  const { actions, seeMore } = show([{}]);
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  press(BUY);
  press('Adicionar');
  expect(read()).toContain('|2|');
  press('Retirar');
  press('Retirar');
  expect(screen.getByRole('button', { name: BUY })).toBeTruthy();

  fireEvent.click(screen.getByText('Lasanha'));
  // Id 0 also checks that a falsy id reaches the action intact.
  expect(actions.at(-1)).toMatchObject({ payload: { productId: 0, productDescription: 'Lasanha' } });
  press('Ver zure');
  expect(seeMore).toHaveBeenCalledOnce();
});
