/*
 * Runs the app against a sandbox and checks that a store's home requests its data again once the
 * cart's delivery belongs to another store. Each case enters the shop through its delivery screen,
 * waits for the home and counts the requests per path. It then confirms a delivery with another
 * store id and expects each count to rise.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { jumpToSameHour, SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { navigateToEcom } from '@/core/shop/actions';
import { navigateToDeliveryScreen } from '@/features/checkout/cart/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
// Imported eagerly, so that the test doesn't wait for the lazy screens.
import '@/features/shops/wineStore/screens/AdegaHomeScreenConnected';
import '@/features/checkout/deliveryOptions/screens/AdegaDeliveryScreenConnected';
import '@/features/checkout/deliveryOptions/screens/DepartmentDeliveryScreenConnected';
import '@/features/shops/sameHour/screens/SameHourHomeScreenConnected';

import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';

const sandbox = useSandbox();
const app = testApp(sandbox);

// Each row gives the shop, the jump into its stack, the stack's screen names and the request paths
// that its home must repeat.
test.each([
  ['samehour', jumpToSameHour, SAME_HOUR_STACK.SCREEN, ['cervejas-geladas', 'aplicativo/promocoes', 'zure-vendidos']],
  ['adega', jumpToAdega, ADEGA_STACK.SCREEN, ['banner/adega/adega-home', 'navigates']],
] as const)(
  'the home of "%s" reloads when the cart gets a delivery from another store',
  async (ecom, jump, routes, paths) => {
    await app.signIn();
    await app.start();
    await app.shown('Início');
    app.dispatch(navigateToEcom(ecom));
    jump();
    await app.shown(routes.DELIVERY);
    await screen.findByRole('radio', { checked: true });
    // Several elements may carry this test id, so the last one found is pressed.
    fireEvent.click((await screen.findAllByTestId('delivery:continue')).at(-1)!);
    await app.shown(routes.HOME);
    const counts = () => paths.map((path) => sandbox.requests(path).length);
    // Lets the first load finish before counting. Otherwise its late requests would raise the
    // counts and the test could pass without a reload.
    await sandbox.answered();
    const before = counts();

    app.dispatch(navigateToDeliveryScreen());
    await app.shown(routes.CART_DELIVERY);
    const option = app.state().deliveryOptions.deliveryOption!;
    // Copies the current option and changes nothing but the store id, so the reload can be put
    // down to the store.
    app.dispatch(confirmDeliveryOption({ option: { ...option, storeId: 102 } }));
    await app.shown(routes.HOME);
    // Compares path by path: going from 1, 1, 1 to 2, 2, 1 isn't enough, because the third path
    // hasn't been requested again.
    await vi.waitFor(() => expect(counts().every((count, at) => count > before[at]!)).toBe(true));
  },
);
