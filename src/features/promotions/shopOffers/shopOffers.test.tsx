/*
 * Runs the app against a sandboxed server and checks the shop's offers through the state, the
 * screen and the recorded requests. Each test starts the app with one value of the feature flag,
 * and most then open the shop through a delivery option. They dispatch actions or click, and wait
 * for the state to follow, since the sagas work asynchronously. The helpers read the slice that
 * the flag selects, so the same checks serve both variants.
 */
import { fireEvent, screen, within } from '@testing-library/react';

import { ZOVGuidedPurchaseFilterValuesEnum as Choice } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import type { Offer } from '@/core/models/Offer';
import { ECOM_STACK, pushToGuidedPurchaseStore, pushToSearch } from '@/core/navigation/ecomStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/state';
import { StorageService } from '@/core/storage/StorageService';
import { changeShownQuantity } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption, tryToNavigateToEcom } from '@/features/checkout/deliveryOptions/actions';
import { fetchInitialData } from '@/features/promotions/discountsTab/actions';
import {
  activateOffer,
  fetchPromotionProducts,
  fetchPromotionProductsFiltered,
  resetPromotionsProductsFilter,
  setFilter,
} from '@/features/promotions/personalOffers/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { navigateToGuidedPurchase, oldStoreOffers } from './actions';
import { selectShopOffers } from './selectors';

const PAULISTA = 101;
const { GUIDED_PURCHASE, HOME } = ECOM_STACK.SCREEN;

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * These are functions because the state is replaced on each change. A stored value would stay as
 * it was.
 */
const slice = () => selectShopOffers(app.state());
const held = () => Object.values(slice().categoriesPromotions).flatMap((entry) => entry?.promotions ?? []);
const outside = () =>
  Object.values(app.state().guidedPurchaseFidelity.categoriesPromotions).flatMap((entry) => entry?.promotions ?? []);
/**
 * Needs an offer that was converted for the shop, since the baskets are searched by the shop's
 * product id.
 */
const inCart = (offer: Offer) => app.state().cart.actual?.getProductInBaskets(offer.ecom!.id!);

/**
 * The toggle is set before the app starts. The last wait ensures that it has reached the state, as
 * `slice` would otherwise read the wrong variant.
 */
async function start(areFavoritesOff: boolean) {
  sandbox.world.featureToggles.DISABLE_MY_FAVORITES = areFavoritesOff;
  // With the tutorial marked as seen, it doesn't open in place of the offers.
  await StorageService.setObject(ZOVStorageEnum.GP_STORE_TUTORIAL, true);
  await app.signIn();
  await app.start();
  await app.shown('Início');
  await vi.waitFor(() => expect(app.state().guidedPurchase.isMyFavoritesDisabled).toBe(areFavoritesOff));
}
/**
 * The express option is looked up again on each try, because it isn't in the state until the
 * options have loaded.
 */
async function chooseDelivery() {
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.isLoading).toBe(false));
  const express = () => app.state().deliveryOptionsSelect.options.find(({ name }) => name === 'ENTREGA EXPRESS');
  await vi.waitFor(() => expect(express()).toBeTruthy());
  app.dispatch(confirmDeliveryOption({ option: express()! }));
}
async function openShop() {
  app.dispatch(tryToNavigateToEcom());
  await chooseDelivery();
  await app.shown(HOME);
}

// The rows combine both variants with both starting points. Without a chosen delivery, the
// navigation to the offer has to ask for one first.
test.each<[what: string, areFavoritesOff: boolean, isDeliveryChosen: boolean, kind: string]>([
  ['recommendations, before choosing a delivery option', false, false, 'LIKES'],
  ['recommendations, in an open shop', false, true, 'SPECIAL'],
  ['personal offers, before choosing a delivery option', true, false, 'SPECIAL'],
  ['personal offers, in an open shop', true, true, 'BUYS'],
])(
  '"buy online" opens the offer in the shop, and the cart charges its price: %s',
  async (...[, areOff, isOpen, kind]) => {
    await start(areOff);
    // Opening the shop once and leaving it means that a delivery option is already set when the
    // offer is opened.
    if (isOpen) {
      await openShop();
      jumpToFidelity();
      await app.shown('Início');
    }
    app.dispatch(fetchInitialData(PAULISTA));
    // An offer for several products won't do: the conversion gives it no `ecom`, and the cart is
    // searched by that id.
    const find = () =>
      outside().findLast(
        (one) =>
          one.kind === kind && one.dynamicType?.code === 'DT02' && !one.isMultiplePlu && one.isOnlineSellingAllowed,
      );
    await vi.waitFor(() => expect(find()).toBeTruthy());
    const { id, categoryId, activatedDate } = find()!;
    // The offer must not be active yet, or the check of activatedDate at the end would prove
    // nothing.
    expect(activatedDate).toBeFalsy();
    app.dispatch(navigateToGuidedPurchase(categoryId, id));
    if (!isOpen) await chooseDelivery();
    await app.shown(GUIDED_PURCHASE);
    // The id is the same in both areas, so this finds the offer whether the shop's own list
    // contained it or it was added on request.
    const online = () => held().find((offer) => offer.id === id);
    await vi.waitFor(() => expect(online()).toBeTruthy());

    const offer = online()!;
    // With equal prices, the cart's total would match even if the promotion weren't applied.
    expect(offer.value).toBeLessThan(offer.initialValue);
    const product = { id: offer.ecom!.id, stock: true, sku: offer.mainProduct!.plu };
    // Buying waits for the activation to succeed, so the product enters the cart with the offer
    // already active.
    const onSuccess = () => app.dispatch(changeShownQuantity({ product, step: 1 }));
    app.dispatch(activateOffer({ promotionId: id!, categoryId: categoryId!, onSuccess }));
    await vi.waitFor(() => expect(inCart(offer)?.quantity).toBe(1));
    // The quantity is 1, so the total is comparable with the price of a single piece.
    expect(inCart(offer)!.totalPricePromotion).toBe(offer.value);
    expect(online()!.activatedDate).toBeTruthy();
    goBack();
    await app.shown(HOME);
  },
);

test('opening another screen resets the filters of the offers', async () => {
  await start(true);
  await openShop();
  pushToGuidedPurchaseStore();
  await app.shown(GUIDED_PURCHASE);
  // Any value other than ALL will do, since ALL is what the reset has to restore.
  app.dispatch(setFilter(Choice.ACTIVE));
  pushToSearch();
  await vi.waitFor(() => expect(app.state().guidedPurchase.selectedFilter).toBe(Choice.ALL));
});

test.each([
  ['recommendations', false],
  ['personal offers', true],
])('the shop hides expired offers: %s', async (_, areFavoritesOff) => {
  await start(areFavoritesOff);
  await openShop();
  // An early check would pass on an empty list, so the test waits for more than five categories
  // and for the end of loading.
  await vi.waitFor(() => expect(Object.keys(slice().categoriesPromotions).length).toBeGreaterThan(5));
  await vi.waitFor(() => expect(slice().isLoadingInitialData).toBe(false));
  // An offer with daysLeft 0 isn't counted as ended, just those below 0.
  const ended = sandbox.world.personalOffers.all.filter(({ daysLeft }) => daysLeft < 0);
  expect(held().filter(({ id }) => ended.some((one) => one.id === id))).toEqual([]);
  // The recommended products are still sold, without the offer.
  const products = held().filter(({ ecom }) => ended.some(({ product }) => product.id === ecom?.id));
  // Recommendations keep the product when its offer ends, so there must be some. Personal offers
  // drop it along with the offer, so there must be none, and `every` below is then true for the
  // empty list.
  expect(products.length > 0).toBe(!areFavoritesOff);
  expect(products.every(({ isRegularProduct }) => isRegularProduct)).toBe(true);
});

test('after a failed activation or purchase the offers stay and no loading state remains', async () => {
  await start(true);
  await openShop();
  await vi.waitFor(() => expect(Object.keys(slice().categoriesPromotions).length).toBeGreaterThan(6));
  // Counted before the service starts to fail, so that a loss of offers through the failed
  // activation would show.
  const before = held().length;
  sandbox.fail('/api/guided-purchase/*', { status: 503 });
  // The offer isn't active yet, so its activation has to be requested and can fail.
  const offer = held().find(({ origin, activatedDate }) => origin === 'MD' && !activatedDate)!;
  app.dispatch(activateOffer({ promotionId: offer.id!, categoryId: offer.categoryId! }));
  await vi.waitFor(() => expect(app.toasts).toContain('fidelity:guided-purchase:activation-error:text'));
  await vi.waitFor(() => expect(slice().isLoadingInitialData).toBe(false));
  expect(held()).toHaveLength(before);

  // The delay keeps the purchase pending for 300 ms. Without it, productBuying could be set and
  // cleared between two checks of waitFor.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:group/products', { status: 503, delayMs: 300 });
  app.dispatch(
    changeShownQuantity({ product: { id: offer.ecom!.id, stock: true, sku: offer.mainProduct!.plu }, step: 1 }),
  );
  await vi.waitFor(() => expect(slice().productBuying).toBe(String(offer.mainProduct!.plu)));
  await vi.waitFor(() => expect(slice().productBuying).toBeNull());
});

test("all pages of an offer's products load, even if some are out of stock", async () => {
  await start(true);
  const [welcome] = sandbox.world.personalOffers.all;
  // The stock changes before the shop opens, so the first five products are already missing when
  // their page is converted.
  for (const { offers } of welcome!.products.slice(0, 5)) offers[0]!.stock = 0;
  await openShop();
  const find = () => held().find(({ id }) => id === welcome!.id)!;
  await vi.waitFor(() => expect(find()).toBeTruthy());
  // Pages count from 0: the first round ends when the offer's currentPage is 0, the second when it
  // is 1. The offer's own hasAllProducts ends the loop, because a page can be shorter than
  // expected when products without stock are dropped.
  for (let page = 0; !find().hasAllProducts; page++) {
    const { id, currentPage, categoryId } = find();
    // start(true) selects the old slice, so the products have to be resolved into that one.
    const onResolve = oldStoreOffers.fetchPromotionProductsResolve;
    app.dispatch(fetchPromotionProducts({ promotionId: id!, categoryId: categoryId!, currentPage, onResolve }));
    await vi.waitFor(() => expect(find().currentPage).toBe(page));
  }
  const isThere = ({ offers: [own] }: (typeof welcome & object)['product']) => own!.stock > 0;
  // The expected number comes from the sandbox's stock, so it leaves out the five emptied products
  // and any others without stock.
  expect(find().products).toHaveLength(welcome!.products.filter(isThere).length);
  expect(find().products![0]!.ecom!.price).toBeGreaterThan(0);
});

/** Opens the details of an offer for several products on the shop's home. */
async function openDetail() {
  await start(true);
  await openShop();
  fireEvent.click((await screen.findAllByText('Ver os produtos'))[0]!);
  await screen.findByText('Produtos da promoção');
}

test("the other products can't be bought while the first purchase activates the offer", async () => {
  await openDetail();
  // Slows down the first activation alone, so that the state of the buttons in between can be
  // observed and the second purchase isn't held up.
  sandbox.fail('POST /api/guided-purchase/:brand/promotion/:id/activate', { delayMs: 300, times: 1 });
  const buttons = within(screen.getByRole('dialog')).getAllByRole('button', { name: 'COMPRAR' });
  const [one, other] = buttons as [HTMLElement, HTMLElement];
  fireEvent.click(one);
  await vi.waitFor(() => expect(one.getAttribute('aria-busy')).toBe('true'));
  const isOff = () => other.getAttribute('aria-disabled') === 'true';
  // Busy and disabled are separate: the other button is blocked, but shows no progress, since its
  // product isn't the one being bought.
  expect([other.getAttribute('aria-busy'), isOff()]).toEqual(['false', true]);
  await vi.waitFor(() => expect(isOff()).toBe(false));
  fireEvent.click(other);
  await vi.waitFor(() => expect(app.state().cart.actual?.totalProductsQuantity).toBe(2));
});

test("a search among an offer's products ends with those in stock, and is cancelled with the offer", async () => {
  await openDetail();
  // Collects the displayed states in order. A state is added when it differs from the last one, so
  // extra renders leave no duplicates.
  const seen: string[] = [];
  function Probe() {
    const isSearching = useAppSelector(({ guidedPurchase }) => guidedPurchase.isLoadingPromotionProductsFiltered);
    const found = useAppSelector((state) => selectShopOffers(state).promotionProductsFiltered);
    // An empty result gives 0, since `??` replaces just null and undefined. 'nothing' therefore
    // means that there is no result list at all.
    const shown = isSearching ? 'searching' : (found?.length ?? 'nothing');
    if (seen.at(-1) !== String(shown)) seen.push(String(shown));
    return null;
  }
  app.draw(<Probe />);
  const { id, categoryId } = held().find(({ isMultiplePlu }) => isMultiplePlu)!;
  const search = (filter: string) =>
    app.dispatch(
      fetchPromotionProductsFiltered({ isEanSearch: true, filter, promotionId: id!, categoryId: categoryId! }),
    );
  search('7891000100103');
  // A search without hits must end in an empty list, not in the state before the search.
  await vi.waitFor(() => expect(seen.at(-1)).toBe('0'));
  expect(seen).toEqual(['nothing', 'searching', '0']);

  // Another offer opens before the response with the shop's prices.
  const PRICES = 'POST /api/ecommerce/:brand/v3/products/:department/skuLivePrice';
  // Holds back the prices, so that the next search begins while the first one is still waiting for
  // them.
  sandbox.fail(PRICES, { delayMs: 300 });
  // Earlier screens have requested prices too, so the test compares with this count: one more
  // request belongs to the first search, two more mean that the second has got that far.
  const before = sandbox.requests('skuLivePrice').length;
  search('leite');
  await vi.waitFor(() => expect(sandbox.requests('skuLivePrice').length).toBeGreaterThan(before));
  search('arroz');
  // The end of the replaced search must not clear the loading state of the new one.
  expect(app.state().guidedPurchase.isLoadingPromotionProductsFiltered).toBe(true);
  await vi.waitFor(() => expect(sandbox.requests('skuLivePrice').length).toBeGreaterThan(before + 1));
  app.dispatch(resetPromotionsProductsFilter());
  // A cancelled search that still stored its result would do so when the delayed responses arrive,
  // so the check has to come after them.
  await sandbox.answered();
  expect(seen.at(-1)).toBe('nothing');
});

test("the strip on the shop's home disappears when no product can be loaded", async () => {
  // Fails from the start, so that no category ever receives a product.
  sandbox.fail('GET /api/guided-purchase/:brand/product/recommendation', { status: 503 });
  await start(false);
  await openShop();
  await screen.findByText('Meus Favoritos ;)');
  // The link is also missing while loading, so its absence counts just after loading has ended.
  await vi.waitFor(() => expect(slice().isLoadingInitialData).toBe(false));
  expect(screen.queryByRole('link', { name: 'Ver zure' })).toBeNull();
  // Further categories aren't requested: each could take half a minute to fail.
  expect(sandbox.requests('product/recommendation')).toHaveLength(6);
});
