/*
 * Renders the empty cart once for each listed shop, with the real shop and cart reducers, and
 * expects an SVG of width 132 each time.
 */
import { ecomCore } from '@/features/ecomCore';
import { setCurrentEcom } from '@/features/ecomCore/actions';

import { cart } from '..';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { CartEmpty } from './CartEmpty';

// The empty cart's way back to the shop is replaced by a function that does nothing, so no
// navigation is needed.
vi.mock('@/features/department/useBackToShopNavigation', () => ({ useBackToShopNavigation: () => () => {} }));

const app = testApp(useSandbox(), [ecomCore, cart]);

test('the empty cart of every store has its picture', () => {
  for (const shop of ['ecom', 'adega', 'samehour', 'cozivo'] as const) {
    app.dispatch(setCurrentEcom(shop));
    const { container, unmount } = app.draw(<CartEmpty closeCart={() => {}} />);
    // The shop's name is the assertion's message, so a failure inside the loop tells which one has
    // no picture.
    expect(container.querySelector('svg[width="132"]'), shop).not.toBeNull();
    unmount();
  }
});
