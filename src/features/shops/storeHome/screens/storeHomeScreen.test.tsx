import { act, screen } from '@testing-library/react';

import { NavigationAnalytics } from '@/analytics/events/NavigationAnalytics';
import { BasketGroup } from '@/core/models/BasketGroup';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { popToTop } from '@/core/navigation/navigate';
import { fetchPagedProducts } from '@/features/catalogue/search/actions';
import { createSuccess } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { setRedoPurchaseOrder } from '@/features/orders/myOrders/actions';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);
const HOME = 'ecommerce:home';
const DELIVERY = 'ecommerce:modo-entrega';
const asked = (type: string) => app.actions.filter((action) => action.type === type);
const goAndReturn = async () => {
  jumpToFidelity();
  await app.shown('Início');
  jumpToEcom();
};

test("the home opens no late category, continues a waiting repurchase, and asks for a delivery when the cart is another shop's", async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  jumpToEcom();
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.selected).toBeTruthy());
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await app.shown(HOME);
  await screen.findByTestId('store:home:delivery');

  // A category that loads after the customer has gone back must not open over the choice of delivery.
  sandbox.fail('GET /api/ecommerce/:brand/categoria/:department/*', { delayMs: 300 });
  app.dispatch(fetchPagedProducts({ categoryLink: '/limpeza' }));
  act(popToTop);
  await app.shown(DELIVERY);
  await sandbox.answered();
  expect(app.screen()).toBe(DELIVERY);
  sandbox.heal();
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await app.shown(HOME);

  // The cached page ends its load at once, which counts as another view of the home.
  const report = vi.spyOn(NavigationAnalytics, 'openScreen');
  onTestFinished(() => report.mockRestore());
  const views = () => report.mock.calls.filter(([{ screenName }]) => screenName.endsWith(HOME));
  await goAndReturn();
  await vi.waitFor(() => expect(views()).toHaveLength(1));

  // "Recomprar" was pressed in the orders while this home stayed mounted in its tab.
  app.dispatch(setRedoPurchaseOrder('4711', null));
  await goAndReturn();
  await vi.waitFor(() => expect(asked('CART.REDO_PURCHASE')).toMatchObject([{ payload: { orderId: '4711' } }]));
  expect(app.state().myOrders.redoPurchaseOrderId).toBeNull();

  // The wine store has replaced the cart meanwhile.
  app.dispatch(createSuccess(new BasketGroup({ id: 99, version: 1, storeTypeUrl: 'adega', baskets: [] })));
  await goAndReturn();
  await app.shown(DELIVERY);
});
