/*
 * Checks that switching stores in the middle of cart changes mixes up nothing. Two responses are
 * held back while a third change is still pending, then the wine store is opened. The first
 * store's cart must receive all the changes, and the responses that arrive late must leave the
 * wine store's cart alone.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { setCurrentEcom } from '@/core/shop/actions';
import { loadLatest } from '@/features/checkout/address/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';

import { cartIsSettled, openShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { changeShownQuantity, deleteProduct, replaceCart } from './actions';

const BANANA = 1001;
const SOAP = 10001;
const BASKETS = '/api/ecommerce/:brand/v2/baskets';

const sandbox = useSandbox();
const app = testApp(sandbox);
const press = (id: number, step: number) => app.dispatch(changeShownQuantity({ product: { id, stock: true }, step }));
/**
 * Reads the sandbox server's baskets instead of the app's state, as pairs of product id and
 * quantity.
 */
const linesIn = (store: string) =>
  [...sandbox.world.baskets.groups.values()]
    .filter(({ department }) => department === store)
    .flatMap(({ baskets }) => baskets.flatMap(({ lines }) => lines))
    .map(({ product, quantity }) => [product.id, quantity]);
const changes = () => sandbox.requests('/products').length;

async function openWineStore() {
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
  // The cart in the state has meanwhile changed on another device.
  const held = app.state().cart.actual!;
  // One version higher, so it counts as newer than the held cart.
  app.dispatch(replaceCart(Object.assign({}, held, { version: held.version! + 1 })));
  app.dispatch(loadLatest());
  const offered = { isLoading: false, options: { length: 2 } };
  // Confirming needs a selected option, which exists only once the options have loaded.
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect).toMatchObject(offered));
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await vi.waitFor(() => expect(app.state().cart.actual?.storeTypeUrl).toBe('adega'));
}

test("pending presses reach their own store's cart, and late responses do not replace the next store's", async () => {
  await openShop(app);
  press(BANANA, 1);
  press(SOAP, 1);
  await cartIsSettled(app);
  // Drops toasts from the preparation, so that the check at the end sees only those of the switch.
  app.toasts.length = 0;

  const asked = changes();
  sandbox.fail(`POST ${BASKETS}/:group/products`, { holdMs: 1500, times: 1 });
  sandbox.fail(`PATCH ${BASKETS}/:group/products/${SOAP}`, { holdMs: 4000, times: 1 });
  press(BANANA, 1);
  app.dispatch(deleteProduct({ id: SOAP }));
  // Both requests must be under way first; the next press then has to wait and is still unsent
  // when the store changes.
  await vi.waitFor(() => expect(changes()).toBe(asked + 2));
  press(BANANA, 1);
  await openWineStore();
  // One banana from the preparation, one in the held request and the pending one make 3. The soap
  // is gone.
  expect(linesIn('ecom')).toEqual([[BANANA, 3]]);

  // The removal's response is held longest. Only after it has been handled do the checks below
  // prove anything.
  await vi.waitFor(() =>
    expect(app.actions.filter(({ type }) => type === 'CART.REMOVE_PRODUCT_SUCCESS')).toHaveLength(1),
  );
  expect(app.state().cart.actual?.storeTypeUrl).toBe('adega');
  expect(linesIn('adega')).toEqual([]);
  expect(app.toasts).toEqual([]);
});
