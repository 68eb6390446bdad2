/*
 * Runs the real reducers and sagas of several features against a sandboxed server, and checks the
 * resulting state. It covers category paging, the wine store's categories and samples, and
 * sponsored products. Tests dispatch an action, wait for the state to settle and then compare;
 * delayed or failing answers are set up before the dispatch that meets them.
 */
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { UserReducer } from '@/features/account/customer/UserReducer';
import { categories } from '@/features/catalogue/categories';
import { fetchCategoriesAdega } from '@/features/catalogue/categories/actions';
import { sponsoredProducts } from '@/features/catalogue/sponsoredProducts';
import { fetchSponsoredProducts, resetSponsoredProducts } from '@/features/catalogue/sponsoredProducts/actions';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { store } from '@/features/stores/storeFinder';

import { search } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  cleanPagedProductsData,
  fetchPagedProducts,
  fetchProductByCategory,
  fetchProductsSuccess,
  onLoad,
} from './actions';

const sandbox = useSandbox();
const user = { reducers: { user: UserReducer }, runSagas() {} };
/**
 * The customer area is built by hand with a reducer and no sagas, which gives selectors their user
 * state and starts nothing else.
 */
const areas = [user, ecomCore, deliveryOptions, store, categories, search, sponsoredProducts];
const app = testApp(sandbox, areas);
const slice = () => app.state().search;
/**
 * Takes a function, since the state has to be read anew at each attempt.
 */
const settled = (isLoading: () => boolean) => vi.waitFor(() => expect(isLoading()).toBe(false));

// Sets the shop and the store for every test; the wine tests then switch to 'adega'.
beforeEach(() => {
  app.dispatch(setCurrentEcom('ecom'));
  app.dispatch(setDeliveryOption({ name: 'Convencional', storeId: 501 }));
});

test('a category loads page by page with the query of its link, and late pages stay out of a new list', async () => {
  // Passes on the last fetched page as it is now, and `loadPage` adds 1, so repeated calls walk
  // through the list. Without navigation, no screen is opened and a failure shows no toast.
  const load = (categoryLink: string, more: object = {}) => {
    const page = slice().lastFetchedPage;
    app.dispatch(fetchPagedProducts({ categoryLink, page, navigateToProductsList: false, ...more }));
    return settled(() => slice().isFetchingMoreProducts);
  };
  await load('/mercearia/conservas');
  expect(slice().crumbs.map(({ name }) => name)).toEqual(['Mercearia', 'Conservas']);
  app.dispatch(cleanPagedProductsData());
  await load('/mercearia');
  expect(slice()).toMatchObject({ lastFetchedPage: 0, hasLoadedAllProducts: false });

  // Holds back one answer by 1200 ms, so that the list can be restarted while that page is still
  // on its way.
  sandbox.fail('/api/ecommerce/:brand/categoria/ecom/*', { delayMs: 1200, times: 1 });
  app.dispatch(fetchPagedProducts({ categoryLink: '/mercearia', navigateToProductsList: false }));
  // Two pages were requested before, so the third request is the delayed one. Cleaning the list
  // earlier might cancel it before it was sent, and the late answer would go untested.
  await vi.waitFor(() => expect(sandbox.requests('categoria')).toHaveLength(3));
  const brand = slice().filters.find(({ id }) => id === 'marca')!.navItemList![0]!;
  app.dispatch(cleanPagedProductsData());
  await load(`/mercearia${brand.url}`, { filterParam: 'priceAsc', quantity: 5 });
  // The delayed answer has to be in before the list is checked, or a page that slipped in late
  // would go unnoticed.
  await sandbox.answered();
  while (!slice().hasLoadedAllProducts) {
    await load(`/mercearia${brand.url}`, { filterParam: 'priceAsc', quantity: 5 });
  }
  // The filter states how many products it leaves. Rows of the unfiltered page would make the list
  // longer than that.
  expect(slice().productsList).toHaveLength(brand.number!);
  const prices = slice().productsList.map(({ sellPrice }) => sellPrice ?? 0);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));

  // Neither a new search nor a failed page changes the list.
  const { lastFetchedPage } = slice();
  app.dispatch(onLoad());
  sandbox.fail('/api/ecommerce/:brand/categoria/ecom/*');
  await load('/mercearia');
  expect(slice().productsList).toHaveLength(prices.length);
  // The page number stays too, so a retry asks for the page that failed instead of skipping it.
  expect(slice().lastFetchedPage).toBe(lastFetchedPage);
});

test('the wine store gets its categories one by one, and samples of those that answer', async () => {
  app.dispatch(setCurrentEcom('adega'));
  // Fails just once, which hits the sample of this category. Its later request for products
  // succeeds, so all three categories can still fill up below.
  sandbox.fail('/api/search/engage/search/v3/navigates?category=Brancos', { status: 500, times: 1 });
  app.dispatch(fetchCategoriesAdega());
  await vi.waitFor(() => expect(Object.keys(slice().adegaProductSamples)).toHaveLength(2));
  expect(slice().isLoadingAdegaProductSamples).toBe(false);

  // The first category arrives without a `fetchProductByCategory` from the test.
  await vi.waitFor(() => expect(Object.keys(slice().adegaCategoriesWithProducts)).toEqual(['Tintos']));
  // Waits between the dispatches, because a request made while products are loading is ignored.
  for (const count of [2, 3]) {
    app.dispatch(fetchProductByCategory());
    await vi.waitFor(() => expect(Object.keys(slice().adegaCategoriesWithProducts)).toHaveLength(count));
  }
  expect(slice().adegaCategoriesWithProducts.Tintos?.length).toBeGreaterThan(0);
});

test("a category without wines doesn't block the next ones", async () => {
  app.dispatch(setCurrentEcom('adega'));
  const search = '/api/search/engage/search/v3/navigates?category=Tintos';
  sandbox.fail(search, { status: 200, body: { products: [] } });
  app.dispatch(fetchCategoriesAdega());
  // Leaves out categories that were stored with an empty list.
  const shown = () => Object.entries(slice().adegaCategoriesWithProducts).filter(([, wines]) => wines.length > 0);
  await vi.waitFor(() => expect(shown()).toHaveLength(1));
  // Two categories are done after a single start: the empty one at index 0 and the one at index 1,
  // so the next index is 2.
  expect(slice()).toMatchObject({ nextCategoryWithProductsToFetch: 2, isLoadingAdegaProducts: false });
});

test('a search shows two sponsored products and reports them with its results', async () => {
  const { products } = sandbox.world;
  const ask = (term: string) => app.dispatch(fetchSponsoredProducts(term, 'MOB_LR_PLR', undefined));
  const sponsored = () => app.state().sponsoredProducts;
  ask('café');
  await settled(() => sponsored().isLoadingProducts);
  const coffee = { isSponsored: true, name: expect.stringMatching(/^Café/) };
  expect(sponsored().products).toMatchObject([coffee, coffee]);
  expect(sponsored().products[0]!.sellPrice).toBeGreaterThan(0);
  // Stands in for the results of the search, with which the sponsored products are reported.
  app.dispatch(fetchProductsSuccess([], []));
  const reports = () => sandbox.events('firebase').filter(({ event }) => event === 'sponsored_search');
  await vi.waitFor(() => expect(reports()).toMatchObject([{ payload: { q: 'café' } }]));

  // The HTTP status is 200, but the body's own code is 204. The list must stay empty although
  // `content` has products.
  sandbox.fail('/api/ecommerce/sponsored-products', { status: 200, body: { code: 204, content: products.all } });
  ask('leite');
  await settled(() => sponsored().isLoadingProducts);
  expect(sponsored().products).toEqual([]);

  // Sponsored products of the previous search don't appear with the next one.
  sandbox.fail('/api/ecommerce/sponsored-products', { delayMs: 300 });
  // The reset comes while the answer is held back, so the check after `answered()` shows that the
  // late products were dropped and the loading flag was cleared.
  ask('arroz');
  app.dispatch(resetSponsoredProducts());
  await sandbox.answered();
  expect(sponsored()).toEqual({ products: [], isLoadingProducts: false });
});
