/*
 * Runs the category reducers and sagas against a sandboxed server and checks the resulting state.
 * The tests dispatch the actions that screens and the cart would dispatch, wait for the loading
 * flags or lists to settle, then compare the slice. They cover the order of departments, a change
 * of store or shop during use, and requests that fail once. Shared helpers open a basket, choose
 * the serving store and read the names of the loaded blocks.
 */
import { BasketGroup } from '@/core/models/BasketGroup';
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { UserReducer } from '@/features/account/customer/UserReducer';
import { createSuccess, SELECT_SUCCESS } from '@/features/checkout/cart/actions';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { store } from '@/features/stores/storeFinder';

import { categories } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  fetchCategorieOrderCozivo,
  fetchCategoriesAdega,
  fetchCategoriesSameHour,
  fetchOrderCozivoSubcatProductsShowcase,
  fetchSubCategoriesWithSubProducts,
  type Showcase,
} from './actions';
import { selectNextDepartment } from './selectors';

const sandbox = useSandbox();
/**
 * Supplies only the user state, which loadAdegaCategories selects; the account sagas are left out,
 * so runSagas does nothing.
 */
const user = { reducers: { user: UserReducer }, runSagas() {} };
const app = testApp(sandbox, [user, ecomCore, deliveryOptions, store, categories]);
const slice = () => app.state().categories;
/**
 * Selecting a cart is what starts loadCategories, so the departments are there once this resolves.
 */
const openBasket = async () => {
  app.dispatch({ type: SELECT_SUCCESS });
  await vi.waitFor(() => expect(slice().categories.length).toBeGreaterThan(0));
};
/**
 * Only changes the delivery option. The loaded departments are dropped later, when the next
 * category load compares the stores.
 */
const serveFrom = (storeId: number) => app.dispatch(setDeliveryOption({ name: 'Convencional', storeId }));
/**
 * Blocks hold ids only, so names are looked up in the department list. Their order is the order of
 * loading, not that of the list.
 */
const blockNames = () =>
  slice().subCategoriesWithProducts.map(
    ({ categoryId }) => slice().categories.find((one) => one.id === categoryId)?.name,
  );
/** Requests the next department, as the home does when it is scrolled to its end. */
async function loadNext() {
  app.dispatch(fetchSubCategoriesWithSubProducts(selectNextDepartment(app.state())!));
  await vi.waitFor(() => expect(slice().isLoadingSubCategories).toBe(false));
}

// Starting from store 501 makes the later switch to 101 a real change of store.
beforeEach(() => serveFrom(501));

test('the home loads each department once and skips the empty ones', async () => {
  await openBasket();
  const [first, second, third, fourth] = slice().categories;
  expect(first).toMatchObject({ name: 'Hortifrúti', icon: expect.stringMatching(/svg$/) });
  // The customer opened the third department from the search.
  app.dispatch(fetchSubCategoriesWithSubProducts(third!));
  // A department opened out of turn becomes the first block; the later steps must not load it
  // again.
  await vi.waitFor(() => expect(blockNames()).toEqual([third!.name]));
  const path = 'GET /api/ecommerce/:brand/categoria/ecom/*';
  await loadNext();
  // The second department answers with no products. Loading the next one then tries the second,
  // records it as empty and goes on to the fourth in the same step, while the third is passed over
  // as already loaded.
  sandbox.fail(`GET /api/ecommerce/:brand/categoria/ecom${second!.uiLink}`, {
    status: 200,
    body: { content: { products: [] } },
  });
  await loadNext();
  expect(blockNames()).toEqual([third!.name, first!.name, fourth!.name]);
  // The first block belongs to the third department, hence its link as the parent link below.
  const [block] = slice().subCategoriesWithProducts;
  expect(block?.productsList).toHaveLength(10);
  expect(block?.subCategoriesList[0]).toMatchObject({ title: expect.any(String), parentLink: third!.uiLink });

  // A failure keeps the loaded departments, and the next attempt requests the same one.
  sandbox.fail(path, { status: 500, times: 1 });
  // Taken before the failing request, to compare with the choice after it.
  const next = selectNextDepartment(app.state());
  await loadNext();
  expect([blockNames().length, selectNextDepartment(app.state())]).toEqual([3, next]);

  // The footer sets the current shop repeatedly, which must not drop the departments.
  app.dispatch(setCurrentEcom('ecom'));
  expect(blockNames()).toHaveLength(3);
  serveFrom(101);
  app.dispatch({ type: SELECT_SUCCESS });
  // Checked without waiting: syncServingStore drops the blocks before loadCategories sends its
  // request. The department list is still there, so the next one is the first again.
  expect([blockNames(), selectNextDepartment(app.state())]).toEqual([[], first]);
});

test('products of the store before never join those of the new one', async () => {
  await openBasket();
  // The delay keeps the old store's products on their way until after the switch.
  sandbox.fail('GET /api/ecommerce/:brand/categoria/ecom/*', { delayMs: 300, times: 1 });
  app.dispatch(fetchSubCategoriesWithSubProducts(slice().categories[0]!));
  serveFrom(101);
  app.dispatch({ type: SELECT_SUCCESS });
  await vi.waitFor(() => expect(slice().isLoadingSubCategories).toBe(false));
  // Waits for the delayed answer too; otherwise the check below could pass before the late
  // products had a chance to arrive.
  await sandbox.answered();
  expect(blockNames()).toEqual([]);
});

test('the smaller stores get their categories with products', async () => {
  app.dispatch(fetchCategoriesAdega());
  // One banner for each of the three keys in loadAdegaCategories.
  await vi.waitFor(() => expect(slice().categoriesAdega).toHaveLength(3));
  expect(slice().categoriesAdega[0]?.categoryName).not.toContain('/');

  sandbox.fail('GET /api/ecommerce/:brand/categoria/samehour/*', { status: 500, times: 1 });
  app.dispatch(fetchCategoriesSameHour());
  await vi.waitFor(() => expect(slice().categoriesSameHour.length).toBeGreaterThan(1));
  const counts = slice().categoriesSameHour.map(({ products }) => products.length);
  // Exactly one category is without products, the one whose request failed; the others keep
  // theirs.
  expect(counts.filter((count) => count === 0)).toHaveLength(1);

  sandbox.fail('GET /api/ecommerce/:brand/categoria/cozivo/*', { status: 500, times: 1 });
  app.dispatch(fetchCategorieOrderCozivo('/encomendas'));
  // The flag is set by the dispatch itself, so it can be read without waiting. Below, it must fall
  // again even though the request fails.
  expect(slice().cozivo.isLoadingCategories).toBe(true);
  await vi.waitFor(() => expect(slice().cozivo.isLoadingCategories).toBe(false));
});

test('dishes are requested once; a failed subcategory keeps the others and is retried next time', async () => {
  app.dispatch(setCurrentEcom('cozivo'));
  await openBasket();
  // The cast gives the model the shape of a category with showcases, which the shop's own model is
  // expected to have at run time.
  const category = slice().categories[0] as unknown as { id: number; subCategory: readonly Showcase[] };
  const load = async () => {
    app.dispatch(fetchOrderCozivoSubcatProductsShowcase(category));
    await vi.waitFor(() => expect(slice().cozivo.isLoadingSubCategories).toBe(false));
    return slice().cozivo.subCategoriesWithProducts.filter(({ loaded }) => loaded).length;
  };
  const all = category.subCategory.length;
  const asked = () => sandbox.requests('/categoria/cozivo/').length;
  sandbox.fail('GET /api/ecommerce/:brand/categoria/cozivo/*', { status: 500, times: 1 });
  // With four subcategories, the first load sends four requests and gets three results, the second
  // sends only the missing one, making five, and the third sends none.
  expect(await load()).toBe(all - 1);
  expect(await load()).toBe(all);
  expect(asked()).toBe(all + 1);
  expect(await load()).toBe(all);
  expect(asked()).toBe(all + 1);
});

test('a cart of another store leaves no department behind that this one lacks', async () => {
  const names = () => slice().categories.map(({ name }) => name);
  const shopIn = (storeTypeUrl: 'samehour' | 'ecom') => {
    // The shop has to be set before the cart action, because loadCategories reads the current shop
    // when it starts.
    app.dispatch(setCurrentEcom(storeTypeUrl));
    app.dispatch(createSuccess(new BasketGroup({ id: 1, storeTypeUrl, baskets: [] })));
  };
  shopIn('samehour');
  await vi.waitFor(() => expect(names()).toContain('Cervejas geladas'));
  shopIn('ecom');
  // Read right after the switch, before any answer can arrive: the old shop's departments must
  // already be gone.
  expect(names()).toEqual([]);
  await vi.waitFor(() => expect(names()).toContain('Hortifrúti'));
});
