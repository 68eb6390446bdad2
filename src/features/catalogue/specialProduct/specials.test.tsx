/*
 * Runs the specials in a test app against a sandboxed server and checks the resulting state,
 * requests and analytics events. Each test starts in the shop with a delivery option chosen and
 * dispatches the feature's actions. Failures are injected per route and lifted again to show that
 * a retry recovers.
 */
import { fireEvent, screen } from '@testing-library/react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { jumpToAdega } from '@/core/navigation/adegaStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { fetchLoggedUser } from '@/features/account/customer/actions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';

import { enterShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { trackedEvents } from '../../../../test/trackedEvents';
import {
  clearFilters,
  fetchS3,
  fetchS3Adega,
  fetchSpecialProducts,
  filterSpecialProducts,
  sortSpecialProducts,
  updateS3,
} from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const slice = () => app.state().specialProduct;
/**
 * The first check runs at once, so this only waits if the action dispatched before it has already
 * raised a flag.
 */
const loaded = () =>
  vi.waitFor(() => {
    const { bannerIsLoading, isLoadingInitialProducts, isFetchingMoreProducts } = slice();
    expect([bannerIsLoading, isLoadingInitialProducts, isFetchingMoreProducts]).toEqual([false, false, false]);
  });
const asked = () => sandbox.requests('/hotsites').length;
const menu = 'GET /api/special/sli/:term';
const list = 'GET /api/search/engage/search/v3/hotsites';

beforeEach(async () => {
  await enterShop(app);
  app.dispatch(setDeliveryOption({ name: 'Convencional', storeId: 501 }));
});

test('a special opens with banner, tabs and products; sorting and filtering reload its list once each', async () => {
  app.dispatch(fetchS3({ category: 'churrasco', bannerName: 'Hoje tem churrasco' }));
  await loaded();
  expect(slice()).toMatchObject({
    bannerName: 'Hoje tem churrasco',
    bannerImg: expect.stringContaining('churrasco'),
    selectedSubCategory: 'churrasco',
  });
  expect(slice().categories.map(({ label }) => label)).toEqual(['Carnes', 'Bebidas', 'Acompanhamentos']);
  expect(slice().products).toHaveLength(12);
  // Pages on until the list reports its end; the ids then show that no page repeats a product.
  while (!slice().hasLoadedAllProducts) {
    app.dispatch(fetchSpecialProducts());
    await loaded();
  }
  const ids = slice().products.map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);

  const before = asked();
  app.dispatch(sortSpecialProducts('ascPrice'));
  await loaded();
  const prices = slice().products.map(({ sellPrice }) => sellPrice ?? 0);
  // `toSorted` returns a copy, so the received order is compared with a sorted one and not with
  // itself.
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
  expect(slice().hasLoadedAllProducts).toBe(false);

  const brand = slice().filters.find(({ id }) => id === 'marca')!;
  const item = { ...brand.navItemList![0]!, isSelected: true };
  app.dispatch(filterSpecialProducts(slice().filters, item));
  await loaded();
  // A filter with 5 products shows 5, one with 30 only the first page of 12.
  expect(slice()).toMatchObject({ selectedFilters: [{ id: item.id }], products: { length: Math.min(12, item.count) } });

  app.dispatch(clearFilters());
  app.dispatch(sortSpecialProducts('relevance'));
  await loaded();
  // One request each for the sort and the filter, and a single one for the clearing and sorting
  // dispatched together, which `delay(0)` in `restartList` merges.
  expect(asked() - before).toBe(3);
  expect(slice()).toMatchObject({ hasLoadedAllProducts: false, products: { length: 12 }, selectedFilters: [] });
});

test('every failure ends the loading state, and a retry works', async () => {
  sandbox.fail(menu, { status: 500, times: 1 });
  app.dispatch(fetchS3({ category: 'churrasco' }));
  await loaded();
  // Menus and products load independently: without its tabs the term still shows a full page.
  expect([slice().categories, slice().products.length]).toEqual([[], 12]);

  sandbox.heal();
  sandbox.fail(list, { status: 500, times: 1 });
  app.dispatch(updateS3('cafe-da-manha'));
  await loaded();
  // A failed list isn't marked as complete, unlike the empty one at the end of this test.
  expect(slice()).toMatchObject({ hasFailed: true, hasLoadedAllProducts: false, products: [] });
  sandbox.heal();
  app.dispatch(updateS3('cafe-da-manha'));
  await loaded();
  expect(slice()).toMatchObject({ hasFailed: false, products: { length: 12 }, categories: { length: 2 } });

  app.dispatch(updateS3('nada-disso'));
  await loaded();
  expect(slice()).toMatchObject({ hasFailed: false, hasLoadedAllProducts: true, products: [] });
});

test('the wine store has specials of its own', async () => {
  // The sagas tell the wine store by the running shop and not by the action, so it's set before
  // the special opens.
  app.dispatch(setCurrentEcom('adega'));
  jumpToAdega();
  app.dispatch(fetchS3Adega({ category: 'festa-da-adega' }));
  await loaded();
  expect(sandbox.requests('/special/sli/adega/festa-da-adega')).toHaveLength(1);
  expect(slice().products.length).toBeGreaterThan(3);
});

test('a tab is reported by its first tag, and so is what opens from it', async () => {
  const known = vi.fn();
  // Listens before the user is fetched, so the call awaited below can't be missed; the returned
  // function runs when the test finishes.
  onTestFinished(AnalyticsService.initializeListener(known));
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(known).toHaveBeenCalled());
  app.dispatch(fetchS3({ category: 'churrasco' }));
  fireEvent.click(await screen.findByRole('tab', { name: 'Bebidas' }));
  const events = await trackedEvents(sandbox, 'firebase');
  // The last `open_screen` counts, as opening the special may have sent one before.
  const { payload } = events.findLast(({ event }) => event === 'open_screen')!;
  const params = { category: 'churrasco-bebidas-cervejas' };
  expect(payload).toMatchObject({ analyticParams: params, currentRoute: { params } });
});
