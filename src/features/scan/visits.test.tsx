/*
 * Runs the scan-and-go flow against a sandboxed server: entering a store, filling the cart, going
 * to payment, and reading orders and products. Most steps dispatch an action or click a button,
 * then wait for the state or a screen to change before the next one. Requests are made to fail or
 * hang by registering that on the sandbox beforehand, under the route constants. Some components
 * are also drawn on their own, outside the running app, with props or state taken from its store.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, within } from '@testing-library/react';

import { ZOVScanGoFooterEnum } from '@/core/enums/ZOVScanGoFooterEnum';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { pushToCart, SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { createStackNavigator } from '@/platform/navigators/createStackNavigator';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';
import { ZOVScanGoFooter } from './footerMenu/ZOVScanGoFooter';
import { qrReaderStart } from './qrReader/actions';
import { addProductByCode } from './scanCart/actions';
import { fetchScanGoOrderDetail, fetchScanGoOrders } from './scanOrders/actions';
import { ZOVCameraCardProduct } from './scanProduct/preview/ZOVCameraCardProduct';
import { searchScangoProductById } from './scanProductDetail/actions';
import { ScanAndGoProductDetailScreenConnected } from './scanProductDetail/screens/ScanAndGoProductDetailScreenConnected';

const CHANGE = 'POST /api/ecommerce/:brand/v2/baskets/:group/products';
const MENU = 'GET /api/ecommerce/:brand/virtualmenu/product/active/:store';
const ORDERS = 'GET /api/ecommerce/:brand/order';
const DETAIL = 'GET /api/ecommerce/:brand/order/details/:order';
const { SCREEN } = SCAN_AND_GO_STACK;

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Stands in for reading a store's QR code: the action gets the code's content as JSON text, not as
 * an object.
 */
const enter = (storeId: number) => app.dispatch(qrReaderStart(JSON.stringify({ storeId, extensionId: null })));
/**
 * Gives the category names of the coffee menu in the order of the object's keys, so comparing them
 * with an array checks the order too.
 */
const menu = () => Object.keys(app.state().scanMenuCoffee.productsCoffee);

// Every test starts signed in and with the first screen visible. Signing in comes before the
// start, so the app comes up with a user.
beforeEach(async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
});

test('the coffee menu belongs to the store, fills the same cart, and can be reloaded', async () => {
  // Registered before entering the store, because entering is what requests the menu. It applies
  // once, so the retry button below gets a proper answer.
  sandbox.fail(MENU, { status: 500, times: 1 });
  enter(105);
  await app.shown(SCREEN.MENU_COFFEE);
  fireEvent.click(await screen.findByRole('button', { name: 'Tente novamente' }));
  // The parent of the name serves as the card, and the searches below stay inside it, since other
  // products have buttons with the same names.
  const card = (await screen.findByText('Cappuccino Cremoso 240ml')).parentElement!;
  expect(menu()).toEqual(['Bebidas quentes', 'COMBOS ILLY', 'Salgados']);

  // Buying puts in the first unit and swaps the button for a counter. The next click has to wait
  // for that counter, and raises the quantity from 1 to 2.
  fireEvent.click(within(card).getByRole('button', { name: /comprar/i }));
  fireEvent.click(await within(card).findByRole('button', { name: 'Adicionar' }));
  await within(card).findByText('2');
  expect(app.state().scanCart.orderedCurrentCart.Café).toMatchObject([{ id: 9402, quantity: 2 }]);
  // Two clicks in a row, with no wait between them, must take the quantity from 2 to 0, after
  // which the buy button comes back.
  fireEvent.click(within(card).getByRole('button', { name: 'Retirar' }));
  fireEvent.click(within(card).getByRole('button', { name: 'Retirar' }));
  await within(card).findByRole('button', { name: /comprar/i });

  enter(102);
  // The store is awaited first: isLoading may still be false from the previous store's menu, and
  // checking it alone could pass too early.
  await vi.waitFor(() => expect(app.state().scanStore.storeInfo.storeId).toBe(102));
  await vi.waitFor(() => expect(app.state().scanMenuCoffee.isLoading).toBe(false));
  // The categories of store 105 must be gone, not merely hidden behind the error text.
  expect([menu(), app.state().scanStore.errorText]).toEqual([[], 'scan-and-go:menu-coffee:inactive']);
});

test('coffee in the cart is recognised before payment, even if the menu failed to load', async () => {
  // Leaves the visit without a menu, so nothing loaded so far can tell that product 9402 is a
  // coffee.
  sandbox.fail(MENU, { status: 503, times: 1 });
  enter(101);
  await app.shown(SCREEN.TUTORIAL_SCREEN);
  await vi.waitFor(() => expect(app.state().scanMenuCoffee.isLoading).toBe(false));
  app.dispatch(addProductByCode(sandbox.world.products.byId(9402)!.ean));
  await vi.waitFor(() => expect(app.state().scanCart.actual?.productList).toHaveLength(1));
  pushToCart();
  await app.shown(SCREEN.CART);
  // Holds the next menu request for half a second, long enough to see the button busy while the
  // menu is asked for again.
  sandbox.fail(MENU, { holdMs: 500, times: 1 });
  const proceedButton = await screen.findByRole('button', { name: 'Continuar para pagamento' });
  fireEvent.click(proceedButton);
  expect(proceedButton.getAttribute('aria-busy')).toBe('true');
  // A cart with coffee leads to the choice of order type. In the next test, a cart without coffee
  // leads to the bags instead.
  await app.shown(SCREEN.ORDER_TYPE_SELECTION);
});

test('counters are named after their product, and the payment waits for the last change', async () => {
  enter(102);
  await vi.waitFor(() => expect(app.state().scanStore.storeInfo.storeId).toBe(102));
  const { ean, name } = sandbox.world.products.byId(5001)!;
  app.dispatch(addProductByCode(ean));
  await vi.waitFor(() => expect(app.state().scanProduct.addedProduct).toBeTruthy());
  // Drawn apart from the app, with the product that the scan left in the state.
  const preview = app.draw(<ZOVCameraCardProduct product={app.state().scanProduct.addedProduct} />);
  expect(within(preview.container).getByRole('group', { name })).toBeTruthy();
  // The announcement is name and price in one text, with the price in Brazilian format.
  await vi.waitFor(() => expect(document.getElementById('announcements')?.textContent).toBe(`${name}, R$ 28,90`));
  // Removed before the cart opens, so that its group, which bears the same name, isn't found among
  // those of the cart.
  preview.unmount();
  pushToCart();
  await app.shown(SCREEN.CART);
  // Several groups may bear the product's name, and the last one in the document is taken as the
  // cart's line.
  const line = within((await screen.findAllByRole('group', { name })).at(-1)!);
  // Keeps the basket change open for 1.5 seconds, so that payment is pressed while it is still
  // under way.
  sandbox.fail(CHANGE, { holdMs: 1500, times: 1 });
  fireEvent.click(line.getByRole('button', { name: 'Adicionar' }));
  // Without this wait the press could come before the change has begun, and the test would prove
  // nothing about waiting.
  await vi.waitFor(() => expect(app.state().scanCart.isLoading).toBe(true));
  const proceedButton = screen.getByRole('button', { name: 'Continuar para pagamento' });
  fireEvent.click(proceedButton);
  expect(proceedButton.getAttribute('aria-busy')).toBe('true');
  await app.shown(SCREEN.BAG_SELECTION);
  // One unit came from the scan and one from the click. Finding 2 here shows that the next screen
  // opened after the change had been answered.
  expect(app.state().scanCart.actual?.productList).toMatchObject([{ id: 5001, quantity: 2 }]);
});

test('purchases load page by page, and a failed detail closes only its own screen', async () => {
  const slice = () => app.state().scanOrders;
  // Pages are counted from 0, so page 1 is the second and last: of 13 orders the first page holds
  // 10 and this one 3.
  app.dispatch(fetchScanGoOrders(1));
  await vi.waitFor(() => expect(slice().orders).toHaveLength(3));
  expect(slice().pagination).toMatchObject({ number: 1, totalElements: 13, totalPages: 2 });
  sandbox.fail(ORDERS, { drop: true, times: 1 });
  app.dispatch(fetchScanGoOrders(0));
  await vi.waitFor(() => expect(slice()).toMatchObject({ hasError: true, isLoadingOrders: false }));
  // Page 0 replaces what was there: the list ends with 10 orders, not with 13 from adding them to
  // the 3 loaded before.
  app.dispatch(fetchScanGoOrders(0));
  await vi.waitFor(() => expect(slice().orders).toHaveLength(10));

  const [order] = slice().orders;
  app.dispatch(fetchScanGoOrderDetail(order!));
  await app.shown(SCREEN.LAST_PURCHASES_DETAILS);
  await vi.waitFor(() => expect(slice().orderDetail.products?.length).toBeGreaterThan(0));
  expect(slice().orderDetail.products?.[0]).toMatchObject({ description: expect.any(String), uri: /svg$/ as unknown });

  // The delay lets the visitor reach the coffee menu before the failure arrives.
  sandbox.fail(DETAIL, { status: 500, delayMs: 300, times: 1 });
  app.dispatch(fetchScanGoOrderDetail(order!));
  enter(105);
  await app.shown(SCREEN.MENU_COFFEE);
  await vi.waitFor(() => expect(slice().isLoadingOrderDetail).toBe(false));
  // The late failure must neither show a toast nor leave the menu. The pattern cuts the route name
  // after its first " - ", so "a - b" is compared as "b".
  expect([app.toasts, app.screen()]).toEqual([[], SCREEN.MENU_COFFEE.replace(/^.*? - /, '')]);
});

test('outside a visit, loads a product by its id and shows its page without a counter', async () => {
  const slice = () => app.state().scanProductDetail;
  app.dispatch(searchScangoProductById(7001));
  // Sent right after the first, without waiting. The product asked for last has to be the one that
  // stays, whichever answer comes first.
  app.dispatch(searchScangoProductById(7004));
  await vi.waitFor(() => expect(slice()).toMatchObject({ storeProduct: { id: 7004 }, isLoadingStoreProduct: false }));
  const Stack = createStackNavigator();
  // The connected screen needs a navigator around it, so it gets a small one of its own, while its
  // data still comes from the app's state.
  const page = app.draw(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="product" component={ScanAndGoProductDetailScreenConnected} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const { name } = slice().storeProduct;
  expect(within(page.container).getAllByText(name!).length).toBeGreaterThan(0);
  expect(within(page.container).getAllByText(/R\$/).length).toBeGreaterThan(0);
  // No store was entered in this test, so the page shows name and price but no way to buy.
  expect(within(page.container).queryByRole('button', { name: /comprar/i })).toBeNull();
  page.unmount();

  app.dispatch(searchScangoProductById(1));
  // A failed search raises the error flag and keeps the product loaded before.
  await vi.waitFor(() => expect(slice()).toMatchObject({ error: true, storeProduct: { id: 7004 } }));
});

test('the older footer switches between cart, menu and payment', async () => {
  enter(101);
  // The menu must be in before the state is read below, as the footer gets a snapshot that doesn't
  // follow later changes.
  await vi.waitFor(() => expect(app.state().scanMenuCoffee.productsCoffee).toHaveProperty('Salgados'));
  app.dispatch(addProductByCode(sandbox.world.products.byId(7001)!.ean));
  await vi.waitFor(() => expect(app.state().scanCart.actual?.productList).toHaveLength(1));
  const [changeTab, finish] = [vi.fn(), vi.fn()];
  const { scanCart, scanMenuCoffee } = app.state();
  // Builds the footer with the same cart and menu every time, so that the tab and the mode are the
  // only differences between the two drawings.
  const footer = (currentScreen: ZOVScanGoFooterEnum, currentMode: ZOVScanGoModes) => (
    <ZOVScanGoFooter
      menu={{ currentScreen }}
      changeScanTab={changeTab}
      currentMode={currentMode}
      cart={scanCart.actual}
      orderedCurrentCart={scanCart.orderedCurrentCart}
      isEmpty={false}
      isLoading={false}
      handleFinishNextScreen={finish}
      coffeeProducts={scanMenuCoffee.productsCoffee as never}
      hasVirtualMenu={false}
      errorText="scan-and-go:menu-coffee:unavailable"
    />
  );
  const { container, unmount } = app.draw(
    footer(ZOVScanGoFooterEnum.CART_FINISH_TAB, ZOVScanGoModes.SCAN_GO_VIRTUAL_MENU),
  );
  const shown = within(container);
  fireEvent.click(shown.getByText('Continuar para pagamento'));
  fireEvent.click(shown.getByText('Cardápio Café'));
  // Each inner list holds the arguments of one call: finishing was called once with false, and the
  // tab change once with 1.
  expect([finish.mock.calls, changeTab.mock.calls]).toEqual([[[false]], [[1]]]);
  unmount();
  const other = app.draw(footer(ZOVScanGoFooterEnum.MENU_COFFEE_TAB, ZOVScanGoModes.VIRTUAL_MENU));
  // In the mode with the menu alone there is no scan tab, and the error text appears although
  // coffee products were passed in.
  expect(within(other.container).queryByText('Escanear')).toBeNull();
  expect(within(other.container).getByText(/não está/)).toBeTruthy();
  other.unmount();
});
