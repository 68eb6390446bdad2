/*
 * Tests the cart through the real actions, reducers and sagas against a sandbox server whose
 * products, stock and baskets can be changed directly. Every test starts signed in, in a store and
 * with a loaded cart. It then dispatches actions, waits until the changes are done, and compares
 * quantities, messages and the preview. Requests can be made to fail per route, which shows how
 * the cart recovers.
 */
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { StorageService } from '@/core/storage/StorageService';
import { account } from '@/features/account';
import { fetchLoggedUser } from '@/features/account/customer/actions';

import { scanCart } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { scanPayment } from '../scanPayment';
import { scanProduct } from '../scanProduct';
import { onChangeQuantity, scanProductBarcode, setPreviewFocused } from '../scanProduct/actions';
import { scanStore } from '../scanStore';
import { getStoreInfo } from '../scanStore/actions';
import {
  addProductByCode,
  addProductUnit,
  continueToCheckout,
  removeProductUnit,
  setCoffeeProductsId,
  unitsOf,
  updateBagQuantity,
} from './actions';
import { ZOVScanAndGoStomp } from './live/ZOVScanAndGoStomp';

/**
 * The tests make these routes fail one by one: a scanned code uses the preview route, more units
 * of a line use `ADD`, and fewer units use `CHANGE`.
 */
const PREVIEW = 'POST /api/ecommerce/:brand/v2/baskets/:group/products/ean/preview';
const ADD = 'POST /api/ecommerce/:brand/v2/baskets/:group/products';
const CHANGE = 'PATCH /api/ecommerce/:brand/v2/baskets/:group/products/:product';
const READ = 'GET /api/ecommerce/:brand/v2/baskets/:group';
/**
 * The last id equals `BAG_ID`, so the line made by `updateBagQuantity` can be found by it.
 */
const [COLA, GUARANA, BEER, WATERMELON, BANANA, BAG] = [7001, 7004, 7041, 1008, 1001, 324_495];
/**
 * Storage key of a time in milliseconds; the tests overwrite it to make the cart look older.
 */
const LAST_CHANGE = 'TIMEOUT_SCANANDGO';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, scanCart, scanPayment, scanStore, scanProduct]);
const cart = () => app.state().scanCart;
const preview = () => app.state().scanProduct;
/**
 * Reads the state at the moment of the call, so the product must already be in the cart.
 */
const line = (id: number) => cart().actual!.productList.find((one) => one.id === id)!;
/**
 * Maps ids to quantities. A removed product has no key, so `toEqual` also proves that nothing else
 * is left.
 */
const quantities = () => Object.fromEntries(cart().actual!.productList.map(({ id, quantity }) => [id, quantity]));
const codeOf = (id: number) => sandbox.world.products.byId(id)!.ean;
const alertTexts = () => app.alerts.map(({ text }) => text);

/** Waits until all changes so far have been made. */
const waitForChanges = () =>
  vi.waitFor(() => {
    // Looks at the latest loading action, not at the first. Dispatch the change before waiting, or
    // the `false` of an earlier change ends the wait at once.
    const lastSet = app.actions.findLast(({ type }) => type === 'SCAN_CART.SET_LOADING') as { payload?: boolean };
    expect(lastSet?.payload).toBe(false);
  }, 8000);
/**
 * The codes are dispatched without a pause between them, like quick scans, and there is one wait
 * for all.
 */
async function add(...ids: number[]) {
  for (const id of ids) app.dispatch(addProductByCode(codeOf(id)));
  await waitForChanges();
}

let opened: unknown[];
beforeEach(async () => {
  opened = [];
  // Replaces real navigation and notes the nested screen that was asked for, or undefined if the
  // action names none.
  vi.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
    opened.push((action as { payload?: { params?: { screen?: string } } }).payload?.params?.screen);
  });
  // The order matters: the user must be loaded before the store is opened, and the tests need the
  // cart that follows from it.
  await app.signIn();
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(app.state().user.user).toBeTruthy());
  const extensionInfo = { parameters: { hasAlcoholicBeverageValidation: true } };
  const qrData = { storeId: 102, extensionId: 1 };
  app.dispatch(getStoreInfo({ qrData, mode: ZOVScanGoModes.SCAN_GO, extensionInfo }));
  await vi.waitFor(() => expect(cart().actual).toBeTruthy());
});
// Undoes the spies on navigation, `fetch` and storage, and the fake timers, which would otherwise
// reach into the next test.
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test('quick scans and presses are all counted', async () => {
  app.draw(<ZOVScanAndGoStomp />);
  await vi.waitFor(() => expect(sandbox.world.live.topics()).toHaveLength(1));
  const loaders: boolean[] = [];
  app.dispatch(scanProductBarcode(codeOf(COLA)));
  // Checked without waiting: the preview opens with the scan itself, before the server has named
  // the product.
  expect(preview()).toMatchObject({ isPreviewVisible: true, addedProduct: null });
  app.dispatch(addProductByCode(codeOf(GUARANA), (isOn) => loaders.push(isOn)));
  await add(COLA);
  expect([quantities(), loaders]).toEqual([{ [COLA]: 2, [GUARANA]: 1 }, [false]]);

  // Four changes are sent without waiting. Cola goes 2 + 3 - 1 - 1 = 3, and taking 5 from a single
  // guarana removes its line instead of going below 0.
  app.dispatch(addProductUnit(unitsOf(line(COLA), 3)));
  app.dispatch(removeProductUnit(unitsOf(line(COLA), 1)));
  app.dispatch(removeProductUnit(unitsOf(line(COLA), 1)));
  app.dispatch(removeProductUnit(unitsOf(line(GUARANA), 5)));
  await waitForChanges();
  expect(quantities()).toEqual({ [COLA]: 3 });
  expect(alertTexts()).toEqual([]);
});

test('a lost response neither drops nor repeats a change', async () => {
  // The scan's response is lost, and so is the first attempt to read the cart afterwards. Cola
  // must still be counted once.
  sandbox.fail(PREVIEW, { drop: true, times: 1 });
  sandbox.fail(READ, { drop: true, times: 1 });
  await add(COLA);
  expect([quantities(), preview().addedProduct?.id]).toEqual([{ [COLA]: 1 }, COLA]);
  // Units go 1 + 2 = 3 here and 3 - 1 = 2 below. A repeated request would give other numbers.
  sandbox.fail(ADD, { drop: true, times: 1 });
  app.dispatch(addProductUnit(unitsOf(line(COLA), 2)));
  await waitForChanges();
  sandbox.fail(CHANGE, { drop: true, times: 1 });
  app.dispatch(removeProductUnit(unitsOf(line(COLA), 1)));
  await waitForChanges();
  expect([quantities(), alertTexts()]).toEqual([{ [COLA]: 2 }, []]);

  // These requests fail without having done anything.
  sandbox.fail(PREVIEW, { status: 503, times: 1 });
  await add(GUARANA);
  sandbox.fail(CHANGE, { status: 503, times: 1 });
  app.dispatch(removeProductUnit(unitsOf(line(COLA), 1)));
  await waitForChanges();
  // A 200 with an empty body counts as a failure too: the quantity stays 2 and the same message
  // appears.
  sandbox.fail(ADD, { status: 200, body: {}, times: 1 });
  app.dispatch(addProductUnit(unitsOf(line(COLA), 1)));
  await waitForChanges();
  const slow = 'scan-and-go:default-failed:text';
  expect([quantities(), alertTexts(), app.toasts]).toEqual([{ [COLA]: 2 }, [slow, slow, slow], []]);
});

test('a cart that another phone has ordered is replaced by a new one', async () => {
  await add(COLA);
  const { baskets } = sandbox.world;
  // Orders the basket on the server alone, so the app still holds the old cart when the next
  // change is sent.
  baskets.order(baskets.groups.get(String(cart().actual!.basketGroupId))!, '1');
  app.dispatch(addProductUnit(unitsOf(line(COLA), 1)));
  await add(GUARANA);
  expect([quantities(), alertTexts()]).toEqual([{ [GUARANA]: 1 }, ['scan-and-go:cart-ordered:text']]);
});

test("a product that can't be bought shows the reason, and the camera continues", async () => {
  // The spy lets requests through and just records them. The 8-digit code must arrive padded with
  // zeros to 13 digits.
  const sent = vi.spyOn(globalThis, 'fetch');
  app.dispatch(scanProductBarcode('12345670'));
  await waitForChanges();
  const bodies = sent.mock.calls.filter(([url]) => (url as string).endsWith('/preview')).map(([, one]) => one?.body);
  expect(JSON.parse(bodies[0] as string)).toEqual({ eanCode: '0000012345670', quantity: 1 });
  await add(BANANA);
  expect(alertTexts()).toEqual(['scan:product-not-find-alert:text', 'scan:product-not-find-alert:text']);

  sandbox.world.products.byId(GUARANA)!.offers[0]!.price = 0;
  await add(GUARANA);
  expect(alertTexts().at(-1)).toBe('scan-and-go:price-zero-error-body');
  expect(quantities()).toEqual({});

  // The first watermelon is accepted. Asking for 4 more leaves the quantity at 1 and shows a
  // toast, not an alert.
  await add(WATERMELON);
  app.dispatch(addProductUnit(unitsOf(line(WATERMELON), 4)));
  await waitForChanges();
  expect([line(WATERMELON).quantity, app.toasts]).toEqual([1, ['product:buying:limit']]);
  expect(preview()).toMatchObject({ barcode: '' });
});

test('a sold-out product is reported without delay, and blocks no other change', async () => {
  const [offer] = sandbox.world.products.byId(COLA)!.offers;
  offer!.stock = 1;
  await add(COLA, COLA);
  expect([quantities(), app.toasts]).toEqual([{ [COLA]: 1 }, ['product:buying:limit']]);
  offer!.stock = 2;
  // With 1 in the cart and a stock of 2, a request for 3 more adds the one that is left and shows
  // a second toast.
  app.dispatch(addProductUnit(unitsOf(line(COLA), 3)));
  await waitForChanges();
  expect([quantities(), app.toasts.length, alertTexts()]).toEqual([{ [COLA]: 2 }, 2, []]);
});

test('a cart that is older than an hour is emptied after a message', async () => {
  await add(COLA);
  // 59 and 61 minutes lie on either side of the limit of an hour.
  await StorageService.setString(LAST_CHANGE, Date.now() - 59 * 60_000);
  await add(COLA);
  expect(quantities()).toEqual({ [COLA]: 2 });

  await StorageService.setString(LAST_CHANGE, Date.now() - 61 * 60_000);
  const loaders: boolean[] = [];
  // The scan that finds the cart expired is not added itself, but its loader is still switched
  // off. The next scan starts at 1.
  app.dispatch(addProductByCode(codeOf(GUARANA), (isOn) => loaders.push(isOn)));
  await vi.waitFor(() => expect(quantities()).toEqual({}));
  await waitForChanges();
  expect([alertTexts(), loaders]).toEqual([['scan-and-go:expired-timeout:text'], [false]]);
  await add(GUARANA);
  expect(quantities()).toEqual({ [GUARANA]: 1 });

  // If the stored time can't be read, the cart is kept and the product is added.
  vi.spyOn(StorageService, 'getString').mockRejectedValue(new Error('broken'));
  await add(GUARANA);
  expect(quantities()).toEqual({ [GUARANA]: 2 });
});

test('the preview closes some seconds after the last press, and its code can be scanned again', async () => {
  // Only timeouts are faked, and they also advance with real time, so requests can finish between
  // the jumps.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true });
  app.dispatch(scanProductBarcode(codeOf(COLA)));
  await vi.waitFor(() => expect(preview().addedProduct?.quantity).toBe(1));
  await vi.advanceTimersByTimeAsync(4000);
  // One press more and one less add up to 0, so no request follows.
  app.dispatch(onChangeQuantity());
  // Eight seconds after the scan but four after the press, so the press has restarted the delay.
  await vi.advanceTimersByTimeAsync(4000);
  expect(preview().isPreviewVisible).toBe(true);
  app.dispatch(addProductUnit(unitsOf(line(COLA), 1)));
  await vi.waitFor(() => expect(preview().addedProduct?.quantity).toBe(2));
  await vi.advanceTimersByTimeAsync(4000);
  // A refused press restarts the delay as well, so the preview stays open behind the alert.
  sandbox.fail(ADD, { status: 400, times: 1 });
  app.dispatch(addProductUnit(unitsOf(line(COLA), 1)));
  await vi.waitFor(() => expect(alertTexts()).toHaveLength(1));
  await vi.advanceTimersByTimeAsync(4000);
  expect(preview().isPreviewVisible).toBe(true);

  // Focus holds the preview open for any of these 10 seconds; the delay starts when focus is lost.
  app.dispatch(setPreviewFocused(true));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(preview().isPreviewVisible).toBe(true);
  app.dispatch(setPreviewFocused(false));
  await vi.advanceTimersByTimeAsync(4600);
  expect(preview()).toMatchObject({ isPreviewVisible: false, addedProduct: null, barcode: '' });
});

test('the first step before payment depends on the cart, and the warning about alcohol is shown once', async () => {
  const { SCREEN } = SCAN_AND_GO_STACK;
  // Returns the latest screen opened, which is an older one if this step opens none.
  const proceed = async () => {
    app.dispatch(continueToCheckout());
    await waitForChanges();
    return opened.at(-1);
  };
  await add(COLA);
  expect(await proceed()).toBe(SCREEN.BAG_SELECTION);
  await add(BEER, BEER);
  expect(alertTexts()).toEqual(['alcoholic:beverage:alert:message']);
  expect(await proceed()).toBe(SCREEN.ALCOHOLIC_QRCODE_VALIDATION);
  // With cola marked as a coffee product and two bags chosen, the order type comes next, although
  // the beer is still in the cart.
  app.dispatch(setCoffeeProductsId([line(COLA).sku!]));
  app.dispatch(updateBagQuantity(2));
  await waitForChanges();
  expect(quantities()).toMatchObject({ [BAG]: 2 });
  expect(await proceed()).toBe(SCREEN.ORDER_TYPE_SELECTION);
  expect(alertTexts()).toHaveLength(1);
});
