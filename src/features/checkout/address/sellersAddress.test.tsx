/*
 * Plays one purchase through the whole app: an order picked up at a store that also holds goods
 * from a marketplace seller. The store and the delivery option are chosen first, then a seller's
 * product goes into the cart, and the address list is opened from the cart twice. The first visit
 * picks a known address, the second saves a new one. After each, the seller's basket must carry
 * that address's id, and at the end the order must still be a pick-up.
 */
import { fireEvent, screen } from '@testing-library/react';

import { isPickUp } from '@/core/models/StoreDeliveryModel';
import { ECOM_STACK, pushToAddEditAddress } from '@/core/navigation/ecomStack';
import { getCurrentRoute } from '@/core/navigation/navigate';
import { changeShownQuantity } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { checkStoreSchedule } from '@/features/stores/storeFinder/actions';

import { cartIsSettled, enterShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { confirm, saveAddress } from './saved/actions';

// A home that shows nothing but the cart.
vi.mock('@/features/shops/storeHome/screens/StoreHomeScreenConnected', async () => {
  const { withCart } = await import('@/features/checkout/cart/sheet/withCart');
  return { StoreHomeScreenConnected: withCart(() => null) };
});

const sandbox = useSandbox();
const app = testApp(sandbox);

test("for a picked-up order only the address for a seller's goods can be changed", async () => {
  await enterShop(app);
  // The stores load asynchronously, and the next line takes the first one, so the list must not be
  // empty.
  await vi.waitFor(() => expect(app.state().store.storesDriveThru.length).toBeGreaterThan(0));
  app.dispatch(checkStoreSchedule(app.state().store.storesDriveThru[0]!));
  await vi.waitFor(() => expect(isPickUp(app.state().deliveryOptionsSelect.selected)).toBe(true));
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await app.shown(ECOM_STACK.SCREEN.HOME);
  // Picks a product whose first offer comes from a seller, because the test is about the address
  // of such goods.
  const { id, offers } = sandbox.world.products.all.find((product) => product.offers[0]!.seller)!;
  const sellerId = offers[0]!.seller!.id;
  app.dispatch(changeShownQuantity({ product: { id, stock: true, sellerId }, step: 1 }));
  await cartIsSettled(app);

  fireEvent.click(await screen.findByTestId('checkout:home:cartFooter'));
  const openAddresses = async () => {
    fireEvent.click(await screen.findByRole('button', { name: /^Alterar Endereço/i }));
    await app.shown(ECOM_STACK.SCREEN.MY_ADDRESSES);
  };
  await openAddresses();
  expect(getCurrentRoute()?.params).toMatchObject({ isDriveThru: true });

  // Read afresh on each call, since the reducer swaps the cart object and `waitFor` must see the
  // new one.
  const sellersAddressId = () => app.state().cart.actual!.getBasket(sellerId)!.addressId;
  const home = app.state().addresses.addresses.find(({ name }) => name === 'Cadastral')!;
  app.dispatch(confirm(home, true));
  await vi.waitFor(() => expect(sellersAddressId()).toBe(home.id));

  // A new address is used at once.
  await openAddresses();
  pushToAddEditAddress(false);
  await app.shown(ECOM_STACK.SCREEN.ADD_EDIT_ADDRESS);
  // Dropping `id` leaves the data of a new address instead of a change to `home`.
  const { id: _id, ...data } = { ...home, name: 'Tia' };
  app.dispatch(saveAddress({ data, resolve() {}, reject: () => expect.unreachable() }));
  // The saved address is expected at the head of the list.
  await vi.waitFor(() => expect(sellersAddressId()).toBe(app.state().addresses.addresses[0]!.id));
  expect(isPickUp(app.state().deliveryOptions.deliveryOption)).toBe(true);
  expect(app.screen()).toBe('ecommerce:home');
});
