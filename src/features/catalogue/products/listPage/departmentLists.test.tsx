/*
 * Runs the whole app against a sandbox server and checks the department lists in the same-hour
 * store. The tests press and scroll as a customer would, then compare the Redux state with what
 * the sandbox sells. One follows a sorted category through all its pages, the other checks that a
 * sort order doesn't survive leaving the best sellers.
 */
import { fireEvent, screen } from '@testing-library/react';

import { jumpToSameHour, pushToProductsListBestSeller } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { loadBestSellers } from '@/features/catalogue/bestSellers/actions';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * In milliseconds, in place of Testing Library's default of 1000, as a text may have to wait for
 * several requests.
 */
const patience = { timeout: 8000 };
const press = async (text: string | RegExp) => fireEvent.click(await screen.findByText(text, undefined, patience));
const sortBy = async (order: string) => {
  await press('Filtrar');
  await press(order);
};
/**
 * A missing name becomes an empty string, so that the result can be sorted and compared.
 */
const names = (products: readonly { readonly name?: string | null }[]) => products.map(({ name }) => name ?? '');
/** Tests have no layout: every list ends where it starts, so any scroll event loads more. */
function scroll() {
  // Climbs from the first card to the root and fires on each ancestor, so the test needn't know
  // which element is the scroll container. It throws if no product is shown yet.
  let around: Element | null = screen.getByTestId('checkout:product-list:0');
  while ((around = around.parentElement)) fireEvent.scroll(around);
}

// The order matters: the app must have reached its home screen before the store is switched, and
// the delivery option must be set before the jump, so that the store opens for store 101.
beforeEach(async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(setCurrentEcom('samehour'));
  app.dispatch(setDeliveryOption({ name: 'ENTREGA EXPRESS', storeId: 101 }));
  jumpToSameHour();
  await app.shown('Entrega');
});

test('a category stays sorted to its last page, and its subcategories open', async () => {
  // A function, since each call must read the current state and not the one from the start of the
  // test.
  const slice = () => app.state().search;
  app.dispatch(cleanPagedProductsData());
  app.dispatch(fetchPagedProducts({ categoryLink: '/cervejas-geladas' }));
  await app.shown('Lista Produtos');
  await sortBy('Z-A');
  // `waitFor` repeats the callback until it passes, and each failed attempt has scrolled once
  // more, so the pages load one after another.
  await vi.waitFor(() => {
    if (!slice().hasLoadedAllProducts) scroll();
    expect(slice().hasLoadedAllProducts).toBe(true);
  });
  // Both sides are sorted alike, so this compares which products arrived, without loss or repeats.
  // Their order is checked separately below.
  const sold = sandbox.world.products.departments.samehour[0]!.shelves.flatMap(({ products }) => products);
  const sorted = names(slice().productsList);
  expect(sorted.toSorted()).toEqual(
    sold
      .filter((one) => sandbox.world.products.isSoldIn(one, '101'))
      .map(({ name }) => name)
      .toSorted(),
  );
  // Compares in Portuguese order, where accented letters stand next to their plain ones; a plain
  // sort would put them after z.
  expect(sorted).toEqual(sorted.toSorted((one, other) => other.localeCompare(one, 'pt-BR')));

  // The pattern with the bracket matches a row of the panel, whose text ends in the number of
  // products.
  await press('Cervejas geladas');
  await press(/^Destilados \(/);
  await vi.waitFor(() => expect(slice().crumbs.map(({ name }) => name)).toEqual(['Cervejas geladas', 'Destilados']));
});

test('best sellers open in their default order, whatever the last visit selected', async () => {
  const slice = () => app.state().bestSellers;
  // Waits until page 0 is the last one loaded and no request runs, so the names belong to a
  // finished first page.
  const settled = () =>
    vi.waitFor(() => {
      expect(slice()).toMatchObject({ isFetchingMoreBestSellers: false, lastFetchedPageBestSeller: 0 });
      return names(slice().bestSeller);
    });
  // Loads the list without a sort order, to have the default order for comparison.
  app.dispatch(loadBestSellers('', undefined, 12));
  const first = await settled();
  pushToProductsListBestSeller();
  await press('Zure vendidos');
  await sortBy('Maior Preço');
  // The old page also counts as settled until the new request starts, so the comparison is
  // repeated until the names differ.
  await vi.waitFor(async () => expect(await settled()).not.toEqual(first));
  // Screens below in the stack stay mounted with their own back buttons; the last one belongs to
  // the top screen.
  fireEvent.click(screen.getAllByTestId('topBar:back-button').at(-1)!);
  await app.shown('Entrega');
  // Nothing is opened again here: leaving the changed list has to bring the default order back
  // into the state.
  await vi.waitFor(async () => expect(await settled()).toEqual(first));
});
