/*
 * Checks how the cart reducer treats answers that arrive late, repeat what is known or carry only
 * part of a cart. Each test builds a held cart with `createSuccess`, feeds further actions to the
 * reducer and compares the resulting `actual`.
 */
import { BasketGroup } from '@/core/models/BasketGroup';
import { resetPaymentsSuccess } from '@/features/checkout/payment/actions';

import { addProductSuccess, createSuccess, replaceCart, updateCart } from './actions';
import { CartReducer } from './CartReducer';

const group = (id: number, version: number) => new BasketGroup({ id, version, baskets: [] });

// Each row gives the incoming cart, then the id and version expected after it meets cart 7 in
// version 5. Versions count only within one cart, so cart 8 wins with version 1.
test.each([
  ['an older state of the same cart', group(7, 4), 7, 5],
  ['the same state', group(7, 5), 7, 5],
  ['a newer one', group(7, 6), 7, 6],
  ['another cart', group(8, 1), 8, 1],
])('%s', (_name, incoming, id, version) => {
  const held = CartReducer(undefined, createSuccess(group(7, 5)));
  // Both flags start as true to show that even an ignored answer ends the loading.
  const after = CartReducer({ ...held, isAdding: true, isLoading: true }, addProductSuccess(incoming));
  expect(after).toMatchObject({ actual: { id, version }, isAdding: false, isLoading: false });
  expect(CartReducer(held, replaceCart(JSON.parse(String(incoming)) as object)).actual).toMatchObject({ id, version });
});

test('an answer that changes nothing keeps the cart object, which spares all screens a redraw', () => {
  const held = CartReducer(undefined, createSuccess(group(7, 5)));
  // An equal but separate object comes in; `toBe` demands the held one back.
  expect(CartReducer(held, addProductSuccess(group(7, 5))).actual).toBe(held.actual);
  expect(CartReducer(held, updateCart({ baskets: [] })).actual).toBe(held.actual);
});

test('unselecting a card removes its discount from the cart, unless the cart has changed since', () => {
  const held = CartReducer(undefined, createSuccess(new BasketGroup({ id: 7, version: 1, totalPricePromotion: 20 })));
  const offer = (total: number) => updateCart({ basketGroupProcessOfferOut: { totalPricePromotion: total } });
  const reset = resetPaymentsSuccess({ selected: {} });
  // The second offer must not overwrite the remembered cart: after 20, 16 and 15 the reset returns
  // to 20, not to 16.
  const chosen = [offer(16), offer(15)].reduce(CartReducer, held);
  expect(chosen.actual).toMatchObject({ totalPricePromotion: 15 });
  expect(CartReducer(chosen, reset).actual).toMatchObject({ totalPricePromotion: 20 });
  // A new cart from an action other than `updateCart` drops the remembered one, so the reset
  // leaves version 2 in place.
  const changed = CartReducer(chosen, addProductSuccess(group(7, 2)));
  expect(CartReducer(changed, reset).actual).toMatchObject({ version: 2 });
});

test('a payment response changes the amounts and keeps the products', () => {
  const baskets = [{ id: 11, totalPrice: 20, productList: [{ id: 1, quantity: 2 }] }, { id: 12 }];
  const held = CartReducer(undefined, createSuccess(new BasketGroup({ id: 7, version: 1, baskets })));
  const changes = [{ basketId: 11, totalPrice: 10 }];
  // The baskets must merge the same way with and without fields for the cart itself.
  for (const content of [{ baskets: changes }, { basketGroupProcessOfferOut: { version: 2 }, baskets: changes }]) {
    const { actual } = CartReducer(held, updateCart(content));
    expect(actual?.baskets).toMatchObject([{ id: 11, totalPrice: 10 }, { id: 12 }]);
    expect(actual?.totalProductsQuantity).toBe(2);
  }
});
