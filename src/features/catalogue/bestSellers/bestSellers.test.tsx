/*
 * Runs the real reducer and saga of the best sellers against a sandboxed server. The tests
 * dispatch actions, wait for the loading flag to fall, then check the slice and the number of
 * requests. Shop and delivery are set before each test, since the list loads only in the same-hour
 * shop.
 */
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { account } from '@/features/account';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { store } from '@/features/stores/storeFinder';

import { bestSellers } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { cleanData, loadBestSellers } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, ecomCore, deliveryOptions, store, bestSellers]);
const slice = () => app.state().bestSellers;
const ids = () => slice().bestSeller.map(({ id }) => id);
/**
 * The flag is false before a load too, so this has to come after the dispatch that raises it.
 */
const arrived = () => vi.waitFor(() => expect(slice().isFetchingMoreBestSellers).toBe(false));
const asked = () => sandbox.requests('zure-vendidos').length;
const path = 'GET /api/ecommerce/:brand/categoria/samehour/aplicativo/zure-vendidos';

beforeEach(() => {
  // Only timeouts are faked. The clock still moves on by itself in steps of 20 ms, so waiting code
  // goes on, and `nextTurn` can skip ahead.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true, advanceTimeDelta: 20 });
  onTestFinished(() => void vi.useRealTimers());
  app.dispatch(setCurrentEcom('samehour'));
  app.dispatch(setDeliveryOption({ name: 'ENTREGA EXPRESS', storeId: 101 }));
});
/**
 * Skips 2000 ms, so that a load stands apart from the presses before it.
 */
const nextTurn = () => vi.advanceTimersByTimeAsync(2000);
const load = async (...[url, page, quantity, sort]: Parameters<typeof loadBestSellers>) => {
  await nextTurn();
  app.dispatch(loadBestSellers(url, page, quantity, sort));
  await arrived();
};

test('best sellers load page by page, and from the first page each time the home opens', async () => {
  await load('', undefined, 12);
  const first = ids();
  expect([first.length, slice().lastFetchedPageBestSeller, slice().hasLoadedAllBestSellers]).toEqual([12, 0, false]);

  // A failed page ends the loading state and keeps the loaded products.
  sandbox.fail(path, { status: 503, times: 1 });
  // Page 0 is the last one loaded, so this asks for the page after it.
  await load('', 0, 12);
  expect([ids(), slice().lastFetchedPageBestSeller]).toEqual([first, 0]);
  sandbox.heal();
  await load('', 0, 12);
  // The second page is added behind the first twelve products and completes the list.
  expect([ids().slice(0, 12), slice().hasLoadedAllBestSellers]).toEqual([first, true]);
  expect(ids().length).toBeGreaterThan(12);

  // Without a page the list starts over: the added products go and the list counts as incomplete
  // again.
  await load('', undefined, 12);
  expect([ids(), slice().lastFetchedPageBestSeller, slice().hasLoadedAllBestSellers]).toEqual([first, 0, false]);

  app.dispatch(cleanData());
  await load('', undefined, 12, 'priceAsc');
  const prices = slice().bestSeller.map(({ sellPrice }) => sellPrice ?? 0);
  expect(prices).toEqual(prices.toSorted((one, other) => one - other));
});

test('quick presses send two requests at most, and other shops send none', async () => {
  for (let press = 0; press < 3; press++) app.dispatch(loadBestSellers('', undefined, 12));
  await nextTurn();
  await arrived();
  // Three presses give two requests, and the second answer replaces the first: 12 products, not
  // 24.
  expect([asked(), ids().length]).toEqual([2, 12]);

  app.dispatch(setCurrentEcom('cozivo'));
  // The count stays at 2, since the saga doesn't offer the list in this shop.
  await load('', 0, 12);
  expect([asked(), ids().length]).toEqual([2, 12]);
});
