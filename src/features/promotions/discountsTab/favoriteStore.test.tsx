/*
 * Runs the app against the sandbox's back end and checks how the offers tab follows the favourite
 * store, its loading and its change. openOffers signs in, starts the app and jumps to the tab; the
 * tests then act through the screen or dispatch actions, and compare texts, slices and requests.
 * Faults set with sandbox.fail shape the answers, and sandbox.heal ends them before a retry.
 * Checks that something is absent come after a wait, as they would otherwise pass too early.
 */
import { fireEvent, screen } from '@testing-library/react';

import { jumpToGuidedPurchaseFidelity } from '@/core/navigation/guidedPurchaseFidelityStack';
import { FETCH_NEAREST_STORES } from '@/features/stores/storeFinder/actions';

import { placePhone } from '../../../../test/placePhone';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { changeSearchTerm, fetchNextCategoriesPromotions, searchPromotions, setHeaderCollapse } from './actions';

const PAULISTA = { latitude: -23.5577, longitude: -46.6602 };
const CONSOLACAO = 108;
const NO_OFFERS = 'Não conseguimos encontrar ofertas nesse momento';
const CUSTOMER_INFO = 'GET /api/client/:brand/clients/customer-info';
const ALERT = 'Selecione uma loja para ter acesso as suas ofertas';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * The find queries and vi.waitFor give up after one second by default, which is less than the
 * longest delay of 1500 ms set below.
 */
const patient = { timeout: 10_000 };
const offers = () => app.state().guidedPurchaseFidelity;
/**
 * Matches only the start of the label, so the rest of it may vary. The button is awaited, because
 * the stores have to load first.
 */
const chooseAnother = async () =>
  fireEvent.click(await screen.findByRole('button', { name: /^Selecionar loja Consolação/ }, patient));

async function openOffers() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  jumpToGuidedPurchaseFidelity();
}

test('customers without a favourite store are asked to choose one, and then see its offers', async () => {
  placePhone(PAULISTA);
  sandbox.world.accounts.byCpf('52998224725')!.account.favoriteStore = null;
  // Makes the store unknown instead of absent. The tab must then offer a retry, and not ask for a
  // choice that the customer may have made already.
  sandbox.fail(CUSTOMER_INFO);
  await openOffers();
  const again = await screen.findByRole('button', { name: 'Tente novamente' }, patient);
  // Missing texts prove something only when no request is left that could still bring them up.
  await app.idle();
  expect([screen.queryByText(ALERT), screen.queryByText(NO_OFFERS)]).toEqual([null, null]);
  sandbox.heal();
  fireEvent.click(again);
  // The retry succeeds and reports that there is no favourite store. Only this answer leads to the
  // request to choose one.
  await screen.findByText(ALERT, {}, patient);
  fireEvent.click(screen.getByRole('button', { name: 'Selecionar loja' }));
  await chooseAnother();
  // The slice takes over the number of the chosen store, which shows that the offers are loaded
  // for it and not just that the dialog has closed.
  await vi.waitFor(() => expect(offers().storeId).toBe(CONSOLACAO), patient);
  await screen.findByText('Especiais para Você', {}, patient);
  expect(screen.queryByText(ALERT)).toBeNull();
});

test('the "no offers" message doesn\'t show while the favourite store or the categories are loading', async () => {
  placePhone(PAULISTA);
  // With a delay and no status the answer comes late but intact, so the test reaches the offers
  // without pressing a retry.
  sandbox.fail(CUSTOMER_INFO, { delayMs: 1500, times: 1 });
  sandbox.fail('GET /api/guided-purchase/:brand/customer/category', { delayMs: 1000, times: 1 });
  await openOffers();
  await screen.findByText('Buscando loja preferencial...', {}, patient);
  // Looks again some time into the loading state, since the message could also appear after the
  // first render.
  await new Promise((resolve) => void setTimeout(resolve, 700));
  expect(screen.queryByText(NO_OFFERS)).toBeNull();
  // Category 0 holds the special offers. Its entry marks the change from loading to loaded, where
  // a message could flash up; the check 100 ms later covers the renders after it.
  await vi.waitFor(() => expect(offers().categoriesPromotions[0]).toBeTruthy(), patient);
  await new Promise((resolve) => void setTimeout(resolve, 100));
  expect(screen.queryByText(NO_OFFERS)).toBeNull();
  await screen.findByText('Especiais para Você', {}, patient);
});

test('a short list without special offers shows no message before its offers are there, and none when they fail', async () => {
  placePhone(PAULISTA);
  const record = { categoryId: 11, name: 'Hortifrúti', purchased: true, onlineSellingAllowed: true };
  // Leaves a single category besides the special offers. The special offers come back empty at
  // once, while the request for category 11 fails after 1.5 seconds, so for a while there are no
  // offers though an answer is still due.
  sandbox.fail('GET /api/guided-purchase/:brand/customer/category', { status: 200, body: [record] });
  sandbox.fail('GET /api/guided-purchase/:brand/promotion?kind=SPECIAL', { status: 200, body: { promotions: [] } });
  sandbox.fail('GET /api/guided-purchase/:brand/promotion', { status: 500, delayMs: 1500 });
  await openOffers();
  await vi.waitFor(() => expect(offers().categoriesPromotions[0]).toBeTruthy(), patient);
  await new Promise((resolve) => void setTimeout(resolve, 300));
  // Shows that the check falls into the critical phase: the initial loading has ended, so this
  // flag alone can't hold back the message.
  expect(offers().isLoadingInitialData).toBe(false);
  expect(screen.queryByText(NO_OFFERS)).toBeNull();
  const again = await screen.findByRole('button', { name: 'Tente novamente' }, patient);
  // A failure doesn't tell whether the store has offers, so the retry must appear without the
  // message.
  expect(screen.queryByText(NO_OFFERS)).toBeNull();
  sandbox.heal();
  fireEvent.click(again);
  await screen.findByText('Hortifrúti', {}, patient);
});

test("scrolling doesn't repeat an unanswered request for the location permission", async () => {
  placePhone(PAULISTA, 'prompt');
  // Fails at once with code 1, which is PERMISSION_DENIED in the Geolocation API, and counts the
  // calls.
  const asked = vi
    .spyOn(navigator.geolocation, 'getCurrentPosition')
    .mockImplementation((_found, failed) => failed?.({ code: 1 } as GeolocationPositionError));
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  await app.idle();
  // Counted after the start has settled, so that only requests caused by the scrolling make a
  // difference.
  const before = asked.mock.calls.length;
  // Collapses and expands the header twice. Each step waits for the link and for idleness, so that
  // a request set off by the change is counted before the next step.
  for (const isCollapsed of [true, false, true, false]) {
    app.dispatch(setHeaderCollapse(isCollapsed));
    await screen.findByRole('link', { name: 'Alterar loja' }, patient);
    await app.idle();
  }
  expect(asked).toHaveBeenCalledTimes(before);
});

test('the end of the list offers a retry for failed categories', async () => {
  placePhone(PAULISTA);
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  await app.idle();
  // Counts the categories that have at least one offer. An entry that failed or came back empty
  // doesn't raise the number.
  const loaded = () =>
    app.state().guidedPurchase.categories.filter(({ id }) => offers().categoriesPromotions[id!]?.promotions.length);
  const before = loaded().length;
  // Set after the first categories have loaded, so that the failure hits only those fetched for
  // the end of the list.
  sandbox.fail('GET /api/guided-purchase/:brand/promotion');
  app.dispatch(fetchNextCategoriesPromotions());
  const again = await screen.findByRole('link', { name: 'Tente novamente' }, patient);
  sandbox.heal();
  fireEvent.click(again);
  await vi.waitFor(() => expect(loaded().length).toBeGreaterThan(before), patient);
  // The retry has to go once the categories are there; more offers alone would not prove that.
  await vi.waitFor(() => expect(screen.queryByRole('link', { name: 'Tente novamente' })).toBeNull(), patient);
});

test('changing the store repeats the search there', async () => {
  placePhone(PAULISTA);
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  // Stores the text as well as searching for it, like the field does: the loader reads the stored
  // text when the store changes. Dispatching directly avoids the field's debounce of 800 ms.
  app.dispatch(changeSearchTerm('leite'));
  app.dispatch(searchPromotions('leite'));
  await vi.waitFor(() => expect(offers().searchedPromotions.length).toBeGreaterThan(0), patient);

  fireEvent.click(screen.getByRole('link', { name: 'Alterar loja' }));
  await chooseAnother();
  const there = new Set(sandbox.world.personalOffers.inStore(CONSOLACAO).map(({ id }) => id));
  await vi.waitFor(() => {
    // One request per store. The number is checked together with the results, since those of the
    // former store would satisfy the second condition alone.
    expect(sandbox.requests('promotion/search')).toHaveLength(2);
    expect(offers().searchedPromotions.length).toBeGreaterThan(0);
  }, patient);
  expect(offers().searchedPromotions.every(({ id }) => there.has(String(id)))).toBe(true);
});

test('changing the store reloads the numbers of offers', async () => {
  placePhone(PAULISTA);
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  const { personalOffers, accounts } = sandbox.world;
  const numbersOf = (store: number) => ({
    total: personalOffers.inStore(store).length,
    toActivate: personalOffers.toActivate(accounts.byCpf('52998224725')!, store).length,
  });
  const shown = () => ({
    total: offers().offersSummary?.totalCount,
    toActivate: app.state().guidedPurchase.availableActivationCount,
  });
  await vi.waitFor(() => expect(shown()).toEqual(numbersOf(101)), patient);
  // Guards the test itself: if both stores had equal numbers, the last comparison would pass
  // without any reload.
  expect(numbersOf(CONSOLACAO)).not.toEqual(numbersOf(101));

  fireEvent.click(screen.getByRole('link', { name: 'Alterar loja' }));
  await chooseAnother();
  await vi.waitFor(() => expect(shown()).toEqual(numbersOf(CONSOLACAO)), patient);
  // The change of the store must load its numbers with one request, not with one for each part
  // that shows them.
  expect(sandbox.requests(`my-discount/${CONSOLACAO}`)).toHaveLength(1);
});

test('a failed search for the position is repeated only on request', async () => {
  placePhone('unavailable');
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  const asked = () => app.actions.filter(({ type }) => type === FETCH_NEAREST_STORES).length;
  await vi.waitFor(() => expect(app.state().store.storesFidelityFailed).toBe(true), patient);
  // Waits for outstanding answers, so that an automatic second attempt would be in the count.
  await sandbox.answered();
  expect(asked()).toBe(1);

  fireEvent.click(screen.getByRole('link', { name: 'Alterar loja' }));
  // The position becomes available only now. The failed state is still there when the stores open,
  // and the button starts the second attempt.
  placePhone(PAULISTA);
  fireEvent.click(await screen.findByRole('button', { name: 'Tente novamente' }));
  await chooseAnother();
  await vi.waitFor(() => expect(offers().storeId).toBe(CONSOLACAO), patient);
});
