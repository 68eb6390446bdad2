import { fireEvent, screen } from '@testing-library/react';

import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { changeShownQuantity } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { checkStoreSchedule } from '@/features/stores/storeFinder/actions';
import { isPickUp } from '@/models/StoreDeliveryModel';

import { cartIsSettled, enterShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { confirm } from './saved/actions';

// A home that shows nothing but the cart.
vi.mock('@/features/shops/storeHome/screens/StoreHomeScreenConnected', async () => {
  const { withCart } = await import('@/features/checkout/cart/sheet/withCart');
  return { StoreHomeScreenConnected: withCart(() => null) };
});

const sandbox = useSandbox();
const app = testApp(sandbox);

test("for a picked-up order only the address for a seller's goods can be changed", async () => {
  await enterShop(app);
  await vi.waitFor(() => expect(app.state().store.storesDriveThru.length).toBeGreaterThan(0));
  app.dispatch(checkStoreSchedule(app.state().store.storesDriveThru[0]!));
  await vi.waitFor(() => expect(isPickUp(app.state().deliveryOptionsSelect.selected)).toBe(true));
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await app.shown(ECOM_STACK.SCREEN.HOME);
  const { id, offers } = sandbox.world.products.all.find((product) => product.offers[0]!.seller)!;
  const sellerId = offers[0]!.seller!.id;
  app.dispatch(changeShownQuantity({ product: { id, stock: true, sellerId }, step: 1 }));
  await cartIsSettled(app);

  fireEvent.click(await screen.findByTestId('checkout:home:cartFooter'));
  fireEvent.click(await screen.findByRole('button', { name: /^Alterar Endereço/i }));
  await app.shown(ECOM_STACK.SCREEN.MY_ADDRESSES);
  expect(getCurrentRoute()?.params).toMatchObject({ isDriveThru: true });

  const home = app.state().addresses.addresses.find(({ name }) => name === 'Cadastral')!;
  app.dispatch(confirm(home, true));
  await vi.waitFor(() => expect(app.state().cart.actual!.getBasket(sellerId)!.addressId).toBe(home.id));
  expect(isPickUp(app.state().deliveryOptions.deliveryOption)).toBe(true);
  expect(app.screen()).toBe('ecommerce:home');
});
