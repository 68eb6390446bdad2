/*
 * Renders the product card with a small Redux store and checks what a customer reads, hears and
 * can press. The store runs the real CartReducer, so presses on the counter go through the same
 * cart logic as in the app. `show` builds store, product and card from a partial answer, and
 * `read` then joins the visible texts with bars for comparison. The texts are searched in the
 * whole document, so a test that renders twice has to clear the page or look for texts that
 * differ.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, Profiler } from 'react';
import { Provider } from 'react-redux';
import { type Action, legacy_createStore as createStore } from 'redux';

import { CategoryProduct } from '@/core/models/CategoryProduct';
import { IS_KE } from '@/environments/brand';
import { CartReducer, type CartState } from '@/features/checkout/cart/CartReducer';
import { buildStyles } from '@/theme/createStyles';
import { styleVariables } from '@/theme/styleVariables';

import { readFromText } from '../../../../../test/numbersAsText';
import { ZOVCardProduct } from './ZOVCardProduct';

// Gives the two label colours distinct values, so that the colour test can tell them apart.
beforeAll(() =>
  buildStyles({ ...styleVariables(), $secondaryColor: 'rgb(1, 1, 1)', $ecommercePrimaryColor: 'rgb(2, 2, 2)' }),
);

const brought = { deliveryOption: null };
const pickUp = { deliveryOption: { type: 'driveThru' } };

/**
 * The delivery options stay fixed for the store's lifetime; only the cart reacts to actions.
 */
const storeWith = (deliveryOptions: object, deleted: CartState['deleted'] = [], actions: Action[] = []) =>
  createStore((state: { cart: CartState } | undefined, action: Action) => {
    // Records the store's own initial action too, so tests look at the last entry rather than at
    // the count.
    actions.push(action);
    const cart = CartReducer(state?.cart, action as never);
    // The removed products are put in only on the first run, when there is no state yet. Doing so
    // on later actions would undo what the reducer did to that list.
    return { deliveryOptions, cart: state ? cart : { ...cart, deleted } };
  });

function show(
  answer: object,
  props: Partial<ComponentProps<typeof ZOVCardProduct>> = {},
  deliveryOptions: object = brought,
) {
  const actions: Action[] = [];
  // Product 7 counts as removed from the cart in these tests, yet its card is covered only when
  // `showDeleted` is set.
  const store = storeWith(deliveryOptions, [{ id: 7 }], actions);
  // The answer is spread last, so it can replace the defaults, as `stock: false` does.
  const product = new CategoryProduct({ id: 7, name: 'Café', stock: true, sellPrice: 18.9, ...answer });
  render(
    <Provider store={store}>
      <ZOVCardProduct product={product} testID="card" {...props} />
    </Provider>,
  );
  return { actions, product };
}
/** Returns the visible texts in reading order. */
const read = () =>
  Array.from(document.querySelectorAll('[dir="auto"]'), (text) => text.textContent)
    .join('|')
    .replace(/\|0$/, '');

/**
 * These promotions come without a `discountType`, so their labels also test that discountOf
 * derives it from the quantities and percentages.
 */
const pack = { promotionQuantityBuy: 3, promotionQuantityPayFor: 2, unitPrice: 12.6 };
const second = { promotionPercentOff: 50, promotionPercentOffOnUnity: 2, unitPrice: 14.18 };
/**
 * Without the seal this would be labelled "20% OFF"; with it, neither that label nor the unit
 * price of 15 may appear.
 */
const forCard = { promotionSealColor: 'NUR', promotionPercentOff: 20, promotionPercentOffOnUnity: 1, unitPrice: 15 };
/**
 * The smaller step comes second on purpose of the check: taking the first entry would show 6 units
 * at R$ 4,50 instead of 3 at R$ 5,00.
 */
const steps = {
  progressivePriceList: [
    { quantity: 6, price: 4.5 },
    { quantity: 3, price: 5 },
  ],
};

// Each row holds the end of the test's title, the fields that differ from the defaults, and the
// expected texts in order. Zeros, nulls and values of the wrong type must leave their line out and
// not break the card.
test.each([
  ['a price', {}, 'Café|R$ 18,90'],
  ['a price that was higher', { priceFrom: 1020 }, 'Café|R$ 1.020,00|R$ 18,90'],
  ['a price that was the same', { priceFrom: 18.9 }, 'Café|R$ 18,90'],
  ['a pack', { productPromotions: [pack] }, 'Leve 3 pague 2|Café|R$ 18,90|A unidade sai por|R$ 12,60'],
  ['the second for less', { productPromotions: [second] }, '50% OFF na 2ª|Café|R$ 18,90|A unidade sai por|R$ 14,18'],
  [
    'an amount off',
    { productPromotions: [{ unitPrice: 5 }], discountType: 'promo_absolute' },
    'R$ 5,00 OFF|Café|R$ 18,90',
  ],
  ['wholesale', steps, 'Atacado|Café|R$ 18,90|A partir de 3 unid.:|R$ 5,00'],
  [
    'a personal discount and a price for subscribers',
    {
      productPromotions: [
        { ...pack, myDiscount: true, end_date_days: 0 },
        { promotionSealColor: 'SUBSCRIPTION_PRICE', unitPrice: 11 },
      ],
    },
    'Leve 3 pague 2|Café|R$ 18,90|A unidade sai por|R$ 12,60|Assinante Vinorra|R$ 11,00|Expira hoje',
  ],
  [
    'an offer of the card with wholesale',
    { ...steps, productPromotions: [forCard] },
    'Atacado|Café|R$ 18,90|A partir de 3 unid.:|R$ 5,00',
  ],
  [
    'another seller, a code and a volume',
    { sellerName: 'Casa', sellType: '3P', inmetroCode: '4', attributes: { volume: '1L' } },
    '1L|OCP.: 4|Café|R$ 18,90|Vendido por: Casa',
  ],
  ['what the store itself sells', { sellerName: 'Ruvena', sellType: '1P' }, 'Café|R$ 18,90'],
  [
    'a percentage, with 0 or null for everything else',
    {
      productPromotions: [
        { promotionQuantityBuy: 0, promotionPercentOff: 20, promotionPercentOffOnUnity: 1, unitPrice: 0 },
      ],
      priceFrom: 0,
      discountType: null,
      subscriptionPrice: null,
    },
    '20% OFF|Café|R$ 18,90',
  ],
  ['nothing in stock', { stock: false, priceFrom: 20 }, 'Café|Sem Estoque'],
  [
    'a record that makes no sense',
    {
      sellPrice: 'caro',
      productImages: null,
      attributes: [],
      progressivePriceList: {},
      productPromotions: [{ unitPrice: {} }],
    },
    'Café',
  ],
])('the card tells %s', (_name, answer, text) => {
  // Runs each answer as it is and again as readFromText returns it, with the same result expected.
  // The price is repeated here because the default inside `show` would not pass through
  // readFromText.
  for (const sent of [answer, readFromText({ sellPrice: 18.9, ...answer })]) {
    show(sent);
    expect(read()).toBe(text);
    // Without this, `read` would also collect the texts of the card from the first round.
    cleanup();
  }
});

test('the card is a button, called by what it shows: first the name and the price', () => {
  show({ ...steps, priceFrom: 21, attributes: { volume: '1L' }, sellerName: 'Casa', sellType: '3P' });
  // The earlier price of 21 differs from 18.9, so both are spoken, with "De" and "Por" to tell
  // them apart.
  expect(screen.getByTestId('card').getAttribute('aria-label')).toBe(
    'Café, 1L, De R$ 21,00, Por R$ 18,90, Atacado, A partir de 3 unid.: R$ 5,00, Vendido por: Casa',
  );
  expect(screen.getByTestId('card').getAttribute('role')).toBe('button');
});

test("the brand's card has its ribbon in one brand", () => {
  show({ productPromotions: [forCard] });
  // Compares with the brand flag instead of a fixed value, so the test holds whichever brand it
  // runs for.
  expect(/Exclusivo/i.test(read())).toBe(IS_KE);
});

test('an offer for the customer alone has a colour of its own', () => {
  const colorOf = (text: string) => getComputedStyle(screen.getByText(text)).color;
  show({ productPromotions: [{ ...pack, myDiscount: true, end_date_days: 3 }] });
  for (const text of ['Leve 3 pague 2', 'Expira em 3 dia(s)']) expect(colorOf(text)).toContain('1, 1, 1');
  // The first card is still on the page, but its label reads differently, so the search below
  // finds a single match.
  show({ productPromotions: [second] });
  expect(colorOf('50% OFF na 2ª')).toContain('2, 2, 2');
});

test('the counter marks what is in the cart, and a press opens the product', () => {
  const { actions } = show({ trackingId: 't', sponsoredTag: 's' }, { isSponsored: true });
  fireEvent.click(screen.getByRole('button', { name: 'Adicionar' }));
  expect(read()).toBe('Patrocinado|Café|R$ 18,90|1');
  fireEvent.click(screen.getByRole('button', { name: 'Retirar' }));
  // The quantity is already 0 after the press before; this one checks that it does not drop below
  // that.
  fireEvent.click(screen.getByRole('button', { name: 'Retirar' }));
  // The counter still holds a 0 at the end, which `read` cuts off.
  expect(read()).toBe('Patrocinado|Café|R$ 18,90');

  fireEvent.click(screen.getByTestId('card'));
  // Only the listed fields are compared; the `preview` that useProductCard also passes is not
  // checked here.
  expect(actions.at(-1)).toMatchObject({
    type: 'PRODUCT.ACTION_SEARCH_PRODUCT_BY_ID',
    payload: { productId: 7, productDescription: 'Café', trackingId: 't', sponsoredTag: 's' },
  });
});

test('a product removed from the cart can be added again where the list shows it', () => {
  // The mark for delivery only needs both a product with `fromCDNal` and the choice of picking up.
  show({ fromCDNal: true }, {}, pickUp);
  expect(read()).toBe('Café|Somente Entrega|R$ 18,90');
  // Empties the page, so that `read` sees the second card alone.
  document.body.innerHTML = '';
  show({}, { showDeleted: true }, pickUp);
  expect(read()).toContain('Produto Excluído|ADICIONAR NOVAMENTE');
  fireEvent.click(screen.getByRole('button', { name: 'ADICIONAR NOVAMENTE' }));
  // The bars on both sides demand a text that is exactly 1, not a digit inside a price.
  expect(read()).toContain('|1|');
});

test('a press on one counter renders no other card', () => {
  const drawn: string[] = [];
  const cards = ['a', 'b'].map((name, at) => (
    <Profiler key={name} id={name} onRender={(id) => void drawn.push(id)}>
      <ZOVCardProduct product={new CategoryProduct({ id: at + 1, name, stock: true, sellPrice: 1 })} testID="" />
    </Profiler>
  ));
  render(<Provider store={storeWith(brought)}>{cards}</Provider>);
  // Forgets the first render of both cards. The array is emptied in place because the callbacks
  // hold on to it.
  drawn.length = 0;
  fireEvent.click(screen.getAllByRole('button', { name: 'Adicionar' })[1]!);
  // A set, because one press may render the same card more than once.
  expect(new Set(drawn)).toEqual(new Set(['b']));
});
