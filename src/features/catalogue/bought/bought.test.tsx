/*
 * Follows one signed-in customer through the bought products, and each step builds on the state
 * that the one before it left. The list opens in the grocery store, outlives a failed refresh, is
 * emptied by a change of store and finally opens in the wine store.
 */
import { jumpToAdega } from '@/core/navigation/adegaStack';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { servingStoreChanged } from '@/features/catalogue/categories/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchBoughtProducts } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const slice = () => app.state().bought;
const loaded = () => vi.waitFor(() => expect(slice().isLoadingBoughtProducts).toBe(false));

test("the most bought products open with today's prices", async () => {
  await app.signIn();
  await app.start();
  // The price request takes the customer's `ruvix` flag, so the customer has to be loaded first.
  await vi.waitFor(() => expect(app.state().user.user?.ruvix).toBe(true));

  app.dispatch(setCurrentEcom('ecom'));
  jumpToEcom();
  await app.shown('ecommerce:modo-entrega');
  app.dispatch(fetchBoughtProducts());
  await app.shown('ecommerce:ja-comprei');
  await loaded();
  const [first] = slice().boughtProducts;
  const [customerId = ''] = sandbox.world.bought.keys();
  expect(slice().boughtProducts).toHaveLength(10);
  // The first product has to be the first one in the sandbox's own record of purchases.
  expect(first).toMatchObject({ id: sandbox.world.bought.get(customerId)?.[0], validOnStore: true });
  expect(first?.sellPrice).toBeGreaterThan(0);

  // A failed request keeps the loaded list.
  sandbox.fail('/api/ecommerce/:brand/v3/products/:department/skuLivePrice');
  app.dispatch(fetchBoughtProducts());
  await loaded();
  expect(slice().boughtProducts).toHaveLength(10);
  // Another store has other prices, so the list is dropped.
  app.dispatch(servingStoreChanged(102));
  // The price request still fails here, so nothing refills the emptied list.
  app.dispatch(fetchBoughtProducts());
  await loaded();
  expect(slice()).toMatchObject({ boughtProducts: [], hasFailed: true });
  sandbox.heal();

  app.dispatch(setCurrentEcom('adega'));
  jumpToAdega();
  // Makes sure that the grocery store's screen is gone before the wine store's is awaited.
  await vi.waitFor(() => expect(app.screen()).not.toBe('ecommerce:ja-comprei'));
  app.dispatch(fetchBoughtProducts());
  await app.shown('Ja Comprei');
  await loaded();
  // One request of each kind shows that both steps used the wine store's department.
  for (const request of ['products/adega/recents', 'products/adega/skuLivePrice']) {
    expect(sandbox.requests(request)).toHaveLength(1);
  }
});
