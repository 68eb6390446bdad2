/*
 * Runs the whole app against a sandbox server and checks the filters, the analytics and the offers
 * of the grocery lists. Actions and presses go in at one end; the tests then wait for crumbs,
 * products or tracked events to settle. `openShop` prepares the shop before each test, and the
 * helpers below press texts and open filter groups.
 */
import { fireEvent, screen } from '@testing-library/react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { pushToProductsListOffer } from '@/core/navigation/ecomStack';
import { goBack } from '@/core/navigation/navigate';
import { fetchLoggedUser } from '@/features/account/customer/actions';
import { loadOffers } from '@/features/catalogue/offers/actions';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';

import { openShop } from '../../../../../test/openShop';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { trackedEvents } from '../../../../../test/trackedEvents';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Takes the last match, since the same text may also stand on a screen further down the stack.
 */
const press = async (text: string | RegExp) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);
const box = (name: RegExp) => screen.findByRole('checkbox', { name });
/**
 * A group may still be open from an earlier visit to the filters. Its title is pressed just when
 * no checkbox is there, as another press could close it.
 */
const openGroup = async (title: string) => {
  await press('Filtrar');
  if (screen.queryAllByRole('checkbox').length === 0) await press(title);
};
beforeEach(() => openShop(app));

test('a subcategory ticked among the filters can be unticked, and goes when they are cleared', async () => {
  const crumbs = () => app.state().search.crumbs.map(({ name }) => name);
  // Compares the whole path, so a crumb too many fails as well.
  const arrivedAt = (...names: string[]) => vi.waitFor(() => expect(crumbs()).toEqual(names));
  // Clears the previous products first, so that the list starts anew with this category.
  const open = async (categoryLink: string) => {
    app.dispatch(cleanPagedProductsData());
    app.dispatch(fetchPagedProducts({ categoryLink }));
    await app.shown('ecommerce:categoria');
  };
  await open('/mercearia');
  // Two ways to undo, unticking the box and clearing all filters. Each round ends at Mercearia
  // alone, where the next one begins.
  for (const undo of [async () => fireEvent.click(await box(/^Conservas/)), () => press('LIMPAR FILTROS')]) {
    await openGroup('Categoria');
    fireEvent.click(await box(/^Conservas/));
    await arrivedAt('Mercearia', 'Conservas');
    await openGroup('Categoria');
    await undo();
    await arrivedAt('Mercearia');
  }

  // On a list that was opened with the subcategory, pressing it leads to the parent category.
  await open('/mercearia/conservas');
  // Here the subcategory comes from the link and was never ticked, so there is no tick to take
  // back: the way out is the link of the crumb before it.
  await arrivedAt('Mercearia', 'Conservas');
  await openGroup('Categoria');
  fireEvent.click(await box(/^Conservas/));
  await arrivedAt('Mercearia');
});

test('a list is reported once when it opens, and with its filter when the customer returns', async () => {
  // Waits until analytics knows the customer before the list opens, so that the reports counted
  // below can all come through.
  const known = vi.fn();
  onTestFinished(AnalyticsService.initializeListener(known));
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(known).toHaveBeenCalled());
  // Reads the tracked events anew on each call and keeps those of product lists.
  const reports = async () =>
    (await trackedEvents(sandbox, 'firebase')).filter(({ event }) => event === 'list_product');
  app.dispatch(fetchPagedProducts({ categoryLink: '/mercearia' }));
  await app.shown('ecommerce:categoria');
  await screen.findByTestId('checkout:product-list:0');
  // An array given to `toMatchObject` must also match in length, so this proves that there is
  // exactly one report.
  expect(await reports()).toMatchObject([{ payload: { category: '/mercearia' } }]);

  await openGroup('Marca');
  fireEvent.click(await box(/^Campo Belo/));
  // Ticking a brand reloads the list, which makes the second report.
  await vi.waitFor(async () => expect(await reports()).toHaveLength(2));
  fireEvent.click(await screen.findByTestId('checkout:product-list:0'));
  await app.shown('ecommerce:produto');
  goBack();
  // Coming back from the product page makes the third report, although the customer chose nothing
  // new.
  await vi.waitFor(async () => expect(await reports()).toHaveLength(3));
  const { payload } = (await reports()).at(-1)!;
  // The query after the path shows that the filter is still part of the reported list.
  expect(payload).toMatchObject({ category: expect.stringMatching(/^\/mercearia\?/), isCurrent: true });
  expect(payload.fl).not.toEqual([]);
});

test('a category selected among the offers filters them instead of opening its page', async () => {
  // The option has both a filter in `url` and a page in `uiLink`. The test tells by the brand
  // which of the two was followed.
  const navItemList = [{ title: 'Frutas', number: 1, enable: true, url: '?ftr=d:marca:pomar', uiLink: '/frutas' }];
  const content = {
    products: [{ id: 1, name: 'Café' }],
    totalPages: 1,
    sideBarMenu: { navList: [{ id: 'categoria', title: 'Categoria', navItemList }] },
  };
  // Replaces one response with a successful one of its own. With `times` at 1 the filtered request
  // after it gets the sandbox's normal answer.
  sandbox.fail('GET /api/ecommerce/:brand/products/list/ofertas', { status: 200, body: { content }, times: 1 });
  app.dispatch(loadOffers(null, -1, 15, ''));
  pushToProductsListOffer();
  await screen.findByText('Frutas (1)');
  // Opens the panel, in which the subcategory is pressed next.
  await press('Ofertas');
  await press('Frutas (1)');
  const brands = () => app.state().offers.offer.map(({ brand }) => brand);
  // The set reduces the brands to the distinct ones. The product from the replaced response names
  // no brand, so the check can't pass before the filtered offers arrive.
  await vi.waitFor(() => expect([...new Set(brands())]).toEqual(['Pomar']), { timeout: 5000 });
});
