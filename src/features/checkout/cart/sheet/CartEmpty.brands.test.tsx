/*
 * Draws the empty cart under four shop settings in turn and checks that each finds its picture,
 * since the icon depends on the running shop.
 */
import { NavigationContext } from '@react-navigation/native';

import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';

import { cart } from '..';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { CartEmpty } from './CartEmpty';

const app = testApp(useSandbox(), [ecomCore, cart]);

test('the empty cart of every store has its picture', () => {
  for (const shop of ['ecom', 'adega', 'samehour', 'cozivo'] as const) {
    app.dispatch(setCurrentEcom(shop));
    const { container, unmount } = app.draw(
      <NavigationContext.Provider value={{} as never}>
        <CartEmpty closeCart={() => {}} />
      </NavigationContext.Provider>,
    );
    expect(container.querySelector('svg[width="132"]'), shop).not.toBeNull();
    // Removes the cart before the next shop is set, so that each pass starts with a fresh one.
    unmount();
  }
});
