/*
 * Checks how often the product page requests freight while units are added, and which quotes a
 * screen reader announces.
 */
import { fireEvent, screen } from '@testing-library/react';

import { searchStoreProductById } from '@/core/shop/requests';

import { cartIsSettled, openShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);
const TELEVISION = 13001;

test('the freight of more units is requested once they are in the cart, not with each press', async () => {
  await openShop(app);
  app.dispatch(searchStoreProductById({ productId: TELEVISION }));
  const plus = await screen.findByTestId('checkout:product:product-detail:icon-plus');
  const quotes = () => sandbox.requests('quote').length;
  await vi.waitFor(() => expect(quotes()).toBe(1));
  // The first quote has to end before the presses, or the later wait could mistake it for the
  // second.
  await vi.waitFor(() => expect(app.state().schedule.isPDPDeliveryOptionsLoading).toBe(false));
  for (let i = 0; i < 4; i++) fireEvent.click(plus);
  await cartIsSettled(app);
  await vi.waitFor(() => expect(app.state().schedule.isPDPDeliveryOptionsLoading).toBe(false));
  // Four presses add one request to the first, so the count is 2 and not 5.
  expect(quotes()).toBe(2);

  // Quotes requested by the page are silent; the customer's own request is announced.
  const spoken = () => document.getElementById('announcements')?.textContent ?? '';
  expect(spoken()).not.toContain('R$');
  // From here the request is the customer's own, so its price has to appear among the
  // announcements.
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  await vi.waitFor(() => expect(spoken()).toMatch(/R\$ \d|Grátis/));
});
