import { jumpToEcom } from '@/core/navigation/ecomStack';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';

import type { testApp } from './testApp';

type App = ReturnType<typeof testApp>;

/** Waits until no presses are debounced and no request changes the cart. */
export const cartIsSettled = (app: App) =>
  vi.waitFor(() => {
    const { cart } = app.state();
    expect(cart.shownQuantities).toEqual({});
    expect(cart).toMatchObject({ isLoading: false, isAdding: false, isRedirectingToPayment: false });
  });

/** Waits for this number of delivery options, selects the one with this name or the first, and opens the shop. */
export async function chooseDelivery(app: App, count: number, name?: string) {
  const offered = { isLoading: false, options: { length: count } };
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect).toMatchObject(offered));
  const { options, selected } = app.state().deliveryOptionsSelect;
  app.dispatch(confirmDeliveryOption({ option: options.find((one) => one.name === name) ?? selected! }));
  await vi.waitFor(() => expect(app.state().cart.actual?.version).toBeGreaterThan(1));
  await cartIsSettled(app);
}

/** Signs in and opens the grocery store's choice of delivery. */
export async function enterShop(app: App, cpf?: string) {
  await app.signIn(cpf);
  await app.start();
  await app.shown('Início');
  jumpToEcom();
  await app.shown('ecommerce:modo-entrega');
}

/** Opens the grocery store with an empty cart and a chosen delivery. */
export async function openShop(
  app: App,
  { cpf, delivery }: { readonly cpf?: string; readonly delivery?: string } = {},
) {
  await enterShop(app, cpf);
  await vi.waitFor(() => expect(app.state().stomp.settings.isClientConnected).toBe(true));
  await chooseDelivery(app, 4, delivery);
}
