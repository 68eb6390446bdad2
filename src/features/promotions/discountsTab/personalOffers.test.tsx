/*
 * Tests the loading, activating and searching of offers through actions and state, without
 * screens. The app consists of three hubs, and the sandbox answers their requests. open loads a
 * store and waits in settled; the tests then dispatch actions, bend answers with sandbox.fail and
 * read the shared slice, the tab's own slice and the number of requests. Several expectations
 * directly after a dispatch are synchronous on purpose of timing: they check the state before any
 * answer.
 */
import { fetchAppSettingsSuccess } from '@/core/appSettings/actions';
import { ZOVGuidedPurchaseFilterValuesEnum as Choice } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { deepLinkGuidedPurchaseFidelity } from '@/core/links/actions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { account } from '@/features/account';
import { fetchBetaFeaturesSuccess } from '@/features/account/customer/betaFeatures';
import { guidedPurchase } from '@/features/promotions/personalOffers';
import {
  activateAllOffers,
  activateOffer,
  fetchPromotionProducts,
  fetchPromotionProductsFiltered,
  resetPromotionsProductsFilter,
  setFilter,
  setMassiveActivation,
} from '@/features/promotions/personalOffers/actions';

import { guidedPurchaseFidelity } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  clearCategoriesSummary,
  fetchCategoriesSummary,
  fetchCategoryPromotions,
  fetchInitialData,
  fetchMapNearestStores,
  fetchNextCategoriesPromotions,
  fetchPromotionProductsResolve,
  navigateToGuidedPurchase,
  searchPromotions,
} from './actions';

const [PAULISTA, MOEMA] = [101, 104];
/**
 * Also the beginning of the longer patterns for the products and the summary.
 */
const LIST = 'GET /api/guided-purchase/:brand/promotion';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, guidedPurchase, guidedPurchaseFidelity]);
const common = () => app.state().guidedPurchase;
const slice = () => app.state().guidedPurchaseFidelity;
const offersOf = (categoryId: number) => slice().categoriesPromotions[categoryId]?.promotions ?? [];
const listed = () => Object.values(slice().categoriesPromotions).flatMap((entry) => entry?.promotions ?? []);
/**
 * An offer counts only if its origin is "MD", it has no activation date and its endDateDays is
 * neither missing nor 0.
 */
const toActivate = () =>
  listed().filter(({ origin, activatedDate, endDateDays }) => origin === 'MD' && !activatedDate && endDateDays);
/**
 * The part narrows the count: an empty one covers all requests of the feature, "promotion/search"
 * only the searches.
 */
const asked = (part: string) => sandbox.requests(`/guided-purchase/ru/${part}`).length;

/** Waits until all requests are done and the summary is loaded. */
async function settled() {
  await vi.waitFor(() => {
    expect([slice().isLoadingInitialData, common().isLoadingCategories, slice().isSearchingPromotions]).toEqual([
      false,
      false,
      false,
    ]);
    // The flags above are also false before a load has begun, so they can't prove its end. The
    // categories and the summary show that answers have arrived.
    expect(Object.keys(slice().categoriesPromotions).length).toBeGreaterThan(3);
    expect(slice().offersSummary).not.toBeNull();
  });
}
async function open(store = PAULISTA, shouldForceUpdate = false) {
  app.dispatch(fetchInitialData(store, shouldForceUpdate));
  await settled();
}

beforeEach(async () => {
  await app.signIn();
  app.dispatch(fetchAppSettingsSuccess(sandbox.world.settings));
  app.dispatch(fetchBetaFeaturesSuccess([]));
  // The number of offers to activate stays 0 while this feature is off, so a test that started
  // earlier could see a wrong count.
  await vi.waitFor(() => expect(common().isMassiveActivationActive).toBe(true));
});

test("a store's offers load once, and those of another store replace them", async () => {
  await open();
  const { offersSummary, storeId } = slice();
  expect(storeId).toBe(PAULISTA);
  // The two parts must add up to the total: with 12 and 8 offers the total has to be 20.
  expect(offersSummary!.mdCount + offersSummary!.storeCount).toBe(offersSummary!.totalCount);
  expect(common().categories[0]).toMatchObject({ id: 0, name: 'Especiais para Você' });
  expect(offersOf(0).every(({ kind }) => kind === 'SPECIAL')).toBe(true);
  expect(common().availableActivationCount).toBeGreaterThan(0);

  const before = asked('');
  await open();
  // Opening the same store again is served from the slice, without a single request of any kind.
  expect(asked('')).toBe(before);

  // A late response with the former store's offers is dropped.
  sandbox.fail(LIST, { delayMs: 300, times: 1 });
  app.dispatch(fetchInitialData(PAULISTA, true));
  app.dispatch(fetchInitialData(MOEMA));
  // Checked right after the dispatch: the former store's offers go when the store changes, not
  // when the new ones arrive.
  expect(listed()).toEqual([]);
  await settled();
  const ids = new Set(sandbox.world.personalOffers.inStore(MOEMA).map(({ id }) => id));
  // Waits for the delayed answer as well. Without this the check could run before the late offers
  // had a chance to get in.
  await sandbox.answered();
  expect(listed().every(({ id }) => ids.has(String(id)))).toBe(true);
});

test("a store without offers hasn't failed to load if its lists come as null", async () => {
  // Null stands for an empty list here. Treated as an error it would mark the categories as failed
  // and offer a useless retry.
  sandbox.fail(LIST, { status: 200, body: { promotions: null } });
  await open();
  expect(Object.values(slice().categoriesPromotions).filter((entry) => entry?.hasFailed)).toEqual([]);
  expect(listed()).toEqual([]);
});

test('categories load until enough of them have visible offers', async () => {
  await open();
  // No offer is activated yet, so every category stays empty under this filter and the next ones are fetched.
  app.dispatch(setFilter(Choice.ACTIVE));
  // A single dispatch has to bring all the categories, since each batch without visible offers
  // leads to the next one.
  app.dispatch(fetchNextCategoriesPromotions());
  const wanted = common().categories.map(({ id }) => String(id));
  await vi.waitFor(() => expect(Object.keys(slice().categoriesPromotions)).toEqual(expect.arrayContaining(wanted)));
});

test("categories with a running request aren't requested again", async () => {
  await open();
  const isHere = () => common().categories.every(({ id }) => slice().categoriesPromotions[id!]);
  app.dispatch(setFilter(Choice.ACTIVE));
  // Twenty calls in a row, before any answer. With 12 categories, two special requests and four
  // for the other ten make 6, which is below the limit of 12 / 2 + 2 = 8; repeated requests would
  // exceed it.
  for (let i = 0; i < 20; i++) app.dispatch(fetchNextCategoriesPromotions());
  await vi.waitFor(() => expect(isHere()).toBe(true));
  // Each request covers three categories. The two special categories have a request each.
  expect(asked('promotion')).toBeLessThan(common().categories.length / 2 + 2);
});

test("an offer is activated once, and an error in the callback doesn't undo it", async () => {
  await open();
  const [one, other] = toActivate();
  const { mdActivatedCount } = slice().offersSummary!;
  const onSuccess = vi.fn(() => {
    throw new Error('the list has gone');
  });
  // The same activation is dispatched twice, followed by one for another offer. Only the first may
  // run, because discountActivating is taken until it ends.
  const activation = { promotionId: one!.id!, categoryId: one!.categoryId!, onSuccess };
  app.dispatch(activateOffer(activation));
  app.dispatch(activateOffer(activation));
  app.dispatch(activateOffer({ promotionId: other!.id!, categoryId: other!.categoryId! }));
  expect(common().discountActivating).toBe(one!.id);
  await vi.waitFor(() => expect(common().discountActivating).toBeNull());
  expect(asked('promotion/7')).toBe(1);
  // The callback throws after the back end has accepted the activation. This must neither show an
  // error nor take back the date or the raised count.
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(app.toasts).toEqual([]);
  expect(slice().offersSummary!.mdActivatedCount).toBe(mdActivatedCount + 1);
  expect(offersOf(one!.categoryId!).find(({ id }) => id === one!.id)?.activatedDateFormatted).toMatch(/^\d\d\/\d\d\//);
});

test('an offer that is activated during a reload stays active', async () => {
  await open();
  const [one] = toActivate();
  const activatedDate = () => offersOf(one!.categoryId!).find(({ id }) => id === one!.id)?.activatedDate;
  // The back-end answers before the activation, the response arrives after it.
  sandbox.fail(LIST, { holdMs: 500 });
  // Taken before the reload, so that the wait below sees only its requests and the activation
  // falls between their start and their answers.
  const before = asked('promotion');
  app.dispatch(fetchInitialData(PAULISTA, true));
  // Special offers first, then the first categories, three per request.
  await vi.waitFor(() => expect(asked('promotion')).toBeGreaterThan(before + 2));
  app.dispatch(activateOffer({ promotionId: one!.id!, categoryId: one!.categoryId! }));
  await vi.waitFor(() => expect(activatedDate()).toBeTruthy());
  // The held answers were made before the activation and don't know about it. The second check,
  // after the entry has its request date, shows that they don't remove the activation.
  await vi.waitFor(() => expect(slice().categoriesPromotions[one!.categoryId!]?.lastRequestDate).toBeGreaterThan(0));
  expect(activatedDate()).toBeTruthy();
});

test.each([
  [410, 'fidelity:guided-purchase:activation-error:expired-offer:text'],
  [500, 'fidelity:guided-purchase:activation-error:text'],
])('an activation that fails with %i shows a message and keeps the offers', async (status, text) => {
  await open();
  const before = listed().length;
  const [one] = toActivate();
  // The wildcard covers the activation and the reload that follows it, so the offers have to
  // survive two failures.
  sandbox.fail('/api/guided-purchase/*', { status });
  app.dispatch(activateOffer({ promotionId: one!.id!, categoryId: one!.categoryId! }));
  await vi.waitFor(() => expect(app.toasts).toEqual([text]));
  await vi.waitFor(() => {
    expect([slice().isLoadingInitialData, common().isLoadingCategories]).toEqual([false, false]);
    // The reload after the refusal fails as well.
    expect(slice().offersSummary).toBeNull();
  });
  // The summary is gone, but the lists stay as they were: a failed reload must not empty the
  // screen.
  expect(listed()).toHaveLength(before);

  sandbox.heal();
  await open();
  // This open isn't forced, yet it loads again, because the failed reload left no valid data for
  // the store.
  expect(Object.values(slice().categoriesPromotions).some((entry) => entry?.lastRequestDate)).toBe(true);
});

test('all offers can be activated at once', async () => {
  await open();
  // Receives fetchInitialData as the action for the reload, since "activate all" is shared and
  // doesn't know which tab's offers to load.
  app.dispatch(activateAllOffers(PAULISTA, fetchInitialData));
  // While all offers are being activated, "ALL" takes the place of an offer's id and blocks single
  // activations in the same way.
  expect(common().discountActivating).toBe('ALL');
  await vi.waitFor(() => expect(app.toasts).toEqual(['fidelity:guided-purchase:activate-all-offers:feedback']));
  // Without waiting for the reload, which may fail.
  expect(toActivate()).toEqual([]);
  expect(common().availableActivationCount).toBe(0);
});

test('"activate all" becomes available for offers that loaded before the feature was switched on', async () => {
  // Switched off before loading, so the offers arrive while nothing may be counted.
  app.dispatch(setMassiveActivation(false));
  await open();
  expect(common().availableActivationCount).toBe(0);
  app.dispatch(fetchBetaFeaturesSuccess([]));
  // The count must follow from the switch alone; the store isn't opened a second time.
  await vi.waitFor(() => expect(common().availableActivationCount).toBeGreaterThan(0));
});

test('offers whose request started before "activate all" are reloaded', async () => {
  await open();
  // The back-end answers before the activation, the responses arrive after it.
  sandbox.fail(LIST, { holdMs: 400 });
  // The wait for more than two further requests makes sure that lists are under way when the
  // activation starts.
  const before = asked('promotion');
  app.dispatch(fetchInitialData(PAULISTA, true));
  await vi.waitFor(() => expect(asked('promotion')).toBeGreaterThan(before + 2));
  // The reload after the activation starts with the categories.
  sandbox.fail('GET /api/guided-purchase/:brand/customer/category', { delayMs: 800 });
  app.dispatch(activateAllOffers(PAULISTA, fetchInitialData));
  await vi.waitFor(() => expect(app.toasts).toEqual(['fidelity:guided-purchase:activate-all-offers:feedback']));
  // The categories take 800 ms and the held lists 400 ms, so the old answers come in before the
  // reload asks for its own lists.
  await vi.waitFor(() => expect(common().isLoadingCategories).toBe(false));
  // A list requested before the activation must not count as fresh. The request dates therefore
  // show that the reload has replaced it.
  const isFresh = () =>
    common()
      .categories.slice(0, 7)
      .every(({ id }) => slice().categoriesPromotions[id!]?.lastRequestDate);
  await vi.waitFor(() => expect(isFresh()).toBe(true));
  expect(toActivate()).toEqual([]);
});

test('the products of an offer load page by page, even after a failure, and can be searched', async () => {
  await open();
  // Searches the slice at each call, because updates replace the offer objects and a kept one
  // would show old pages.
  const find = () => listed().find(({ isMultiplePlu, kind }) => isMultiplePlu && kind === 'SPECIAL')!;
  const { id, categoryId } = find();
  const [promotionId, count] = [id!, sandbox.world.personalOffers.byId(id)!.products.length];
  const next = async () => {
    // Reads the page from the state before each request, so that a failed page is asked for again
    // and not skipped.
    const { currentPage } = find();
    app.dispatch(
      fetchPromotionProducts({
        promotionId,
        categoryId: categoryId!,
        currentPage,
        onResolve: fetchPromotionProductsResolve,
      }),
    );
    expect(common().promotionFetchingProducts).toBe(promotionId);
    await vi.waitFor(() => expect(common().promotionFetchingProducts).toBeNull());
  };
  await next();
  // Pages count from 0, so the first one leaves currentPage at 0.
  expect(find()).toMatchObject({ currentPage: 0 });
  const first = find().products!;
  // A page holds at most 100 products: an offer with 130 shows 100 after the first page, one with
  // 40 shows all 40.
  expect(first).toHaveLength(Math.min(100, count));
  sandbox.fail(`${LIST}/:id/products`, { status: 503, times: 1 });
  await next();
  // The failure keeps both the page number and the products, so the next attempt continues at the
  // same place.
  expect(find()).toMatchObject({ currentPage: 0, products: first });

  const search = (filter: string) =>
    app.dispatch(fetchPromotionProductsFiltered({ isEanSearch: false, filter, promotionId, categoryId: categoryId! }));
  search('cafe');
  expect(common().isLoadingPromotionProductsFiltered).toBe(true);
  // The search ignores accents: "cafe" finds names that start with "Café".
  await vi.waitFor(() => expect(slice().promotionProductsFiltered?.[0]?.name).toMatch(/^Café/));
  await vi.waitFor(() => expect(common().isLoadingPromotionProductsFiltered).toBe(false));
  // Too short for a request: the loading state must end, even after two such texts.
  search('ca');
  search('ca');
  expect([common().promotionFetchingProducts, slice().promotionProductsFiltered]).toEqual([null, null]);
  // Another offer opens before the response.
  search('leite');
  // Resets the filter while the request is running. Its answer belongs to an offer that is no
  // longer open and must not fill the list of the next one.
  app.dispatch(resetPromotionsProductsFilter());
  await sandbox.answered();
  expect([common().isLoadingPromotionProductsFiltered, slice().promotionProductsFiltered]).toEqual([false, null]);
});

test('offers found by a search can be activated before their category has loaded', async () => {
  await open();
  app.dispatch(searchPromotions('leite'));
  // Too short for a request, but it has to stop the running search and end its loading state at
  // once, as the next line checks.
  app.dispatch(searchPromotions('le'));
  expect(slice().isSearchingPromotions).toBe(false);
  app.dispatch(searchPromotions('leite'));
  await vi.waitFor(() => expect(slice().searchedPromotions.length).toBeGreaterThan(0));
  await settled();
  // The same text again must be answered from the results at hand, so the number of searches stays
  // equal.
  const searches = asked('promotion/search');
  app.dispatch(searchPromotions('leite'));
  await settled();
  expect(asked('promotion/search')).toBe(searches);

  const found = slice().searchedPromotions.find(({ origin, endDateDays }) => origin === 'MD' && endDateDays)!;
  app.dispatch(activateOffer({ promotionId: found.id!, categoryId: found.categoryId! }));
  // The activation has to reach the search results too, not only the lists of the categories.
  await vi.waitFor(() =>
    expect(slice().searchedPromotions.find(({ id }) => id === found.id)?.activatedDate).toBeTruthy(),
  );
});

test("the home's highlights load once, and stay empty after a failure", async () => {
  // The second response is persisted: an invalid list would keep the home from opening.
  for (const fault of [{ status: 500 }, { status: 200, body: 'indisponível' }]) {
    // Each fault applies once, so every round has its own failure and the request after the loop
    // gets a proper answer.
    sandbox.fail(`${LIST}/summary/:store`, { ...fault, times: 1 });
    app.dispatch(fetchCategoriesSummary(PAULISTA));
    await vi.waitFor(() => expect(slice().hasCategoriesSummaryFailed).toBe(true));
    expect(slice().categoriesSummary).toBeNull();
    app.dispatch(clearCategoriesSummary());
  }
  app.dispatch(fetchCategoriesSummary(PAULISTA));
  await vi.waitFor(() => expect(slice().categoriesSummary?.[0]?.promoValue).toBeGreaterThan(0));
  expect(slice().hasCategoriesSummaryFailed).toBe(false);
  // The highlights were just loaded for this store, so this call returns early. It must not clear
  // them on the way either.
  app.dispatch(fetchCategoriesSummary(PAULISTA));
  expect(slice().categoriesSummary).not.toBeNull();
  // Two failures and one success; the last call adds no request.
  expect(asked('promotion/summary')).toBe(3);
});

test('the tab opens at the given category and offer', async () => {
  // Replaces the navigation, as no screens are mounted, and counts the jumps.
  const jump = vi.spyOn(navigationRef, 'dispatch').mockImplementation(() => {});
  const position = () => [slice().initialCategory, slice().initialPromotion];
  // Covers a number, an empty text, a word and a missing category. Only the empty text leads to 0,
  // while the last two leave the category open with null.
  for (const [category, offer, expected] of [
    ['8', 'ABC', [8, 'ABC']],
    ['', undefined, [0, null]],
    ['ofertas', undefined, [null, null]],
    [undefined, undefined, [null, null]],
  ] as const) {
    app.dispatch(navigateToGuidedPurchase(category, offer));
    expect(position()).toEqual(expected);
  }
  app.dispatch(deepLinkGuidedPurchaseFidelity({ detailUrl: '7/DEF' }));
  // The link waits one second before it navigates, which is as long as the default timeout, so
  // this wait gets three.
  await vi.waitFor(() => expect(position()).toEqual([7, 'DEF']), { timeout: 3000 });
  // Four direct calls and the link, which ends in the same jump.
  expect(jump).toHaveBeenCalledTimes(5);
  jump.mockRestore();
});

test('the map loads the stores around a point, and stays empty after a failure', async () => {
  app.dispatch(fetchMapNearestStores(-23.5577, -46.6602, 3));
  await vi.waitFor(() => expect(slice().mapStores).toHaveLength(3));
  // The point is the place of this store, so it comes first with a distance of zero.
  expect(slice().mapStores[0]).toMatchObject({ number: PAULISTA, distance: '0.00' });
  sandbox.fail('GET /api/store/:brand/stores/nearest-pageable');
  app.dispatch(fetchMapNearestStores(-23.5577, -46.6602));
  // The three stores of the first call must go, since they don't belong to the point of the failed
  // one.
  await vi.waitFor(() => expect(slice().mapStores).toEqual([]));
});

test('without a store nothing loads, and no loading state remains', async () => {
  // Both ways to load are tried without a store. They must end their loading states themselves, as
  // no answer will ever do it.
  app.dispatch(fetchInitialData(undefined));
  app.dispatch(fetchCategoryPromotions([11]));
  await vi.waitFor(() => expect([slice().isLoadingInitialData, common().isLoadingCategories]).toEqual([false, false]));
  expect(asked('promotion')).toBe(0);
});
