/*
 * Checks the bag and feature reducers by calling them directly, and the saving of features through
 * orbyStore and the device's storage. The reducer tests build their state from undefined, so they
 * don't depend on each other. The last test changes the shared store, so its steps build on one
 * another.
 */
import { partnerStorage } from '../services/partnerStorage';
import { bag, type BagAction, type BagItem, BagTypes, removeItemFromCart, updateItemsFromCart } from './bag';
import { configFeatureReducer, loadConfigFeatureFailure, loadConfigFeatureSuccess } from './configFeature';
import { orbyStore } from './orbyStore';
import { persistFeatures } from './persistFeatures';

const item = (commerceItemId: string) => ({ commerceItemId }) as BagItem;
const cart = { items: ['a', 'b', 'c'].map(item), orbySaleAmount: 5980, numberOfItems: 3 };
const run = (...actions: BagAction[]) => actions.reduce<ReturnType<typeof bag> | undefined>(bag, undefined)!;

test('lists the newest prize first, with the totals', () => {
  const full = run({ type: BagTypes.LOAD_CART }, { type: BagTypes.LOAD_CART_SUCCESS, payload: { data: cart } });
  expect(full).toMatchObject({ amount: 5980, cartAmount: 5980, numbersOfItems: 3, loading: false });
  // The cart arrives as a, b, c, and the reducer turns the order round.
  expect(full.data.map(({ commerceItemId }) => commerceItemId)).toEqual(['c', 'b', 'a']);
  expect(bag(full, { type: BagTypes.CLEAR_CART })).toEqual(run({ type: BagTypes.CLEAR_CART }));
});

test.each<BagAction>([
  { type: BagTypes.LOAD_CART_SUCCESS, payload: { data: cart } },
  { type: BagTypes.LOAD_CART_FAILURE },
  { type: BagTypes.UPDATE_ITEM_FROM_CART_SUCCESS, payload: cart },
  { type: BagTypes.REMOVE_ITEM_FROM_CART_FAILURE },
])('is idle after $type', (end) => {
  // Sets all three busy flags at once. Each ending action must therefore also reset flags that
  // belong to other requests: a failed removal ends the loading too.
  const busy = run(removeItemFromCart('b'), updateItemsFromCart({ id: 'a', quantity: 2 }), {
    type: BagTypes.LOAD_CART,
  });
  expect(busy).toMatchObject({ loading: true, isDeleting: true, isUpdating: true, idItemUpdated: 'a' });
  expect(bag(busy, end)).toMatchObject({ loading: false, isDeleting: false, isUpdating: false });
});

test('reads the embedded features, and keeps them after a failure', () => {
  const features = (...config: { key: string; value: unknown }[]) =>
    configFeatureReducer(undefined, loadConfigFeatureSuccess({ config }));
  // The tests run embedded, so the entry without the suffix is ignored and the default true
  // remains.
  expect(features({ key: 'multItens', value: false }).configFeature.multItens).toBe(true);
  const off = features({ key: 'multItens-embedded', value: false }, { key: 'cripto', value: 1 });
  // toEqual ignores undefined fields, so taxReceipt needn't be listed.
  expect(off.configFeature).toEqual({ multItens: false, mgm: false, affiliates: false, cripto: true });
  expect(configFeatureReducer(off, loadConfigFeatureFailure())).toEqual({ ...off, error: true });
});

test('restores the saved features, and ignores unreadable ones', async () => {
  // The closing brace is missing, so JSON.parse throws and the flag keeps its default.
  await partnerStorage.set('@configFeature', '{"multItens":false');
  await persistFeatures(orbyStore).restored;
  const read = () => orbyStore.getState().configFeatureReducer.configFeature.multItens;
  expect(read()).toBe(true);
  await partnerStorage.set('@configFeature', '{"multItens":false}');
  await persistFeatures(orbyStore).restored;
  expect(read()).toBe(false);
  // An answer without a config gives the default flags in a new object, which the subscriber
  // saves. Nothing returns the promise of that write, so the test has to poll the storage.
  orbyStore.dispatch(loadConfigFeatureSuccess({}));
  await vi.waitFor(async () => expect(await partnerStorage.get('@configFeature')).toContain('"multItens":true'));
});
