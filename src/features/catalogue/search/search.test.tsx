/*
 * Checks the search sagas and their state by dispatching actions in a running app whose back-end
 * is sandboxed. Most steps follow one pattern: dispatch a search, wait until loading ends, then
 * compare the state with the requests that were sent. The tests on outdated answers delay or cut
 * short a response, change the list meanwhile and wait until the sandbox has answered everything
 * before they look at the result. The throttle between searches shapes the order of steps in
 * several places.
 */
import { addProduct } from '@/features/checkout/cart/actions';

import { chooseDelivery, enterShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  cleanNextStartIndexToFetch,
  cleanSearchFilter,
  cleanSuggestions,
  fetchProducts,
  fetchSuggestions,
  fetchSuggestionsWithoutSearchTerm,
} from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const slice = () => app.state().search;
const names = () => slice().searchResult.map(({ name }) => name);
const found = () => vi.waitFor(() => expect(slice().isLoadingSearch).toBe(false), 10_000);
const PRICES = '/api/ecommerce/:brand/v3/products/:department/skuLivePrice';
const RESULTS = 'ecommerce:busca:resultados';
/** Waits for the throttle of 800 ms between two searches. */
const throttled = () => new Promise((resolve) => setTimeout(resolve, 850));
/**
 * Loading has to be set by the dispatch itself, or `found` would see the previous `false` and
 * return before the search began. Values in `more` override the defaults.
 */
const search = (searchTerm: string, more: object = {}) => {
  app.dispatch(fetchProducts({ searchTerm, quantity: 10, ...more }));
  return found();
};

beforeEach(async () => {
  await enterShop(app);
});

test('a search opens its results with prices and loads them page by page to the end', async () => {
  await search('cafe');
  await app.shown(RESULTS);
  const [first] = slice().searchResult;
  expect(first).toMatchObject({ validOnStore: true, trackingId: expect.any(String) });
  expect(first?.name).toMatch(/café/i);
  expect(first?.sellPrice).toBeGreaterThan(0);
  expect(slice().searchFilters.map(({ name }) => name)).toContain('Marca');

  // Each round waits for its page. A search dispatched within the throttle is held back rather
  // than lost, so the loop needs no pause of its own.
  while (!slice().hasLoadedAllProducts) {
    await search('cafe', { isPagination: true, navigateToSearchResult: false });
  }
  // A page loaded twice would repeat names, and the set would be smaller than the list.
  expect(new Set(names()).size).toBe(names().length);
});

test('a corrected term is shown as such; without results, all products are shown', async () => {
  await search('leitte');
  // The flag stays false because products for the corrected term count as real results.
  expect([slice().suggestedTerm, slice().categoryWithoutProducts]).toEqual(['leite', false]);
  expect(names()[0]).toMatch(/leite/i);

  app.dispatch(cleanSearchFilter());
  await search('xyzwxyzw', { cleanLastResults: true });
  // The flag marks the ten products as a substitute, while the state keeps the term as it was
  // entered.
  expect(slice()).toMatchObject({ categoryWithoutProducts: true, lastSearchTerm: 'xyzwxyzw' });
  expect(names()).toHaveLength(10);

  // The last resort is a search for all products.
  app.dispatch(cleanSearchFilter());
  sandbox.fail('/api/search/engage/search/v3/navigates', { status: 404 });
  await search('xyzwxyzwq', { cleanLastResults: true });
  expect(sandbox.requests('navigates')).toHaveLength(2);
  expect(names()).toEqual([]);
});

test('a page requested before the list was sorted again is dropped', async () => {
  await search('leite');
  // Only the next price request is late, so the sorted list requested after it can overtake it.
  sandbox.fail(PRICES, { delayMs: 1500, times: 1 });
  app.dispatch(fetchProducts({ searchTerm: 'leite', quantity: 10, isPagination: true, navigateToSearchResult: false }));
  // One price request belongs to the first page and one to the delayed second page. Sorting
  // earlier would leave no outdated request to drop.
  await vi.waitFor(() => expect(sandbox.requests('skuLivePrice')).toHaveLength(2));
  app.dispatch(cleanNextStartIndexToFetch());
  await search('leite', { cleanLastResults: true, sortBy: 'ascPrice', navigateToSearchResult: false });
  // Lets the late answer arrive as well. Had its page been added, the prices would be out of order
  // or the next page would be 3 instead of 2.
  await sandbox.answered();
  const prices = slice().searchResult.map(({ sellPrice }) => sellPrice ?? 0);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
  expect(slice().currentPage).toBe(2);
});

test('a page without products of the store keeps the ones before it, and a page of a closed list is dropped', async () => {
  await search('leite');
  const next = { isPagination: true, navigateToSearchResult: false };
  sandbox.fail(PRICES, { status: 200, body: { content: [] }, times: 1 });
  await search('leite', next);
  // The empty page still counts as loaded: the next page moves from 2 to 3, and the ten products
  // of the first page remain.
  expect(slice()).toMatchObject({ currentPage: 3, categoryWithoutProducts: false, searchResult: { length: 10 } });
  // Substitutes are for a search that finds nothing at all, so a later page must not request them.
  expect(sandbox.requests('navigates')).toEqual([]);

  // Two filters are selected quickly, and the results are closed at once.
  await throttled();
  // The second dispatch cancels the search started by the first, but is itself held back by the
  // throttle. Clearing the list ends the loading state, so the held action finds `isLoadingSearch`
  // false when it is released and stops.
  for (let i = 0; i < 2; i++) app.dispatch(fetchProducts({ searchTerm: 'leite', quantity: 10, ...next }));
  app.dispatch(cleanSearchFilter());
  await throttled();
  await sandbox.answered();
  expect(names()).toEqual([]);
});

test('suggestions follow the entered text, and those for an earlier text are dropped', async () => {
  const terms = () => slice().suggestionsResult.map(({ name }) => name);
  app.dispatch(fetchSuggestionsWithoutSearchTerm('café'));
  await vi.waitFor(() => expect(slice().productsSuggestionsResult.length).toBeGreaterThan(0));
  expect(terms().length).toBeGreaterThan(0);
  // The term itself is removed once its suggestions have loaded, which leaves only alternatives.
  expect(terms()).not.toContain('café');

  sandbox.fail('/api/search/engage/search/v3/autocompletes', { delayMs: 500 });
  app.dispatch(fetchSuggestions('arroz'));
  // The first request was for "café". The second shows that the one for "arroz" is under way, so
  // that clearing has something to cancel.
  await vi.waitFor(() => expect(sandbox.requests('autocompletes')).toHaveLength(2));
  app.dispatch(cleanSuggestions());
  await sandbox.answered();
  expect(terms()).toEqual([]);
});

test('the search vendor learns which of its results were bought', async () => {
  await chooseDelivery(app, 4);
  await search('cafe');
  const [first] = slice().searchResult;
  // The product comes from the results and carries their tracking id. Without that id, adding it
  // to the cart would report nothing.
  app.dispatch(addProduct({ product: first! }));
  await vi.waitFor(() => expect(sandbox.requests('/clicks')).toHaveLength(1));
  expect(app.state().cart.actual?.getProductInBaskets(first!.id!, first!.sellerId)?.quantity).toBe(1);
});
