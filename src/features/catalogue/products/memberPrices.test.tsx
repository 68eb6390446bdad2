/*
 * Checks against the sandbox that subcategory products and offers carry the non-member price when
 * the customer's account is outside the programme.
 */
import { fetchSubCategoriesWithSubProducts } from '@/features/catalogue/categories/actions';
import { loadOffers } from '@/features/catalogue/offers/actions';

import { unitPrice } from '../../../../sandbox/prices.ts';
import { openShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);

test('customers outside the programme see the prices that they pay', async () => {
  // Set before `openShop`, after which the state already holds the customer.
  sandbox.world.accounts.byCpf('52998224725')!.ruvix = false;
  await openShop(app);
  expect(app.state().user.user?.ruvix).toBe(false);
  const { categories } = app.state().categories;
  app.dispatch(fetchSubCategoriesWithSubProducts(categories[0]!));
  app.dispatch(loadOffers(null, -1, 15, ''));
  const shown = () => [
    ...app.state().categories.subCategoriesWithProducts.flatMap(({ productsList }) => productsList),
    ...app.state().offers.offer,
  ];
  // Both lists must have arrived, since the comparison below would also pass if nothing was shown.
  await vi.waitFor(() => expect(app.state().offers.offer.length).toBeGreaterThan(0));
  await vi.waitFor(() => expect(app.state().categories.subCategoriesWithProducts).not.toEqual([]));
  // `unitPrice` counts in hundredths: 1299 corresponds to a `sellPrice` of 12.99.
  const paid = (id: number) => unitPrice(sandbox.world.products.byId(id)!.offers[0]!, false) / 100;
  expect(shown().map(({ id, sellPrice }) => [id, sellPrice])).toEqual(shown().map(({ id }) => [id, paid(id)]));
});
