/*
 * Tests the offer search from the input field to the rendered results, with requests answered by a
 * sandbox. Each test starts signed in, with the offers of store 101 loaded and only the input and
 * the result section drawn. Typing goes through the real field; the checks combine the slice, the
 * number of search requests and the visible texts.
 */
import { fireEvent, screen } from '@testing-library/react';

import { account } from '@/features/account';
import { guidedPurchase } from '@/features/promotions/personalOffers';
import { activateAllOffers } from '@/features/promotions/personalOffers/actions';
import { configureTheme } from '@/theme/configureTheme';

import { guidedPurchaseFidelity } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchCategoryPromotions, fetchInitialData, resetSearch } from './actions';
import { SearchedDiscountsSectionConnected } from './components/SearchedDiscountsSectionConnected';
import { SearchInputConnected } from './components/SearchInputConnected';

const SEARCH = 'GET /api/guided-purchase/:brand/promotion/search';
const NONE = 'Não encontramos nenhuma oferta disponível para esse produto';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, guidedPurchase, guidedPurchaseFidelity]);
const patient = { timeout: 5000 };
const slice = () => app.state().guidedPurchaseFidelity;
const searches = () => sandbox.requests('promotion/search').length;
const type = (value: string) => fireEvent.change(screen.getByRole('searchbox'), { target: { value } });
/**
 * A request that must not happen gives nothing to wait for, so this waits a full second, which has
 * to exceed the debounce time.
 */
const pause = () => new Promise((resolve) => void setTimeout(resolve, 1000));

beforeAll(configureTheme);
// Without a store in the slice, a search succeeds with an empty list and sends no request, so the
// initial data must arrive before anything is typed.
beforeEach(async () => {
  await app.signIn();
  app.dispatch(fetchInitialData(101));
  await vi.waitFor(() => expect(slice().offersSummary).not.toBeNull(), patient);
  app.draw(
    <>
      <SearchInputConnected />
      <SearchedDiscountsSectionConnected />
    </>,
  );
});

test('quick typing triggers a single search, and a text that is too short cancels it', async () => {
  type('le');
  // Two characters are below SHORTEST_TEXT, which is 3.
  expect(slice().isSearchingPromotions).toBe(false);
  type('lei');
  type('leite');
  expect(slice().isSearchingPromotions).toBe(true);
  await screen.findAllByText(/^Leite/, {}, patient);
  expect(searches()).toBe(1);

  type('le');
  expect(slice().searchedPromotions).toEqual([]);
  // The text becomes too short within the debounce time: no request, no loading state.
  type('leit');
  type('l');
  await pause();
  expect([slice().isSearchingPromotions, searches()]).toEqual([false, 1]);

  // The same text after the search was closed.
  app.dispatch(resetSearch());
  // This isn't skipped as a repetition: searchOffers skips the last text only while its offers are
  // still in the slice.
  type('leite');
  await screen.findAllByText(/^Leite/, {}, patient);
});

test('a failed search shows an error with a retry, not "no results"', async () => {
  type('xyzw');
  // Brings up the "no results" text first, so that its absence after the failure proves something.
  await screen.findByText(NONE, {}, patient);
  sandbox.fail(SEARCH);
  type('leite');
  const again = await screen.findByRole('button', { name: 'Tente novamente' }, patient);
  expect(screen.queryByText(NONE)).toBeNull();
  sandbox.heal();
  fireEvent.click(again);
  await screen.findAllByText(/^Leite/, {}, patient);

  // The results of the former text disappear.
  sandbox.fail(SEARCH, { status: 500, times: 1 });
  type('café');
  await screen.findByRole('button', { name: 'Tente novamente' }, patient);
  expect(screen.queryAllByText(/^Leite/)).toEqual([]);
});

test('after "activate all" the search finds only activated offers', async () => {
  const HYGIENE = 21;
  app.dispatch(fetchCategoryPromotions([HYGIENE]));
  await vi.waitFor(() => expect(slice().categoriesPromotions[HYGIENE]).toBeTruthy(), patient);
  app.dispatch(activateAllOffers(101, fetchInitialData));
  // The toast marks the end of the activation; searching earlier could still find offers that
  // aren't activated.
  await vi.waitFor(() => expect(app.toasts).toHaveLength(1), patient);
  type('condicionador');
  await screen.findAllByText(/^Condicionador/, {}, patient);
  // The anchors limit the match to buttons with exactly this label, in upper or lower case.
  expect(screen.queryAllByRole('button', { name: /^ativar oferta$/i })).toEqual([]);
});
