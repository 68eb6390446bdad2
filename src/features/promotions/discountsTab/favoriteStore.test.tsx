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
const patient = { timeout: 10_000 };
const offers = () => app.state().guidedPurchaseFidelity;
const chooseAnother = async () =>
  fireEvent.click(await screen.findByRole('button', { name: /^Selecionar loja Consolação/ }, patient));

async function openOffers() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  jumpToGuidedPurchaseFidelity();
}

test('who has no store is asked for one, once that is certain, and then sees its offers', async () => {
  placePhone(PAULISTA);
  sandbox.world.accounts.byCpf('52998224725')!.account.favoriteStore = null;
  sandbox.fail(CUSTOMER_INFO);
  await openOffers();
  const again = await screen.findByRole('button', { name: 'Tente novamente' }, patient);
  await app.idle();
  expect([screen.queryByText(ALERT), screen.queryByText(NO_OFFERS)]).toEqual([null, null]);
  sandbox.heal();
  fireEvent.click(again);
  await screen.findByText(ALERT, {}, patient);
  fireEvent.click(screen.getByRole('button', { name: 'Selecionar loja' }));
  await chooseAnother();
  await vi.waitFor(() => expect(offers().storeId).toBe(CONSOLACAO), patient);
  await screen.findByText('Especiais para Você', {}, patient);
  expect(screen.queryByText(ALERT)).toBeNull();
});

test('while the store is being looked for nobody reads that there are no offers', async () => {
  placePhone(PAULISTA);
  sandbox.fail(CUSTOMER_INFO, { delayMs: 1500, times: 1 });
  await openOffers();
  await screen.findByText('Buscando loja preferencial...', {}, patient);
  await new Promise((resolve) => void setTimeout(resolve, 700));
  expect(screen.queryByText(NO_OFFERS)).toBeNull();
  await screen.findByText('Especiais para Você', {}, patient);
});

test('who does not answer the question for the location is not asked again by every scroll', async () => {
  placePhone(PAULISTA, 'prompt');
  const asked = vi
    .spyOn(navigator.geolocation, 'getCurrentPosition')
    .mockImplementation((_found, failed) => failed?.({ code: 1 } as GeolocationPositionError));
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  await app.idle();
  const before = asked.mock.calls.length;
  for (const isCollapsed of [true, false, true, false]) {
    app.dispatch(setHeaderCollapse(isCollapsed));
    await screen.findByRole('link', { name: 'Alterar loja' }, patient);
    await app.idle();
  }
  expect(asked).toHaveBeenCalledTimes(before);
});

test('categories that did not come can be asked for again at the end of the list', async () => {
  placePhone(PAULISTA);
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  await app.idle();
  const loaded = () =>
    app.state().guidedPurchase.categories.filter(({ id }) => offers().categoriesPromotions[id!]?.promotions.length);
  const before = loaded().length;
  sandbox.fail('GET /api/guided-purchase/:brand/promotion');
  app.dispatch(fetchNextCategoriesPromotions());
  const again = await screen.findByRole('link', { name: 'Tente novamente' }, patient);
  sandbox.heal();
  fireEvent.click(again);
  await vi.waitFor(() => expect(loaded().length).toBeGreaterThan(before), patient);
  await vi.waitFor(() => expect(screen.queryByRole('link', { name: 'Tente novamente' })).toBeNull(), patient);
});

test('another store has its own answer to the search', async () => {
  placePhone(PAULISTA);
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  app.dispatch(changeSearchTerm('leite'));
  app.dispatch(searchPromotions('leite'));
  await vi.waitFor(() => expect(offers().searchedPromotions.length).toBeGreaterThan(0), patient);

  fireEvent.click(screen.getByRole('link', { name: 'Alterar loja' }));
  await chooseAnother();
  const there = new Set(sandbox.world.personalOffers.inStore(CONSOLACAO).map(({ id }) => id));
  await vi.waitFor(() => {
    expect(sandbox.requests('promotion/search')).toHaveLength(2);
    expect(offers().searchedPromotions.length).toBeGreaterThan(0);
  }, patient);
  expect(offers().searchedPromotions.every(({ id }) => there.has(String(id)))).toBe(true);
});

test('another store has its own numbers of offers, and its own to activate', async () => {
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
  expect(numbersOf(CONSOLACAO)).not.toEqual(numbersOf(101));

  fireEvent.click(screen.getByRole('link', { name: 'Alterar loja' }));
  await chooseAnother();
  await vi.waitFor(() => expect(shown()).toEqual(numbersOf(CONSOLACAO)), patient);
  expect(sandbox.requests(`my-discount/${CONSOLACAO}`)).toHaveLength(1);
});

test('a phone that finds no position is asked once, and again when the customer wants it', async () => {
  placePhone('unavailable');
  await openOffers();
  await screen.findByText('Especiais para Você', {}, patient);
  const asked = () => app.actions.filter(({ type }) => type === FETCH_NEAREST_STORES).length;
  await vi.waitFor(() => expect(app.state().store.storesFidelityFailed).toBe(true), patient);
  await sandbox.answered();
  expect(asked()).toBe(1);

  fireEvent.click(screen.getByRole('link', { name: 'Alterar loja' }));
  placePhone(PAULISTA);
  fireEvent.click(await screen.findByRole('button', { name: 'Tente novamente' }));
  await chooseAnother();
  await vi.waitFor(() => expect(offers().storeId).toBe(CONSOLACAO), patient);
});
