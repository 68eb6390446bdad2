/*
 * Calls the cart's reducer directly, without a store or requests, and checks which responses it
 * accepts and how it arranges their lines. The tests start from `fresh`, an empty cart with one
 * known coffee product, and pass a resulting state on where the order of responses matters.
 */
import { API } from '@/core/http/API';

import { readFromText } from '../../../../test/numbersAsText';
import { changeOrderType, changeScanTab, getCartSuccess, resetCoffeeOrder, setCoffeeProductsId } from './actions';
import { CartReducer } from './CartReducer';

/**
 * The default path replaces only undefined, so a line without a picture has to set null
 * afterwards.
 */
const line = (sku: number, thumbPath: string | undefined = '/a.svg') => ({
  id: sku,
  sku,
  name: `Produto ${sku}`,
  thumbPath,
  totalPrice: 10,
  totalPricePromotion: 8,
});
/**
 * The seller's basket comes first on purpose: the reducer must skip it and take the second, whose
 * discount is 30 - 24 = 6.
 */
const group = (version: number | undefined, ...productList: object[]) => ({
  id: '7',
  version,
  baskets: [
    { id: 1, sellerId: 'loja', productList: [line(99)] },
    { id: 2, productList, totalPrice: 30, totalPricePromotion: 24 },
  ],
});
/**
 * The coffee SKU is text while the lines carry numbers, so the grouping has to compare both as
 * text.
 */
const fresh = CartReducer(undefined, setCoffeeProductsId(['2']));
const skus = (lines: readonly { readonly sku?: unknown }[] | undefined) => lines?.map(({ sku }) => sku);

test("the reducer keeps the store's own basket, newest lines first, coffee in a group of its own", () => {
  const cart = CartReducer(fresh, getCartSuccess(group(3, line(1), line(2), line(3))));
  expect(cart.actual).toMatchObject({ id: 2, totalDiscount: 6 });
  expect(cart.basketGroupInfo).toEqual({ id: '7', version: 3 });
  expect(Object.keys(cart.orderedCurrentCart)).toEqual(['Café', 'Geral']);
  expect([skus(cart.orderedCurrentCart.Café), skus(cart.orderedCurrentCart.Geral)]).toEqual([[2], [3, 1]]);
  expect(cart.actual?.productList[0]).toMatchObject({
    uri: `${API.IMAGE}/a.svg`,
    description: 'Produto 1',
    from: 10,
    to: 8,
  });
  // A new coffee list regroups the held lines without another response.
  expect(skus(CartReducer(cart, setCoffeeProductsId([3])).orderedCurrentCart.Café)).toEqual([3]);
  expect(CartReducer(cart, getCartSuccess(group(4))).orderedCurrentCart).toEqual({});
});

test('pictures may have a full address or none', () => {
  const full = 'https://imagens.example/a.svg';
  const { actual } = CartReducer(fresh, getCartSuccess(group(1, line(1, full), { ...line(2), thumbPath: null })));
  expect(actual?.productList.map(({ uri }) => uri)).toEqual([full, '']);
});

test('neither an outdated response nor one without a basket replaces the cart', () => {
  const cart = CartReducer(fresh, getCartSuccess(group(3, line(1))));
  // Version 2 is older than the held 3. `toBe` demands the very same state object, not just equal
  // content.
  expect(CartReducer(cart, getCartSuccess(group(2, line(1), line(3))))).toBe(cart);
  // This one is newer, but its only basket belongs to a seller.
  expect(CartReducer(cart, getCartSuccess({ id: '7', version: 4, baskets: [{ sellerId: 'loja' }] }))).toBe(cart);
  // Without a version a response can't be recognised as outdated, so it is accepted.
  expect(CartReducer(cart, getCartSuccess(group(undefined))).actual?.productList).toEqual([]);
  // Versions count only within one group: group 8 replaces the cart although 1 is less than 3.
  expect(CartReducer(cart, getCartSuccess({ ...group(1), id: '8' })).actual?.productList).toEqual([]);
});

test('the back-end may send numbers as text, and null for an empty list', () => {
  const asText = (version: number, productList: object[] | null) =>
    getCartSuccess(readFromText({ id: '7', version, baskets: [{ productList, totalPricePromotion: 24 }] }));
  // The old price is shown if it differs from the new one.
  const numbers = { id: 1, quantity: 2, unitPrice: 12.9, unitPricePromotion: 12.9 };
  const cart = CartReducer(fresh, asText(9, [{ ...line(1), ...numbers }]));
  expect(cart.actual).toMatchObject({ totalPricePromotion: 24, productList: [numbers] });
  // From 9 to 10 on purpose: compared as text, "10" would come before "9" and the response would
  // be dropped.
  expect(CartReducer(cart, asText(10, null)).actual?.productList).toEqual([]);
});

test("the tab sets the screen's title, and a new coffee order is eaten in the store", () => {
  // Tab 5 doesn't exist and falls back to the title of the product screen.
  const titles = [0, 1, 2, 5].map((tab) => CartReducer(fresh, changeScanTab(tab as 0)).bottomMenu.title);
  expect(titles).toEqual([
    'scan:product:header:title',
    'scan:cardapio:header:title',
    'scan:finish:header:title',
    'scan:product:header:title',
  ]);
  const toGo = CartReducer(fresh, changeOrderType(true));
  expect(CartReducer(toGo, resetCoffeeOrder())).toMatchObject({ order: { isForTravel: false }, coffeeOrder: [] });
});
