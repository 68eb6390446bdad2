/*
 * Runs the app in a sandbox, switches it to the wine store and checks search results by product
 * name, both without and with a filter.
 */
import { jumpToAdega } from '@/core/navigation/adegaStack';
import { setCurrentEcom } from '@/core/shop/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchProducts } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);

test('the wine store finds only what it sells, also with filters', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(setCurrentEcom('adega'));
  jumpToAdega();
  // The searches must wait for the wine store's own store to be selected, since they depend on the
  // current shop.
  await vi.waitFor(() => expect(app.state().deliveryOptions.deliveryOption?.storeId).toBe(101));
  const search = async (searchTerm: string, more: object = {}) => {
    app.dispatch(fetchProducts({ searchTerm, quantity: 10, cleanLastResults: true, ...more }));
    // `currentPage` is 2 once the first page has been added. Comparing the term as well keeps the
    // previous search's final state from passing.
    const end = { isLoadingSearch: false, lastSearchTerm: searchTerm, currentPage: 2 };
    await vi.waitFor(() => expect(app.state().search).toMatchObject(end));
    return app.state().search.searchResult.map(({ name }) => name);
  };
  expect(await search('queijo')).toEqual([]);
  const searchFilters = [{ id: 'argentina', name: 'Argentina', count: 1, parentId: 'pais' }];
  expect(await search('vinho', { searchFilters })).toEqual(Array(3).fill(expect.stringContaining('Malbec')));
});
