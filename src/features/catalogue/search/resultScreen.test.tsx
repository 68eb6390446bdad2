/*
 * Runs the app against a sandboxed back-end and checks the result and category screens through
 * visible texts and the search state. Each test enters the shop first, starts a search by
 * dispatching the action or opens a category, and then presses what a customer would press.
 * Failures and delays are set up before the request that they should hit, and healed before the
 * retry. Waiting for the state between two presses matters, as the filters and the retry belong to
 * a list that has finished loading.
 */
import { fireEvent, screen } from '@testing-library/react';

import { pushToCategoryDetail, pushToSearch } from '@/core/navigation/ecomStack';
import { SELECT_SUCCESS } from '@/features/checkout/cart/actions';

import { enterShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchProducts } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const PRICES = '/api/ecommerce/:brand/v3/products/:department/skuLivePrice';
const slice = () => app.state().search;
const patience = { timeout: 8000 };
// Queries by role take seconds among all the cards.
const press = async (text: string | RegExp) => fireEvent.click(await screen.findByText(text, undefined, patience));
const searches = () => sandbox.requests('/v3/search').length;
/**
 * `currentPage` is the page to load next, so 2 means that the first page has arrived.
 */
const listed = () => vi.waitFor(() => expect(slice()).toMatchObject({ isLoadingSearch: false, currentPage: 2 }), 8000);
const search = (searchTerm: string) => {
  app.dispatch(fetchProducts({ searchTerm, quantity: 10 }));
  return app.shown('ecommerce:busca:resultados');
};

beforeEach(async () => {
  await enterShop(app);
});

test('setting and clearing filters take one search each', async () => {
  await search('leite');
  await listed();
  await press('Filtrar');
  await press('Marca');
  await press(/^Vale Verde \(/);
  // One request for the term and one for the brand. Opening the filter sheet and the list of
  // brands must not add any.
  await vi.waitFor(() => expect(searches()).toBe(2), 5000);
  await listed();
  expect(slice().searchResult.length).toBeGreaterThan(0);
  for (const { name } of slice().searchResult) expect(name).toContain('Vale Verde');

  await press('Filtrar');
  await press('LIMPAR FILTROS');
  await listed();
  expect(searches()).toBe(3);
  // One product of another brand is enough to prove that the filter no longer applies.
  expect(slice().searchResult.some(({ name }) => !name?.includes('Vale Verde'))).toBe(true);
});

test('filters without matches show a message, and the term finds its products again without them', async () => {
  await search('leite');
  await listed();
  const { length } = slice().searchResult;
  // The prices are answered with status 200 and no products, so the filtered list becomes empty
  // without counting as an error.
  sandbox.fail(PRICES, { status: 200, body: { content: [] } });
  await press('Filtrar');
  await press('Marca');
  await press(/^Vale Verde \(/);
  await screen.findByText('Nenhum produto encontrado.', undefined, patience);
  sandbox.heal();
  // The label can be on screen more than once, and the last match in document order is pressed.
  fireEvent.click(screen.getAllByText('LIMPAR FILTROS').at(-1)!);
  await vi.waitFor(() => expect(slice().searchResult).toHaveLength(length), 5000);
  expect(screen.queryByText(/não encontrou nenhum resultado/)).toBeNull();
});

test('sponsored products that load late stay out of a list in use', async () => {
  // Delays only the first sponsored answer, so that the results can be listed and touched before
  // it arrives.
  sandbox.fail('/api/ecommerce/sponsored-products', { delayMs: 2500, times: 1 });
  await search('leite');
  await listed();
  const [add] = await screen.findAllByLabelText('Adicionar', undefined, patience);
  // Checks the premise: had the sponsored products arrived already, the rest would prove nothing.
  expect(app.state().sponsoredProducts.isLoadingProducts).toBe(true);
  fireEvent.mouseDown(add!);
  await vi.waitFor(() => expect(app.state().sponsoredProducts.products).toHaveLength(2), 5000);
  expect(screen.queryByText('Patrocinado')).toBeNull();

  // A new sort order starts a new list, which may include the sponsored products from the
  // beginning.
  await press('Filtrar');
  await press('Menor Preço');
  await screen.findAllByText('Patrocinado', undefined, patience);
});

test('a failed search can be retried, and the corrected term searched next', async () => {
  // Only the prices fail. The search itself is answered, so the result screen opens and offers the
  // retry there.
  sandbox.fail(PRICES);
  pushToSearch();
  await screen.findByTestId('checkout:home:input:search:enabled', undefined, patience);
  await search('leitte');
  await screen.findByText('Tente novamente', undefined, patience);
  sandbox.heal();
  await press('Tente novamente');
  await listed();
  expect(await screen.findByText('Exibindo resultado para:')).toBeTruthy();

  // The search screen was opened first and is still in the stack, so pressing the term in the
  // header goes back to it.
  await press('leitte');
  await app.shown('ecommerce:busca:pre-busca');
  await search('leite');
});

test('a department shows its subcategories, and each opens its products', async () => {
  app.dispatch({ type: SELECT_SUCCESS });
  await vi.waitFor(() => expect(app.state().categories.categories.length).toBeGreaterThan(0), 5000);
  const [, department] = app.state().categories.categories;
  sandbox.fail('/api/ecommerce/:brand/categoria/ecom/*');
  pushToCategoryDetail(department!.id);
  await screen.findByText('Tente novamente', undefined, patience);
  sandbox.heal();
  await press('Tente novamente');
  await press('Aves');
  await app.shown('ecommerce:categoria');
  expect(slice().crumbs.map(({ name }) => name)).toEqual([department!.name, 'Aves']);
});
