/*
 * Runs the app in a sandbox, moves between its fidelity and ecommerce tabs, and checks what
 * happens each time the customer comes back to the store home. The helpers share one app, whose
 * state and recorded actions the assertions read.
 */
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { createSuccess } from '@/features/cart/actions';
import { confirmDeliveryOption } from '@/features/deliveryOptions/actions';
import { setRedoPurchaseOrder } from '@/features/myOrders/actions';
import { BasketGroup } from '@/models/BasketGroup';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);
const HOME = 'ecommerce:home';
/**
 * Looks through all recorded actions, so an unwanted second request would show up as an extra
 * entry.
 */
const asked = (type: string) => app.actions.filter((action) => action.type === type);
/**
 * The wait for 'Início' makes sure that the other tab is showing before the jump back; otherwise
 * the home might never be left.
 */
const goAndReturn = async () => {
  jumpToFidelity();
  await app.shown('Início');
  jumpToEcom();
};

test("each return to the home hands over what waits, and asks for the delivery of another store's cart", async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  jumpToEcom();
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.selected).toBeTruthy());
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await app.shown(HOME);

  // "Recomprar" in the orders, while this home lay in its tab.
  app.dispatch(setRedoPurchaseOrder('4711', null));
  await goAndReturn();
  await vi.waitFor(() => expect(asked('CART.REDO_PURCHASE')).toMatchObject([{ payload: { orderId: '4711' } }]));
  // The id has to be gone after its use, or the next return would request the same purchase again.
  expect(app.state().myOrders.redoPurchaseOrderId).toBeNull();

  // Meanwhile the wine store has made the cart its own.
  app.dispatch(createSuccess(new BasketGroup({ id: 99, version: 1, storeTypeUrl: 'adega', baskets: [] })));
  await goAndReturn();
  await app.shown('ecommerce:modo-entrega');
});
