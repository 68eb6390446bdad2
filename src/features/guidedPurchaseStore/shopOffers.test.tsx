/*
 * Runs the app against a sandboxed back-end and follows offers from the loyalty side into the shop
 * and the cart. The tests dispatch actions instead of pressing buttons, then wait for a screen or
 * for the state to change. Toggles, stock and failures are set in the sandbox before the step that
 * should meet them, since a response already received would not change.
 */
import { screen } from '@testing-library/react';

import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { StorageService } from '@/core/storage/StorageService';
import { changeShownQuantity } from '@/features/cart/actions';
import { confirmDeliveryOption, tryToNavigateToEcom } from '@/features/deliveryOptions/actions';
import { activateOffer, fetchPromotionProducts } from '@/features/guidedPurchase/actions';
import { fetchInitialData } from '@/features/guidedPurchaseFidelity/actions';
import type { Offer } from '@/models/Offer';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';
import { navigateToGuidedPurchase, oldStoreOffers } from './actions';
import { selectShopOffers } from './selectors';

const PAULISTA = 101;
const { GUIDED_PURCHASE, HOME } = ECOM_STACK.SCREEN;

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * A function and not a value, so that each retry of waitFor reads the current state; the helpers
 * below follow the same rule.
 */
const slice = () => selectShopOffers(app.state());
/**
 * Joins the offers of all categories into one list; a category without an entry adds nothing.
 */
const held = () => Object.values(slice().categoriesPromotions).flatMap((entry) => entry?.promotions ?? []);
const outside = () =>
  Object.values(app.state().guidedPurchaseFidelity.categoriesPromotions).flatMap((entry) => entry?.promotions ?? []);
/**
 * Gives undefined while there is no cart, so a waiting check can simply try again.
 */
const inCart = (offer: Offer) => app.state().cart.actual?.getProductInBaskets(offer.ecom!.id!);

/**
 * The toggle and the tutorial mark must be in place before the app starts. The last wait makes
 * sure that the toggle has reached the state, as the kinds of offers expected later depend on it.
 */
async function start(areFavoritesOff: boolean) {
  sandbox.world.featureToggles.DISABLE_MY_FAVORITES = areFavoritesOff;
  await StorageService.setObject(ZOVStorageEnum.GP_STORE_TUTORIAL, true);
  await app.signIn();
  await app.start();
  await app.shown('Início');
  await vi.waitFor(() => expect(app.state().guidedPurchase.isMyFavoritesDisabled).toBe(areFavoritesOff));
}
/**
 * Waits for the loading to end and then for the option itself, because the confirmation needs the
 * option object from the state.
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

// The rows combine both values of the toggle with a delivery still open or already chosen. Each
// names the kind of offer to look for, so LIKES, SPECIAL and BUYS all get a turn.
test.each<[what: string, areFavoritesOff: boolean, isDeliveryChosen: boolean, kind: string]>([
  ['recommendations, the delivery still to choose', false, false, 'LIKES'],
  ['recommendations, in an open shop', false, true, 'SPECIAL'],
  ['the offers themselves, the delivery still to choose', true, false, 'SPECIAL'],
  ['the offers themselves, in an open shop', true, true, 'BUYS'],
])('"buy online" leads to the offer, and the cart keeps its promise: %s', async (...[, areOff, isOpen, kind]) => {
  await start(areOff);
  if (isOpen) {
    await openShop();
    // Leaves the shop again, so that this case also starts from the loyalty home.
    jumpToFidelity();
    await app.shown('Início');
  }
  app.dispatch(fetchInitialData(PAULISTA));
  // Takes the last match that can be sold online and covers a single product, so that one product
  // in the cart is enough to check the price.
  const find = () =>
    outside().findLast(
      (one) =>
        one.kind === kind && one.dynamicType?.code === 'DT02' && !one.isMultiplePlu && one.isOnlineSellingAllowed,
    );
  await vi.waitFor(() => expect(find()).toBeTruthy());
  const { id, categoryId, activatedDate } = find()!;
  // Must be empty here, or the activation date checked at the end would prove nothing.
  expect(activatedDate).toBeFalsy();
  app.dispatch(navigateToGuidedPurchase(categoryId, id));
  if (!isOpen) await chooseDelivery();
  await app.shown(GUIDED_PURCHASE);
  // Looks for the same id in the shop's own slice, which is filled apart from the loyalty one.
  const online = () => held().find((offer) => offer.id === id);
  await vi.waitFor(() => expect(online()).toBeTruthy());

  const offer = online()!;
  // With equal prices, the cart total below could not show whether the promotion was applied.
  expect(offer.value).toBeLessThan(offer.initialValue);
  const product = { id: offer.ecom!.id, stock: true, sku: offer.mainProduct!.plu };
  // The product goes into the cart from this callback, so a quantity of 1 also shows that the
  // activation called it.
  const onSuccess = () => app.dispatch(changeShownQuantity({ product, step: 1 }));
  app.dispatch(activateOffer({ promotionId: id!, categoryId: categoryId!, onSuccess }));
  await vi.waitFor(() => expect(inCart(offer)?.quantity).toBe(1));
  // With a quantity of 1, the promotional total has to equal the price of one unit.
  expect(inCart(offer)!.totalPricePromotion).toBe(offer.value);
  expect(online()!.activatedDate).toBeTruthy();
  goBack();
  await app.shown(HOME);
});

test('a failed activation and a refused product leave the offers on screen, and nothing that turns', async () => {
  await start(true);
  await openShop();
  // Waits for at least seven categories, so the count below is taken from a filled list.
  await vi.waitFor(() => expect(Object.keys(slice().categoriesPromotions).length).toBeGreaterThan(6));
  const before = held().length;
  // Set after the offers have loaded: the failure should hit the activation and what follows it,
  // not the first load.
  sandbox.fail('/api/guided-purchase/*', { status: 503 });
  const offer = held().find(({ origin, activatedDate }) => origin === 'MD' && !activatedDate)!;
  app.dispatch(activateOffer({ promotionId: offer.id!, categoryId: offer.categoryId! }));
  await vi.waitFor(() => expect(app.toasts).toContain('fidelity:guided-purchase:activation-error:text'));
  // A loading flag left on would keep a spinner turning over offers that are still there.
  await vi.waitFor(() => expect(slice().isLoadingInitialData).toBe(false));
  expect(held()).toHaveLength(before);

  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:group/products', { status: 503 });
  app.dispatch(
    changeShownQuantity({ product: { id: offer.ecom!.id, stock: true, sku: offer.mainProduct!.plu }, step: 1 }),
  );
  // Both waits are needed: the first proves that the purchase began, as the null of the second is
  // also the value before any purchase.
  await vi.waitFor(() => expect(slice().productBuying).toBe(String(offer.mainProduct!.plu)));
  await vi.waitFor(() => expect(slice().productBuying).toBeNull());
});

test('all products of an offer can be reached, also where the shop lacks some', async () => {
  await start(true);
  const [welcome] = sandbox.world.personalOffers.all;
  // Takes five products out of stock before the shop opens, so its first response already lacks
  // them.
  for (const { offers } of welcome!.products.slice(0, 5)) offers[0]!.stock = 0;
  await openShop();
  const find = () => held().find(({ id }) => id === welcome!.id)!;
  await vi.waitFor(() => expect(find()).toBeTruthy());
  // Reads the offer anew in each round, since its page moves on. The first response must leave
  // currentPage at 0 and the second at 1, so a skipped or repeated page makes the wait fail.
  for (let page = 0; !find().hasAllProducts; page++) {
    const { id, currentPage, categoryId } = find();
    const onResolve = oldStoreOffers.fetchPromotionProductsResolve;
    app.dispatch(fetchPromotionProducts({ promotionId: id!, categoryId: categoryId!, currentPage, onResolve }));
    await vi.waitFor(() => expect(find().currentPage).toBe(page));
  }
  const isThere = ({ offers: [own] }: (typeof welcome & object)['product']) => own!.stock > 0;
  // Products without stock must not count: if an offer had 12 and just these five were out, 7
  // would be expected.
  expect(find().products).toHaveLength(welcome!.products.filter(isThere).length);
  expect(find().products![0]!.ecom!.price).toBeGreaterThan(0);
});

test('the home has a strip of what the customer buys, and none where there is nothing', async () => {
  // Fails before the start, so no recommendation can arrive at any point of the test.
  sandbox.fail('GET /api/guided-purchase/:brand/product/recommendation', { status: 503 });
  await start(false);
  await openShop();
  await screen.findByText('Meus Favoritos ;)');
  // Without this wait the strip could be absent merely because its data is still loading.
  await vi.waitFor(() => expect(slice().isLoadingInitialData).toBe(false));
  // The query returns null for a missing link, where getByRole would throw.
  expect(screen.queryByRole('link', { name: 'Ver zure' })).toBeNull();
});
