/*
 * Runs the cart's actions through a test app whose back-end is a sandbox, and checks the outcome
 * in the app's state, its toasts, its actions and the requests that the sandbox recorded. App and
 * sandbox are shared by the tests, so each test goes through openShop, which empties those
 * records. A fault is set on the sandbox ahead of the action that should meet it. Presses are sent
 * only after a pause, so a test awaits settled before it reads the final cart or the list of
 * requests.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { StoreDeliveryModel } from '@/core/models/StoreDeliveryModel';
import { setCurrentEcom } from '@/core/shop/actions';
import { loadLatest } from '@/features/checkout/address/actions';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { redoPurchase } from '@/features/orders/myOrders/actions';
import { changeStore } from '@/features/stores/storeFinder/actions';
import { toPickUpStore } from '@/features/stores/storeFinder/PickUpStore';

import { cartIsSettled, chooseDelivery, openShop as openStore } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  changeShownQuantity,
  deleteBasketProducts,
  quotateDeliveryFreightStart,
  saveScheduleDelivery,
  validateBasketForPayment,
} from './actions';
import { selectShownQuantity } from './selectors';

const ANA = '52998224725';
const BANANA = 1001;
const BASKETS = '/api/ecommerce/:brand/v2/baskets';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Reads the state anew on each call, so that an expectation after a wait doesn't look at an old
 * snapshot.
 */
const cart = () => app.state().cart;
const types = () => app.actions.map(({ type }) => type);
/** Requests to the baskets, without their ids. */
const asked = () =>
  sandbox.requests('/baskets/').map((request) => request.replace(/\/api.*\/baskets/, '').replaceAll(/\/\d+/g, ''));

/**
 * An id that the sandbox doesn't know passes here and fails only where a field of the product is
 * read.
 */
const find = (id: number) => sandbox.world.products.byId(id)!;
const goods = (id: number, sellerId?: string) => ({ id, name: find(id).name, stock: true, sellerId });
/**
 * Dispatches one action whatever the step: a step of 5 is a single press that adds 5, not five
 * presses.
 */
const press = (id: number, step: number, sellerId?: string) =>
  app.dispatch(changeShownQuantity({ product: goods(id, sellerId), step }));
const shown = (id: number, sellerId?: string) => selectShownQuantity(app.state(), { id, sellerId });
/**
 * Reads only what the baskets hold, so it differs from shown while a press is pending. A product
 * without a line counts as 0, but a basket group must already exist.
 */
const inCart = (id: number, sellerId?: string) => cart().actual!.getProductInBaskets(id, sellerId)?.quantity ?? 0;
const settled = () => cartIsSettled(app);

async function openShop(ecom: ZOVEcomTypeEnum = ZOVEcomTypeEnum.STORE) {
  await openStore(app);
  if (ecom !== ZOVEcomTypeEnum.STORE) {
    app.dispatch(setCurrentEcom(ecom));
    app.dispatch(loadLatest());
    await chooseDelivery(app, 2);
  }
  // The records are emptied last, so that toasts, actions and requests from opening the shop don't
  // count in a test's expectations.
  app.toasts.length = 0;
  app.actions.length = 0;
  sandbox.world.requests.length = 0;
}

describe('a counter', () => {
  beforeEach(() => openShop());

  test('sends one request for ten quick presses, and shows them at once', async () => {
    // The loop doesn't yield, so the pause can't end between two presses. The saga then finds 10
    // on the counter and 0 in the cart, and sends the difference once.
    for (let i = 0; i < 10; i++) press(BANANA, 1);
    expect(shown(BANANA)).toBe(10);
    await settled();
    expect(asked()).toEqual(['POST /products']);
    expect(inCart(BANANA)).toBe(10);
    // The counter goes from 10 to 8, below the cart's quantity. For a decrease the saga passes on
    // the new quantity, 8, instead of the difference.
    press(BANANA, -1);
    press(BANANA, -1);
    await settled();
    expect(asked()).toEqual(['POST /products', 'PATCH /products']);
    expect(inCart(BANANA)).toBe(8);
    expect(app.toasts).toEqual([]);
  });

  test('sends no request when the quantity ends up unchanged', async () => {
    // The counter goes from 0 to 1 and back before the pause ends. The saga compares 0 with the
    // cart's 0 and leaves without a request.
    press(BANANA, 1);
    press(BANANA, -1);
    await settled();
    expect(asked()).toEqual([]);
    press(BANANA, 5);
    await settled();
    // Now the counter goes 5, 4, 5 and matches the cart again, so the POST that added the 5 units
    // stays the only request.
    press(BANANA, -1);
    press(BANANA, 1);
    await settled();
    expect(inCart(BANANA)).toBe(5);
    expect(asked()).toHaveLength(1);
  });

  test('counts a unit once that is added during a request', async () => {
    sandbox.fail(`POST ${BASKETS}/:group/products`, { delayMs: 400, times: 1 });
    press(BANANA, 1);
    // The second press has to fall into the running request. Made earlier, it would be summed with
    // the first one into a single request.
    await vi.waitFor(() => expect(asked()).toHaveLength(1));
    press(BANANA, 1);
    expect(shown(BANANA)).toBe(2);
    // Once the first request has ended, the saga compares the shown 2 with what the cart holds by
    // then. With 1 unit there it sends 1 more; sending 2 would end at 3.
    await settled();
    expect(inCart(BANANA)).toBe(2);
  });

  // The columns are the reason, the fault, the expected toast and the quantity that the counter
  // ends with. Each case has 2 units in the cart when 3 more are pressed, so 2 means that the cart
  // didn't take them and 5 that it did.
  test.each([
    ['the store takes no more', { status: 422, body: { error: 'quantity.on.store.exceeded' } }, 'cart:buying:limit', 2],
    ['it is sold out', { status: 422, body: { error: 'product.out.of.stock' } }, 'product:stock:limit', 2],
    ['the delivery no longer fits', { status: 404, body: { code: 404 } }, 'cart:error:unavailable', 2],
    // The back-end has added them: the live channel reports it.
    ['there is no answer', { drop: true }, 'error:connection', 5],
  ])("returns to the cart's quantity with a message when %s", async (_why, fault, text, held) => {
    press(BANANA, 2);
    await settled();
    // Set only after the first 2 units are saved, because the same POST route sets up the case.
    sandbox.fail(`POST ${BASKETS}/:group/products`, fault);
    press(BANANA, 3);
    expect(shown(BANANA)).toBe(5);
    await settled();
    // Polled, because the cart can learn its final quantity after the counter has settled.
    await vi.waitFor(() => expect(shown(BANANA)).toBe(held));
    expect(app.toasts).toEqual([text]);
    // Compares two booleans, so the rows with another message also check that the delivery screen
    // is not opened.
    expect(types().includes('DELIVERY_OPTIONS.RESET_TO_DELIVERY_SCREEN')).toBe(text === 'cart:error:unavailable');
  });

  test("stops at the product's limit", async () => {
    // A step of 5 passes a limit of 3 in one press, so the counter has to come back to 3 rather
    // than just stop there.
    const { id, details } = sandbox.world.products.all.find((one) => one.details.limit === 3)!;
    press(id, 5);
    await settled();
    expect([shown(id), inCart(id), details.limit]).toEqual([3, 3, 3]);
    expect(app.toasts).toEqual(['product:buying:limit']);
  });

  test("of the store's own offer does not change another seller's", async () => {
    // Needs a product with a first offer that has no seller and a second one that has. A press
    // without a seller id then means the first offer, and the two offers have separate counters.
    const product = sandbox.world.products.all.find(({ offers }) => !offers[0]!.seller && offers[1]?.seller)!;
    const sellerId = product.offers[1]!.seller!.id;
    press(product.id, 1, sellerId);
    await settled();
    expect([shown(product.id), shown(product.id, sellerId)]).toEqual([0, 1]);
    press(product.id, 1);
    await settled();
    expect([inCart(product.id), inCart(product.id, sellerId)]).toEqual([1, 1]);
    expect(cart().actual!.getBasketsWithProducts()).toHaveLength(2);

    const { id: basketId } = cart().actual!.getBasket(sellerId)!;
    app.dispatch(quotateDeliveryFreightStart());
    await settled();
    // The options exist only after the freight has been quoted, so the dispatch above and the wait
    // must come first.
    const [option] = cart().actual!.getBasket(sellerId)!.quotationOptions!.options!;
    app.dispatch(saveScheduleDelivery({ basketGroupId: basketId, selectedOption: option!.methodId }));
    await vi.waitFor(() =>
      expect(cart().actual!.getBasket(sellerId)).toMatchObject({ freightPricePromotion: option!.cost }),
    );
    // Names one seller's basket, so the unit of the store's own offer has to survive.
    app.dispatch(deleteBasketProducts({ sellerId, basketId }));
    await settled();
    expect([inCart(product.id), inCart(product.id, sellerId)]).toEqual([1, 0]);
  });
});

describe('on the way to the payment', () => {
  beforeEach(() => openShop());

  test('the last presses are in the cart that is checked', async () => {
    press(BANANA, 2);
    // Starts the check before the pause is over. This ends the saga's wait, so the 2 units are
    // posted ahead of the validation.
    app.dispatch(validateBasketForPayment());
    // Comes too late to count: the cart still holds 2 units at the end, not 3.
    press(BANANA, 1);
    await settled();
    expect(asked()).toEqual(['POST /products', 'GET /validate/checkout']);
    expect(inCart(BANANA)).toBe(2);
    expect(app.toasts).toEqual(['cart:alert:invalid-cart:empty-schedule']);

    const { typeId, storeId } = app.state().deliveryOptions.deliveryOption!;
    expect(cart().actual!.baskets[0]).toMatchObject({ deliveryTypeId: typeId, storeId });
  });

  test('a refused unit stops the check', async () => {
    sandbox.fail(`POST ${BASKETS}/:group/products`, { status: 422, body: { error: 'product.out.of.stock' } });
    press(BANANA, 2);
    app.dispatch(validateBasketForPayment());
    await settled();
    expect(asked()).toEqual(['POST /products']);
    // The flag has to be down again, because waitForPause doesn't wait for a pause while it is
    // set.
    expect(cart().isRedirectingToPayment).toBe(false);
  });

  test('products that are sold out open an alert, and a check without a response can be repeated', async () => {
    press(BANANA, 2);
    await settled();
    // The stock runs out after the units are in the cart, so adding them succeeds and only the
    // check meets the shortage.
    find(BANANA).offers[0]!.stock = 0;
    const onNALInvalidProductAlert = vi.fn();
    app.dispatch(validateBasketForPayment({ onNALInvalidProductAlert }));
    await settled();
    expect(onNALInvalidProductAlert).toHaveBeenCalledWith(true);
    sandbox.fail(`GET ${BASKETS}/:group/validate/checkout`);
    app.dispatch(validateBasketForPayment());
    await settled();
    // The list holds a single toast, from the second check: the first one reported through its
    // callback alone.
    expect(app.toasts).toEqual(['cart:alert:invalid-cart']);
    expect(inCart(BANANA)).toBe(2);
  });

  test('a cart that no longer exists leads back to the delivery screen', async () => {
    press(BANANA, 2);
    await settled();
    // The same route as in the test before, but answered with a 404, which leads to another
    // message and to the delivery screen.
    sandbox.fail(`GET ${BASKETS}/:group/validate/checkout`, { status: 404 });
    app.dispatch(validateBasketForPayment());
    await settled();
    expect(app.toasts).toEqual(['cart:error:gone']);
    expect(types()).toContain('DELIVERY_OPTIONS.RESET_TO_DELIVERY_SCREEN');
  });
});

describe('a delivery', () => {
  test('from a store outside the last search is the selected one', async () => {
    const paulista = toPickUpStore(
      {
        id: 101,
        store_id: 101,
        store_name: 'Ruvena - Paulista',
        typeid: 7,
        addressId: 70_101,
        zip: '01310200',
        street: 'Avenida Paulista',
        address_number: '2064',
        city: 'São Paulo',
        state: 'SP',
        erp_code: '0101',
        latitude: 0,
        longitude: 0,
      },
      'ecom',
    );
    await openShop();
    // The store is handed over directly, so no search has to contain it. Its typeid of 7 and its
    // address id must reach the basket.
    app.dispatch(changeStore(paulista));
    app.dispatch(confirmDeliveryOption({ option: new StoreDeliveryModel() }));
    await vi.waitFor(() => expect(types()).toContain('CART.CONTEXTUALIZATION_FINISHED'));
    await settled();
    expect(cart().actual!.baskets[0]).toMatchObject({ addressId: 70_101, deliveryTypeId: 7, specialDelivery: true });
    expect(app.toasts).toEqual([]);
  });

  test('in the wine store reuses the open basket', async () => {
    const customer = sandbox.world.accounts.byCpf(ANA)!;
    // Opened in the sandbox before the shop is. Finding the same id in the app afterwards shows
    // that the basket was reused.
    const open = sandbox.world.baskets.open(customer, 'adega', {});
    await openShop(ZOVEcomTypeEnum.ADEGA);
    expect(cart().actual).toMatchObject({ id: open.id, storeTypeUrl: 'adega' });
    const wine = sandbox.world.products.departments.adega[0]!.shelves[0]!.products[0]!;
    press(wine.id, 1);
    await settled();
    expect(inCart(wine.id)).toBe(1);
  });
});

test('an order can be repeated, and the next one starts with a new cart', async () => {
  await openShop();
  press(BANANA, 2);
  await settled();
  const { baskets } = sandbox.world;
  const before = cart().actual!.id;
  // Places the order in the sandbox alone. The app learns of it through the action dispatched
  // next, which must bring a cart with another id.
  baskets.order(baskets.groups.get(String(before))!, '4711');
  app.dispatch({ type: 'PAYMENT.COMPLETE_PAYMENT_SUCCESS' });
  await vi.waitFor(() => expect(cart().actual!.id).not.toBe(before));
  await settled();
  expect(inCart(BANANA)).toBe(0);

  // Pressed twice, and the first response is lost.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:group/merge/order/:order', { drop: true, times: 1 });
  app.dispatch(redoPurchase('4711'));
  // Repeats the action without waiting for the first. The cart must end with 2 units, not 4, after
  // a single merge request and without a toast for the lost response.
  app.dispatch(redoPurchase('4711'));
  await vi.waitFor(() => expect(inCart(BANANA)).toBe(2));
  await settled();
  expect(sandbox.requests('/merge/order/4711')).toHaveLength(1);
  expect(app.toasts).toEqual([]);
  // This test ordered only 4711, so repeating 4712 has to be refused with a message.
  app.dispatch(redoPurchase('4712'));
  await vi.waitFor(() => expect(app.toasts).toEqual(['order-tracking:button:cant-redo-purchase']));
});
