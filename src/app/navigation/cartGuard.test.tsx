/*
 * Walks one signed-in customer through two stores and checks that each screen appears only with
 * its own store's deliveries and cart. The steps build on each other: every switch starts from the
 * cart and deliveries that the step before left in the state.
 */
import { fireEvent, screen } from '@testing-library/react';

import settings from '#settings';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { redirectDeepLink } from '@/core/links/actions';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { jumpTo } from '@/core/navigation/navigate';
import { TAB } from '@/core/navigation/rootRoutes';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Only dispatches the link; the caller has to wait for the screen it leads to.
 */
const openLink = (path: string) => app.dispatch(redirectDeepLink(`https://${settings.URL_SITE}/${path}`));
/**
 * Waits for the store's own deliveries before pressing the button, since the state may still hold
 * those of the store visited before.
 */
const confirmDelivery = async (delivery: string, store: string) => {
  await app.shown(delivery);
  await vi.waitFor(() => expect(app.state().deliveryOptions.lastFetchDepartment).toBe(store));
  // A missing or disabled button throws before the click, so the attempts repeat until one click
  // gets through.
  await vi.waitFor(() => {
    const button = screen.getByRole('button', { name: 'CONTINUAR' });
    expect(button.getAttribute('aria-disabled')).not.toBe('true');
    fireEvent.click(button);
  });
  // Returning only once the cart belongs to `store` keeps the next step from starting with the old
  // one.
  await vi.waitFor(() => expect(app.state().cart.actual?.storeTypeUrl).toBe(store));
};

test("screens of one store never add products to another store's cart", async () => {
  await app.signIn();
  await app.start();
  openLink('produto/5021');
  await confirmDelivery('ecommerce:modo-entrega', 'ecom');
  await app.shown('ecommerce:produto');

  openLink('samehour');
  await confirmDelivery(SAME_HOUR_STACK.SCREEN.DELIVERY, 'samehour');
  await app.shown(SAME_HOUR_STACK.SCREEN.HOME);
  // Looking at an order of the grocery store stops the other store's cart; coming back restarts it.
  jumpTo(TAB.TAB_MY_ORDERS);
  await app.shown(TAB.TAB_MY_ORDERS);
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.STORE));
  jumpToSameHour();
  await app.shown(SAME_HOUR_STACK.SCREEN.HOME);
  await vi.waitFor(() => expect(app.state().ecomCore.currentRunning).toBe(ZOVEcomTypeEnum.SAME_HOUR));

  // Its deliveries were replaced by the grocery store's.
  jumpToEcom();
  // The customer has to choose a delivery again instead of landing on the store's home.
  await app.shown('ecommerce:modo-entrega');
  await vi.waitFor(() => expect(app.state().deliveryOptions.lastFetchDepartment).toBe('ecom'));
  openLink('samehour');
  await confirmDelivery(SAME_HOUR_STACK.SCREEN.DELIVERY, 'samehour');
  await app.shown(SAME_HOUR_STACK.SCREEN.HOME);

  // A link into the grocery store waits until its cart is loaded.
  openLink('ecom/produto/5021');
  await confirmDelivery('ecommerce:modo-entrega', 'ecom');
  await app.shown('ecommerce:produto');
});
