/*
 * Runs the catalogue pages against a sandboxed server and checks what a user would see. `open`
 * starts a visit with the real pages registered and goes to one of them; `press`, `searchFor` and
 * `shown` then act and wait. `sandbox.fail` changes chosen answers, be it an error, a delay or a
 * substitute body, mostly for a single request. Each test must call `open` first, because the
 * helpers and the cleanup read the shared `visit`; those for plain functions don't use the pages.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import settings from '#settings';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import type { RouteName } from '../navigation/routeNames';
import { goBackOrHome, navigate, type ParamsOf } from '../services/navigation';
import { contentKeys } from '../utils/content';
import { CampaignCategoryPage } from './CampaignCategoryPage';
import { CatalogPage } from './CatalogPage';
import { CategoriesPage } from './CategoriesPage';
import { ExplorePage } from './ExplorePage';
import { FilterPage } from './FilterPage';
import { priceOf, toGridPrize } from './listedPrize';
import { SearchPage } from './SearchPage';
import { normalizeSearchTerm } from './searchResponse';
import { PromotionalCategoryPage } from './ShowcasePages';

const SEARCH = 'GET /api/orby/app/v3/orby/search';
const FIELD = 'Digite para buscar';
const sandbox = useSandbox();
/**
 * Replaced by each `open` and read lazily by `shown`, so the helper follows the current visit.
 */
let visit: Awaited<ReturnType<typeof visitPartner>>;

/**
 * Waits for the button to appear, so a test can press what a previous step is still loading. It
 * fails if several buttons match.
 */
const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
/**
 * The pattern is anchored at both ends, so an old price such as 'De 3.990 orby por' isn't counted
 * as a prize.
 */
const prizes = () => screen.queryAllByText(/^[\d.]+ orby$/).length;
/**
 * The tuple type ties the params to the route, so a test can't open a page with the params of
 * another. It resolves only when the route is active, though the page's data may still be loading.
 */
async function open<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>) {
  visit = await visitPartner(sandbox, '52998224725', {
    CampaignCategory: CampaignCategoryPage,
    Catalog: CatalogPage,
    Categories: CategoriesPage,
    Explore: ExplorePage,
    Filter: FilterPage,
    Search: SearchPage,
    // An empty page is enough here, as the tests use it just to leave a page and come back.
    ProductDetail: () => null,
    PromotionalCategory: PromotionalCategoryPage,
  });
  // `act` flushes the state updates that navigation causes before the test goes on.
  act(() => navigate(name, ...params));
  await shown(name);
}
/**
 * Enter goes through the field's submit handler. An empty text is submitted as well, which one
 * test below relies on.
 */
async function searchFor(text: string) {
  const field = await screen.findByPlaceholderText(FIELD);
  fireEvent.change(field, { target: { value: text } });
  fireEvent.keyDown(field, { key: 'Enter' });
}
afterEach(() => visit.leave());

test('loads all prizes page by page; a failed page keeps the previous ones and can be retried', async () => {
  await open('Catalog');
  await screen.findByText('Fone de ouvido sem fio');
  const first = prizes();
  // Set after the first page has loaded, so the single failure hits the second page and the next
  // press succeeds.
  sandbox.fail(SEARCH, { status: 500, times: 1 });
  await press('Carregar zure');
  await screen.findByText('Não foi possível carregar. Tente novamente.');
  expect(prizes()).toBe(first);
  await press('Carregar zure');
  await vi.waitFor(() => expect(prizes()).toBeGreaterThan(first));
  expect(screen.queryByText('Não foi possível carregar. Tente novamente.')).toBeNull();
});

test('filters apply only after "Aplicar", and sorting keeps them', async () => {
  await open('Catalog');
  await press('Filtrar');
  await shown('Filter');
  fireEvent.click(await screen.findByText('Até 1.000 orby'));
  // Selecting and removing one range before choosing another shows that removal works; the count
  // of 1 below confirms that only the second is left.
  await press('Remover Até 1.000 orby');
  fireEvent.click(await screen.findByText('De 1.001 a 5.000 orby'));
  await screen.findByRole('button', { name: 'Remover De 1.001 a 5.000 orby' });
  await press('Aplicar');
  await shown('Catalog');
  await press('Ordenar');
  fireEvent.click(await screen.findByText('Preço: Menor ao maior'));
  await screen.findByRole('button', { name: 'Preço: Menor ao maior' });
  await screen.findByRole('button', { name: 'Filtrado (1)' });
  // Repeated until it passes, because the old order may still be on screen after the sort option
  // is chosen.
  await vi.waitFor(() => {
    const points = screen.getAllByText(/^[\d.]+ orby$/).map((one) => Number(one.textContent.replace(/\D/g, '')));
    // `toSorted` returns a copy. Sorting in place would compare the array with itself and pass for
    // any order.
    expect(points).toEqual(points.toSorted((a, b) => a - b));
    expect(points.every((price) => price > 1000 && price <= 5000)).toBe(true);
  });
});

// The text '0' is truthy in JavaScript, so a plain truthiness check on the raw value would take it
// for a sale price.
test('a sale price of 0 means that there is none, also as text', () => {
  const prize = { repositoryId: '1', displayName: 'Fone', childSkus: [{ listPrice: '3990', salePrice: '0' }] };
  expect(toGridPrize(prize, '', () => {})).toMatchObject({ price: 3990, oldPrice: undefined });
  expect(priceOf({ minActivePrice: '0', maxActivePrice: '3990' })).toBe(3990);
});

// Covers both forms of "no subcategories": no navigation at all, and one whose refinements are
// null.
test.each([null, [{ displayName: 'Categoria', refinements: null }]])(
  'a category without subcategories (%j) is selected at once',
  async (Navigations) => {
    await open('Filter');
    await screen.findByText('Eletrônicos');
    // Status 200 with a body replaces a successful answer. It is set after the page has loaded, so
    // it applies to the request for the category.
    sandbox.fail(SEARCH, { status: 200, body: { Navigations }, times: 1 });
    await press('Eletrônicos');
    await screen.findByRole('button', { name: 'Remover Eletrônicos' });
  },
);

test("a filter can't be removed while the response with its removal link is loading", async () => {
  await open('Filter');
  fireEvent.click(await screen.findByText('Até 1.000 orby'));
  await screen.findByRole('button', { name: 'Remover Até 1.000 orby' });
  // Keeps the second filter's response pending while the first one is being removed. The removal
  // must have no effect, so both filters count in the end: 'Filtrado (2)'.
  sandbox.fail(SEARCH, { delayMs: 100, times: 1 });
  fireEvent.click(await screen.findByText('Farmavia'));
  await press('Remover Até 1.000 orby');
  await press('Aplicar');
  act(() => navigate('Search'));
  await screen.findByRole('button', { name: 'Filtrado (2)' });
});

test("lists show the same price as the prize's page: the host's, or that of the selected partner", async () => {
  const phones = sandbox.world.orby.prizes.find(({ name }) => name === 'Fone de ouvido sem fio')!;
  // Expected prices are read from the sandbox's own offers, so the test follows its data instead
  // of fixed numbers.
  const card = (partner: string) => {
    const { points } = phones.offers.find((offer) => offer.partner === partner)!;
    return screen.findByRole('button', { name: new RegExp(`sem fio\\s${points} orby`) });
  };
  await open('Catalog');
  await card(settings.BRAND.toUpperCase());
  await press('Filtrar');
  fireEvent.click(await screen.findByText('Kelmar'));
  await screen.findByRole('button', { name: 'Remover Kelmar' });
  await press('Aplicar');
  await card('KE');
});

test.each([
  ['Catalog', 'catalog', /^Ofertas da semana/, 'Fone de ouvido sem fio'],
  ['Explore', 'explore', /^Tecnologia por orby/, 'Exibir todos os prêmios'],
] as const)('late banners of %s move nothing below them', async (route, content, banner, below) => {
  // Holds back the banners so that the rest of the page has time to load first.
  sandbox.fail(`GET /api/orby/app/v3/orby/content/${contentKeys[settings.BRAND.toUpperCase()]}-${content}`, {
    holdMs: 400,
  });
  await open(route);
  await screen.findAllByText(below);
  // `getAllByRole` doesn't wait. It fails if the content below became visible before the banner
  // did.
  expect(screen.getAllByRole('button', { name: banner })).not.toEqual([]);
});

test('returning to the entry page loads the categories that failed before', async () => {
  sandbox.fail('GET /api/orby/app/v3/orby/products/categories', { status: 500, times: 1 });
  await open('Explore');
  // Waiting for another heading first makes sure that the page has rendered; otherwise the missing
  // categories would prove nothing.
  await screen.findByRole('heading', { name: 'Preço' });
  expect(screen.queryByRole('heading', { name: 'Categorias' })).toBeNull();
  act(() => navigate('ProductDetail'));
  act(() => goBackOrHome());
  await screen.findByRole('heading', { name: 'Categorias' });
});

// Checks that a loaded catalogue list doesn't count as a search, both from the list itself and
// after going back to the start page.
test('the search starts empty after a list was shown', async () => {
  await open('Catalog');
  await screen.findByText('Fone de ouvido sem fio');
  await press('Pesquisar');
  await screen.findByText('Histórico de buscas');
  act(() => goBackOrHome());
  await screen.findByText('Fone de ouvido sem fio');
  act(() => goBackOrHome());
  await shown('Home');
  act(() => navigate('Search'));
  await screen.findByText('Histórico de buscas');
});

test('links open a category or a search term, also while the search page is open', async () => {
  const lookup = 'GET /api/orby/app/v3/orby/products/categories?rootCategory=ru-gift-cards';
  sandbox.fail(lookup, { status: 500, times: 1 });
  await open('Search', { rootCategory: 'ru-gift-cards' });
  await press('Tentar novamente');
  await screen.findByText(/^Foram encontrados \d+ prêmios/);

  // The category answer is held while the link with a search term follows, so the older request
  // finishes last.
  sandbox.fail(lookup, { holdMs: 200, times: 1 });
  act(() => navigate('Search', { rootCategory: 'ru-gift-cards' }));
  act(() => navigate('Search', { searchTerm: 'cafeteira' }));
  await screen.findByText('Foram encontrados 1 prêmios para sua busca.');
  expect((await screen.findByPlaceholderText<HTMLInputElement>(FIELD)).value).toBe('cafeteira');
  // Waits until the held answer has arrived, then checks without waiting that it didn't replace
  // the newer result.
  await act(() => sandbox.answered());
  screen.getByText('Foram encontrados 1 prêmios para sua busca.');
});

test('the page of offers loads once when it opens, and again after going back', async () => {
  await open('PromotionalCategory');
  const asked = () => sandbox.requests('vitrine-promocional').length;
  await vi.waitFor(() => expect(asked()).toBe(1));
  await act(() => sandbox.answered());
  // The wait above ends at the first request, so the count is checked again after all answers to
  // catch a second load.
  expect(asked()).toBe(1);
  act(() => navigate('ProductDetail'));
  act(() => goBackOrHome());
  await vi.waitFor(() => expect(asked()).toBe(2));
});

test('a category keeps its prizes when the next page fails to load', async () => {
  // Twelve items with a total of 13 leave one prize for another page, so the button to load it is
  // offered.
  const items = Array.from({ length: 12 }, (_, i) => ({
    id: String(i),
    displayName: `Prêmio ${i}`,
    listPrices: { orbyPriceGroup: 100 + i },
  }));
  const category = 'GET /api/orby/app/v3/orby/products';
  sandbox.fail(category, { status: 200, body: { items, totalResults: 13 }, times: 1 });
  // Used for the second request, after the entry above has served the first.
  sandbox.fail(category, { status: 500, times: 1 });
  await open('CampaignCategory', { categoryId: 'Pets' });
  await screen.findByText('Prêmio 11');
  await press('Carregar zure');
  await screen.findByRole('button', { name: 'Tentar novamente' });
  screen.getByText('Prêmio 11');
});

test('a search finds prizes and is stored once; the previous page lists all prizes again', async () => {
  await open('Search');
  await screen.findByText('As buscas que você fizer aparecerão aqui');
  await searchFor('Cafeteira!');
  await screen.findByText('Foram encontrados 1 prêmios para sua busca.');
  await searchFor('unicórnio');
  await screen.findByText('Não foram encontrados resultados para unicórnio');
  // Clearing the field leads back to the history, where entries can be removed or repeated.
  await press(/limpar campo/);
  await press('Remover unicórnio');
  await press('Cafeteira!');
  await screen.findByText('Foram encontrados 1 prêmios para sua busca.');
  await press(/limpar campo/);
  // 'Cafeteira!' was searched twice, by typing and from the history, yet has one entry.
  expect(await screen.findAllByRole('button', { name: /^Remover / })).toHaveLength(1);
  act(() => goBackOrHome());

  act(() => navigate('Catalog'));
  await vi.waitFor(() => expect(prizes()).toBeGreaterThan(1));
  act(() => navigate('Search'));
  await searchFor('cafeteira');
  await screen.findByText('Foram encontrados 1 prêmios para sua busca.');
  act(() => goBackOrHome());
  await shown('Catalog');
  // The search left one prize, so more than one means that the catalogue no longer uses its term.
  await vi.waitFor(() => expect(prizes()).toBeGreaterThan(1));
});

test('an empty search finds all prizes, or those that match the selected filters', async () => {
  await open('Search');
  await searchFor('');
  await screen.findByText(/^Foram encontrados \d{2} prêmios/);
  await press('Filtrar');
  fireEvent.click(await screen.findByText('Farmavia'));
  await press('Aplicar');
  const found = (await screen.findByText(/^Foram encontrados \d prêmios/)).textContent;
  // The expected text is already on screen before the second search. Counting requests proves that
  // a new one was made before the text is compared.
  const before = sandbox.requests('/search').length;
  await searchFor('');
  await vi.waitFor(() => expect(sandbox.requests('/search').length).toBeGreaterThan(before));
  await act(() => sandbox.answered());
  await screen.findByText(found);
  screen.getByRole('button', { name: 'Filtrado (1)' });
});

test('suggestions for an outdated text are ignored, and the others hide the page below them', async () => {
  await open('Search');
  screen.getByRole('heading', { name: 'Histórico de buscas' });
  const field = await screen.findByPlaceholderText(FIELD);
  sandbox.fail('GET /api/orby/app/v3/orby/search/typehead', { holdMs: 300, times: 1 });
  fireEvent.change(field, { target: { value: 'fone' } });
  // Waits until the request for 'fone' has been sent, so the delay applies to it and not to the
  // one for 'cafet'.
  await vi.waitFor(() => expect(sandbox.requests('typehead')).toHaveLength(1));
  fireEvent.change(field, { target: { value: 'cafet' } });
  await screen.findByRole('button', { name: /^Cafeteira expressa/ });
  // The heading is still mounted but hidden by style, and role queries skip hidden elements.
  expect(screen.queryByRole('heading', { name: 'Histórico de buscas' })).toBeNull();
  // Longer than the 300 ms hold, so the outdated answer has arrived by the time its absence is
  // checked.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(screen.queryByText(/Fone de ouvido/)).toBeNull();
  await press(/^Cafeteira expressa/);
  await shown('ProductDetail');
});

// In the first case the accent goes, '&' becomes 'e', and '!' and the outer spaces are dropped. In
// the second '$' becomes 's', and both '_' and '--' become a single hyphen.
test.each([
  ['  Café & Leite! ', 'cafe e leite'],
  ['(Promo$ão) 50_60--70?', 'promosao 50-60-70'],
])('the search term %j is sent as %j', (typed, asked) => expect(normalizeSearchTerm(typed)).toBe(asked));
