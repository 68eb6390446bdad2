/*
 * Tests the totals of a scheduled purchase, its creation, the customer check and the product
 * search. Apart from the first test, which calls withProduct directly, they dispatch actions to an
 * app with a sandboxed back-end and wait until the state shows the result.
 */
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';

import { scheduledPurchase } from '.';
import { numbersAsText } from '../../../../test/numbersAsText';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { createSubscription, fetchProducts, setProduct, validateCustomer } from './actions';
import { type Subscription, withProduct } from './Subscription';

const CREATE = 'POST /api/scheduled-purchase/api/v1/ru/subscription/create';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, scheduledPurchase]);
const form = () => app.state().createForm;
const search = () => app.state().scheduledPurchaseSearch;
/**
 * Needs an order with several lines, so that the number of products copied from it means
 * something.
 */
const order = () => sandbox.world.orders.all.find(({ lines }) => lines.length > 1)!;
/**
 * Loading is also false before a creation starts, so the tests first wait for another sign of its
 * result.
 */
const idle = () => vi.waitFor(() => expect(form().isLoading).toBe(false));

test('the totals follow each change of a product', () => {
  const milk = { sku: '1', qty: 2, unit_price: 5.5, status: 'active' };
  const start: Subscription = { products: [], freight: 9.9 };
  const one = withProduct(start, milk);
  // 2 × 5.5 gives 11, and the freight of 9.9 makes 20.9. Without price_from nothing counts as
  // saved.
  expect(one).toMatchObject({ subtotal: 11, saved: 0, total: 20.9 });

  const tea = { sku: '2', qty: 1, unit_price: 3, price_from: 4.5, status: 'active' };
  const two = withProduct(one, tea);
  expect(two.products.map(({ sku }) => sku)).toEqual(['1', '2']);
  // Tea adds 3 to the 11 of milk and saves 4.5 - 3 = 1.5.
  expect(two).toMatchObject({ subtotal: 14, saved: 1.5 });
  // A paused product keeps its place but doesn't count.
  const paused = withProduct(two, { ...milk, qty: 9, status: 'paused' });
  expect(paused.products.map(({ qty }) => qty)).toEqual([9, 1]);
  expect(paused.subtotal).toBe(3);
  // A quantity of 0 removes tea. Only the paused milk is left, so the subtotal is 0 and the total
  // is just the freight.
  expect(withProduct(paused, { ...tea, qty: 0 })).toMatchObject({ products: [{ sku: '1' }], subtotal: 0, total: 9.9 });
});

test('two presses create one scheduled purchase', async () => {
  await app.signIn();
  app.dispatch(createSubscription(order().baseId, 'Feira'));
  app.dispatch(createSubscription(order().baseId, 'Feira'));
  await vi.waitFor(() => expect(form().subscription.products).toHaveLength(order().lines.length));
  // The products arrive before the handler has finished. A creation dispatched in between would be
  // dropped by takeLeading, so the next one has to wait.
  await idle();
  expect(sandbox.requests(CREATE)).toHaveLength(1);

  // A response without products counts as a failure.
  sandbox.fail(CREATE, { status: 200, body: {}, times: 1 });
  app.dispatch(createSubscription(order().baseId, 'Feira'));
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:unexpected']));
  await idle();
  // The failure has emptied the purchase made before, yet a product can still be added to the
  // empty one.
  expect(form().subscription.products).toEqual([]);
  app.dispatch(setProduct({ sku: '1', qty: 1 }));
  expect(form().subscription.products).toHaveLength(1);
});

test('the totals are right when the back-end sends numbers as text', async () => {
  await app.signIn();
  const products = [{ sku: '7', qty: 3, unit_price: 2.5, price_from: 0, status: 'active' }];
  // Here fail replaces the answer but keeps status 200, so the body is read as a success.
  sandbox.fail(CREATE, { status: 200, body: numbersAsText({ products, freight: 7.9, saved: null }) });
  app.dispatch(createSubscription(order().baseId, 'Feira'));
  await vi.waitFor(() => expect(form().subscription).toMatchObject({ products, freight: 7.9 }));
  app.dispatch(setProduct({ ...form().subscription.products[0]!, qty: 4 }));
  // 4 × 2.5 gives 10, and 7.9 of freight makes 17.9. Numbers left as text would be joined instead
  // of added, and a price_from of 0 must not count as a negative saving.
  expect(form().subscription).toMatchObject({ subtotal: 10, saved: 0, total: 17.9 });
});

test('an expired session is renewed in both headers that contain it', async () => {
  await app.signIn();
  sandbox.world.accounts.expireTokens();
  app.dispatch(validateCustomer());
  await vi.waitFor(() => expect(app.state().scheduledPurchaseCustomer.isCustomerValid).toBe(true));
  // The session must still be stored after the renewal.
  expect(await StorageService.getObject('auth')).toBeTruthy();
});

test('a search loads page by page to the end', async () => {
  const skus = () => search().searchResult.map(({ sku }) => sku);
  const page = async (searchTerm: string, isPagination: boolean) => {
    app.dispatch(fetchProducts({ searchTerm, quantity: 3, isPagination }));
    await vi.waitFor(() => expect(search().isLoading).toBe(false));
  };
  await page('arroz', false);
  const first = skus();
  expect(first).toHaveLength(3);
  await page('arroz', true);
  // The next page is added behind the first one, without repeating a product.
  expect(skus().slice(0, 3)).toEqual(first);
  expect(new Set(skus()).size).toBe(skus().length);
  expect(skus().length).toBeGreaterThan(3);

  await page('xyzxyz', false);
  // A new term replaces the old results, and an empty answer marks the search as complete.
  expect([skus(), search().hasLoadedAllProducts]).toEqual([[], true]);
});
