/*
 * Types into the search screen of a running app with a sandboxed back-end and checks what is
 * suggested, searched and shown. Every test starts on the open screen with its field in place. The
 * checks combine visible buttons, recorded actions, sent requests and toasts, since a cancelled or
 * failed search shows itself mainly by the screen that doesn't open.
 */
import { fireEvent, screen } from '@testing-library/react';

import { pushToSearch } from '@/core/navigation/ecomStack';

import { enterShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchSuggestions } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const field = () => screen.findByTestId<HTMLInputElement>('checkout:home:input:search:enabled');
const type = async (value: string) => fireEvent.change(await field(), { target: { value } });
/**
 * Returns the payloads of all dispatched searches in order. The type is written out, so it has to
 * match the value of the action's constant, or the list stays empty.
 */
const searched = () =>
  app.actions.flatMap((action) =>
    action.type === 'PRODUCTS.FETCH_PRODUCTS'
      ? [(action as unknown as { payload: { searchTerm: string } }).payload]
      : [],
  );

beforeEach(async () => {
  await enterShop(app);
  pushToSearch();
  await field();
});

test('typing suggests once for the whole text, and a suggestion is searched for', async () => {
  for (const text of ['c', 'ca', 'caf', 'café']) await type(text);
  const row = await screen.findByRole('button', { name: 'Café Solúvel' });
  // The throttle and the typing together must not produce a request for each of the four texts.
  expect(sandbox.requests('autocompletes')).toHaveLength(1);
  // Matching products appear above, with their counters.
  expect((await screen.findAllByRole('button', { name: 'Adicionar' })).length).toBeGreaterThan(1);

  fireEvent.click(row);
  await app.shown('ecommerce:busca:resultados');
  // The array must match in length too, so exactly one search was started. Its term is in lower
  // case, although the button shows capitals.
  expect(searched()).toMatchObject([{ searchTerm: 'café solúvel', quantity: 10, isSearchByCategory: false }]);
});

test('an emptied field has no suggestions, and a search that fails says so', async () => {
  // Phones capitalise the first letter, and the suggestion in lower case must not appear a second time.
  await type('Frutas');
  await vi.waitFor(() =>
    expect(app.state().search.suggestionsResult).toContainEqual(expect.objectContaining({ name: 'frutas' })),
  );
  expect(screen.getAllByRole('button', { name: 'Frutas' })).toHaveLength(1);
  fireEvent.click(screen.getByRole('button', { name: 'LIMPAR' }));
  await vi.waitFor(() => expect(screen.queryByRole('button', { name: 'Frutas' })).toBeNull());

  // Here the search itself fails, not the prices. The customer gets a toast, stays on this screen
  // and keeps the entered text for another attempt.
  sandbox.fail('/api/search/engage/search/v3/search');
  await type('feijão');
  fireEvent.keyDown(await field(), { key: 'Enter' });
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  expect(app.screen()).toBe('ecommerce:busca:pre-busca');
  expect((await field()).value).toBe('feijão');
});

test('emptying the field cancels the search; an empty search finds best sellers, whatever suggestions arrive meanwhile', async () => {
  sandbox.fail('/api/search/engage/search/v3/search', { delayMs: 1000 });
  await type('leite');
  fireEvent.keyDown(await field(), { key: 'Enter' });
  // Waits until the delayed request is under way, so that emptying the field has a search to
  // cancel.
  await vi.waitFor(() => expect(sandbox.requests('v3/search')).toHaveLength(1));
  fireEvent.click(screen.getByRole('button', { name: 'LIMPAR' }));
  // The late answer has arrived by now, and must not open the results.
  await sandbox.answered();
  expect(app.screen()).toBe('ecommerce:busca:pre-busca');

  fireEvent.keyDown(await field(), { key: 'Enter' });
  // Suggestions requested during a search must neither cancel it nor replace its outcome.
  app.dispatch(fetchSuggestions('café'));
  await app.shown('ecommerce:busca:resultados');
  await screen.findByText('Produtos zure procurados:');
});
