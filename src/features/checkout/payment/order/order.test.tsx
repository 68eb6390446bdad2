/*
 * Drives the whole app against a sandbox back-end to check that a purchase is placed once and its
 * outcome is found, however the request or its response fails. Presses are dispatched actions;
 * sandbox.fail delays, drops or replaces the answers of a route, and the results are read from the
 * payment slice, the screens, the toasts and the sandbox's own orders. The tests share one app,
 * one sandbox and the count taken by openCheckout, which has to run before placed() means
 * anything. Tests of a restart save a pending order first and start the app afterwards.
 */
import { fireEvent, screen } from '@testing-library/react';

import { CheckoutAnalytics } from '@/analytics/events/CheckoutAnalytics';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getCustomerId } from '@/core/http/token';
import { BasketGroup } from '@/core/models/BasketGroup';
import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { ECOM_STACK, resetToStoreHome } from '@/core/navigation/ecomStack';
import { SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { removeLoggedUser } from '@/features/account/customer/actions';
import { createSuccess } from '@/features/checkout/cart/actions';
import { pendingOperations } from '@/platform/storage/pendingOperations';

import { checkoutOf } from '../../../../../test/checkout';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import {
  addPaymentTypes,
  checkLostOrder,
  completePayment,
  prepareOrder,
  selectInstallment,
  selectPayment,
} from '../actions';
import { nalService } from '../services';
import { buildOrderRequest } from './orderRequest';

const CODE = '737';
const PROCESS = 'POST /api/ecommerce/:brand/v2/checkout/process/:group';
/**
 * The customer's pending orders on the phone, by cart id. Restart tests write an entry before the
 * app starts; others read what is left at the end.
 */
const kept = pendingOperations('order', getCustomerId);
const NEWEST = 'GET /api/ecommerce/:brand/order/lastOrders/:department/:page';

const sandbox = useSandbox();
const app = testApp(sandbox);
const checkout = checkoutOf(app, sandbox);
const { SCREEN } = ECOM_STACK;
const slice = () => app.state().payment;
const cart = () => app.state().cart;
/**
 * Counts deliveries, not purchases: the cart that openCheckout opens has two baskets, so one
 * purchase adds two.
 */
const placed = () => sandbox.world.orders.all.length - before;
let before = 0;

// Several tests set the clock a minute ahead or replace fetch; left in place, that would change
// the outcome of the next test.
afterEach(() => void vi.restoreAllMocks());

const openCheckout = async () => {
  await checkout.open();
  // Taken after opening, so that orders which the sandbox already holds don't count.
  before = sandbox.world.orders.all.length;
};
const chooseVisa = () => checkout.payWith('CartaoVisa', '4539578763621486');

/**
 * Passes once the receipt is open and its details are loaded. Tests that end with it also prove
 * that there was no second purchase.
 */
async function isDone() {
  await app.shown(SCREEN.ORDER_DETAIL);
  await vi.waitFor(() =>
    expect(slice().concludedOrder).toMatchObject({ isLoading: false, data: { orders: [{}, {}] } }),
  );
  // Two deliveries of one purchase; a purchase placed twice would give 4.
  expect(placed()).toBe(2);
}

test('repeated presses place one order, for the total shown, and a new cart follows', async () => {
  const reported = vi.spyOn(CheckoutAnalytics, 'onFinishCheckout');
  await openCheckout();
  await chooseVisa();
  const total = cart().actual!.totalPricePromotion!;
  const [first] = cart().actual!.baskets;
  // Installments are chosen per basket, here for the first one only.
  app.dispatch(selectInstallment({ basketId: first!.id, id: 2 }));
  app.dispatch(prepareOrder());
  // Keeps the request running for 800 ms, so that the third press below comes while the order is
  // still being placed.
  sandbox.fail(PROCESS, { delayMs: 800 });
  app.dispatch(completePayment());
  // The second press follows at once, before any request can have been answered.
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(sandbox.requests('/process/')).toHaveLength(1));
  app.dispatch(completePayment());
  await isDone();
  expect(sandbox.requests('/process/')).toHaveLength(1);

  // The sandbox lists the newest orders first, so the first two are the deliveries just placed.
  const orders = sandbox.world.orders.all.slice(0, 2);
  // The first delivery is the store's own and has a slot with day and hour; the second comes from
  // a seller, who gives an estimate of 5 days and no chosen day.
  expect(slice().concludedOrder.data).toMatchObject({
    id: orders[0]!.groupId,
    orders: [
      {
        id: orders[0]!.baseId,
        sellerId: undefined,
        deliveryInfo: { dayChoosed: orders[0]!.slot!.day, ini: orders[0]!.slot!.ini, intelipostDays: null },
      },
      { sellerId: 'casa-cozinha', sellerFreight: { sellerDeliveryEstimateDays: 5 }, deliveryInfo: { dayChoosed: '' } },
    ],
  });
  const listed = (await (await fetch(`${sandbox.url}/__orders`)).json()) as { soldPrice: number }[];
  // The card has paid each delivery's own price.
  for (const [i, { payments }] of orders.entries()) {
    const { soldPrice: value } = listed[i]!;
    expect(payments).toEqual([{ name: 'Visa', holderName: 'ANA MOREIRA', number: '************1486', value }]);
  }
  // Compared to within half a cent, because the sum of two decimal prices may differ from the
  // total in its last binary digits.
  expect(listed[0]!.soldPrice + listed[1]!.soldPrice).toBeCloseTo(total, 2);
  await vi.waitFor(() => expect(cart().actual).toMatchObject({ totalProductsQuantity: 0 }));
  expect(slice()).toMatchObject({ isProcessingPayment: false, paymentMethod: { selected: {} } });
  const details = orders.map(({ id }) => ({ content: expect.objectContaining({ id }) }));
  // Exactly one report, with the details of both deliveries, although the button was pressed three
  // times.
  await vi.waitFor(() => expect(reported).toHaveBeenCalledExactlyOnceWith(details, ZOVAppProductEnum.ECOM));
  const { lines, slot } = orders[0]!;
  // The slot's day is turned round for the report: its parts between slashes are reversed and
  // joined by hyphens, so day/month/year becomes year-month-day.
  expect(reported.mock.calls[0]![0][0]!.content).toMatchObject({
    productList: [{ sku: lines[0]!.product.sku }],
    deliveryType: 'ENTREGA TRADICIONAL',
    dayChoosed: slot!.day.split('/').toReversed().join('-'),
    barrelHourIni: slot!.ini,
    barrelHourEnd: slot!.end,
  });

  // Card number and security code appear in the order's request only.
  await app.flush();
  // Hides the outer kept within this test. It joins the recorded events, the phone's storage and
  // the state into one text to search.
  const kept = JSON.stringify([sandbox.events(), Object.entries(localStorage), app.state()]);
  expect(kept).not.toContain('4539578763621486');
  // Searched with its quotes, since three bare digits could also occur by chance inside a price or
  // an id.
  expect(kept).not.toContain(`"${CODE}"`);
});

// The food card is entered first, so the order of the payments can't simply come from the order of
// selection.
test('a food card and a credit card pay together, and the credit card is sent first', async () => {
  await openCheckout();
  app.dispatch(addPaymentTypes(['food-card', 'credit-card']));
  await checkout.payWith('Alelo', '5067490000000002', 'food-card');
  await chooseVisa();
  app.dispatch(completePayment());
  await isDone();
  expect(sandbox.world.orders.all[0]!.payments.map(({ name }) => name)).toEqual(['Visa', 'Alelo']);
});

test('a refused order shows the reason and can be placed again', async () => {
  await openCheckout();
  await chooseVisa();
  // The three bodies follow refusalCodeOf: the first entry of errorDetailList counts, then the
  // plain error; an empty body gives no code and leads to the generic text.
  for (const [body, text] of [
    [{ errorDetailList: [{ error: 'delivery.closed' }] }, 'payment:process:error:delivery-closed'],
    [{ error: 'payment.not.authorized' }, 'payment:process:error:payment-not-authorized'],
    [{}, 'payment:process:error:generic'],
  ] as const) {
    sandbox.fail(PROCESS, { status: 422, body, times: 1 });
    app.dispatch(completePayment());
    // Emptying the list lets each round see its own toast alone.
    await vi.waitFor(() => expect(app.toasts.splice(0)).toEqual([text]));
    // The button has to be free again, or the next round's press would be ignored.
    expect(slice().isProcessingPayment).toBe(false);
  }
  expect(placed()).toBe(0);
  app.dispatch(completePayment());
  await isDone();
});

test('the installments stay selected when the order is refused because its total has changed', async () => {
  await openCheckout();
  await chooseVisa();
  // The second basket, so that a selection kept just for the first one would be noticed.
  const basketId = cart().actual!.baskets[1]!.id;
  app.dispatch(selectInstallment({ basketId, id: 3 }));
  const total = cart().actual!.totalPricePromotion;
  // Doubles the prices behind the app's back: the order is sent for a total that no longer holds
  // and is refused.
  for (const offer of sandbox.world.products.byId(1001)!.offers) offer.price *= 2;
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(app.toasts).toEqual(['payment:process:error:basket-invalid-version']));
  // Waits for the cart to be loaded anew; before that, the selection would trivially still be
  // there.
  await vi.waitFor(() => expect(cart().actual!.totalPricePromotion).not.toBe(total));
  await checkout.settled();
  expect(slice().installment.selected.get(basketId)).toBe(3);
});

test("the discount of the brand's own card is applied after its response was lost", async () => {
  sandbox.world.products.byId(1001)!.offers[0]!.hasCardPrice = true;
  await openCheckout();
  const full = cart().actual!.totalPricePromotion!;
  const offer = 'POST /api/ecommerce/:brand/v2/checkout/processOffer/:group';
  // A dropped request is carried out by the back-end, but its response never reaches the app. Here
  // the discount is granted without the app knowing.
  sandbox.fail(offer, { drop: true, times: 1 });
  await checkout.payWith('CartaoZureItau', '5358150000000005');
  expect(cart().actual!.totalPricePromotion).toBe(full);
  // Opening the summary asks for the offer again, and this time the lower total arrives.
  app.dispatch(prepareOrder());
  await vi.waitFor(() => expect(cart().actual!.totalPricePromotion).toBeLessThan(full));
  await checkout.settled();

  // A customer isn't stuck with the total of another card either.
  sandbox.fail(offer, { drop: true, times: 1 });
  // The reverse case: the back-end has already taken the discount away, while the app still holds
  // the lower total. The order is refused as outdated, the full price is loaded, and the next
  // press succeeds.
  await chooseVisa();
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(app.toasts).toEqual(['payment:process:error:basket-invalid-version']));
  await vi.waitFor(() => expect(cart().actual!.totalPricePromotion).toBe(full));
  await checkout.settled();
  app.dispatch(completePayment());
  await isDone();
});

test('an order whose response was lost is found among the orders', async () => {
  await openCheckout();
  await chooseVisa();
  // Stays in force for the whole test, so the order is placed but can be discovered only through
  // the list of orders.
  sandbox.fail(PROCESS, { drop: true });
  // A provisional card has no number.
  const body = { content: { paymentFormList: [{ name: 'Cartão da loja' }] } };
  sandbox.fail('GET /api/ecommerce/:brand/order/details/:order', { status: 200, body, times: 1 });
  app.dispatch(completePayment());
  await isDone();
  // The lost response is settled without telling the customer of an error.
  expect(app.toasts).toEqual([]);
});

test('an order whose request arrives twice does not fail because its cart is gone', async () => {
  await openCheckout();
  await chooseVisa();
  // The real function is kept before it is replaced, as the replacement still has to send.
  const send = globalThis.fetch;
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // The first copy is awaited, so the order exists and its cart is gone when the second arrives.
    // The app sees the second answer only, a failure which isOrderRefused must not take for a
    // refusal.
    if (typeof address === 'string' && address.includes('/process/')) await send(address, options);
    return send(address, options);
  });
  app.dispatch(completePayment());
  await isDone();
  // The sandbox counts both copies, while isDone has shown that they made one purchase.
  expect([sandbox.requests('/process/').length, app.toasts]).toEqual([2, []]);
});

// The flag tells whether the other phone's order was already placed when this one listed the
// orders. If so, it is among the known ids, and findPurchase has to recognise it by its baskets.
test.each([true, false])(
  'a cart that another phone has paid by card shows its receipt after a press on Pix',
  async (isKnown) => {
    await openCheckout();
    await chooseVisa();
    // Built before the switch to Pix, so it carries the card payment.
    const paidElsewhere = buildOrderRequest(app.state());
    await checkout.payWithPix();
    if (isKnown) await nalService.finishPayment(paidElsewhere);
    app.dispatch(prepareOrder());
    // Ten ids show that the list has been loaded; without this wait, the order placed next might
    // already be among them.
    await vi.waitFor(() => expect(slice().knownOrders?.ids).toHaveLength(10));
    if (!isKnown) await nalService.finishPayment(paidElsewhere);
    app.dispatch(completePayment());
    await isDone();
    expect(app.toasts).toEqual([]);
  },
);

test('a cart that another phone has ordered by Pix shows its code after a press on a card', async () => {
  await openCheckout();
  await checkout.payWithPix();
  // Built while Pix is selected; the card chosen next belongs to this phone alone.
  const orderedElsewhere = buildOrderRequest(app.state());
  await chooseVisa();
  app.dispatch(prepareOrder());
  await vi.waitFor(() => expect(slice().knownOrders?.ids).toHaveLength(10));
  await nalService.finishPayment(orderedElsewhere);
  // A receipt would be wrong, although the code's request gets lost, and the code comes late.
  for (const fault of [{ drop: true }, { status: 404 }]) {
    // Two faults wait in line for the code: its first request is lost, the second finds nothing
    // yet, and a later one succeeds.
    sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/qrcode/:group', { ...fault, times: 1 });
  }
  app.dispatch(completePayment());
  await screen.findByText(sandbox.world.pix.payments[0]!.code);
  // The two deliveries are the other phone's; the press here added none.
  expect([placed(), app.toasts]).toEqual([2, []]);
  // The entry is kept as long as the code waits, with 0 as its amount, since this phone sent no
  // Pix order itself.
  expect([...(await kept.restore()).values()]).toMatchObject([{ pixAmount: 0 }]);
  // Only the reported payment may turn the code into a receipt.
  sandbox.world.pix.report('PAID');
  await isDone();
});

test('a cart that is gone without having been ordered does not show an earlier order as its receipt', async () => {
  await openCheckout();
  await chooseVisa();
  app.dispatch(prepareOrder());
  await vi.waitFor(() => expect(slice().knownOrders?.ids).toHaveLength(10));
  // Removes the cart without placing an order. The newest order is a known one and doesn't hold
  // this cart's baskets, so findPurchase stops there instead of returning it.
  sandbox.world.baskets.groups.delete(String(cart().actual!.id));
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']), 10_000);
  expect(slice()).toMatchObject({ concludedOrder: { data: null }, isProcessingPayment: false });
});

test('while the outcome of an order is unknown, no other order can be placed', async () => {
  await openCheckout();
  await chooseVisa();
  app.dispatch(prepareOrder());
  await vi.waitFor(() => expect(slice().knownOrders?.ids).toHaveLength(10));
  sandbox.fail(PROCESS, { drop: true });
  // With the list failing too, the app can't tell whether the order was placed and has to keep the
  // button locked.
  sandbox.fail(NEWEST);
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(slice().isOrderUnknown).toBe(true));
  app.dispatch(completePayment());
  // Opening the summary again must not add the lost order to the known ones.
  sandbox.heal();
  app.dispatch(prepareOrder());
  app.dispatch(completePayment());
  app.dispatch(checkLostOrder());
  await isDone();
  // Three presses, one request: the lost order was found, not sent again.
  expect(sandbox.requests('/process/')).toHaveLength(1);
});

/** Looks for a lost order a minute after it was sent, in vain. */
async function giveUpLostOrder() {
  await vi.waitFor(() => expect(slice().isOrderUnknown).toBe(true));
  expect(app.toasts).toEqual([]);
  // Taken before the spy is set, because the replacement calls it; calling Date.now there would
  // never end.
  const { now } = Date;
  // With the minute over, isRecentlySent no longer holds the search open, so a vain one ends with
  // a toast.
  vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  app.dispatch(checkLostOrder());
  await vi.waitFor(() => expect(app.toasts.splice(0)).toEqual(['error:connection']));
}

// Both rows start from a search given up in vain. The order then turns up either on the next press
// or because another cart replaces the old one.
test.each([
  ['is not placed again', completePayment()],
  [
    'opens once there is a new cart',
    createSuccess(new BasketGroup({ id: 77, version: 1, storeTypeUrl: ZOVEcomTypeEnum.STORE })),
  ],
])('an order that a slow back-end placed late %s', { timeout: 40_000 }, async (_, next) => {
  await openCheckout();
  await chooseVisa();
  sandbox.fail(PROCESS, { drop: true });
  app.dispatch(prepareOrder());
  await vi.waitFor(() => expect(slice().knownOrders?.ids).toHaveLength(10));
  // The sandbox places the order at once, but four empty lists hide it, which to the app looks
  // like a back-end that is late.
  sandbox.fail(NEWEST, { status: 200, body: { content: { content: [] } }, times: 4 });
  app.dispatch(completePayment());
  await giveUpLostOrder();
  // Must keep the ids from before the lost order. A list loaded now could contain that order, and
  // it would then pass for an old one.
  app.dispatch(prepareOrder());
  // A further attempt that fails must not end the search.
  sandbox.fail(NEWEST, { drop: true, times: 1 });
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(app.toasts.splice(0)).toEqual(['error:connection']));
  app.dispatch(next);
  await isDone();
  // None of the later presses sent the cart a second time.
  expect(sandbox.requests('/process/')).toHaveLength(1);
});

test('an app that was closed while placing an order shows its outcome, and places no other until then', async () => {
  const { orders, accounts } = sandbox.world;
  const [newest, ...others] = orders.of(accounts.byCpf('52998224725')!);
  // Leaves out every delivery of the newest purchase, not just the first, so that the whole
  // purchase is new to the restarted app.
  const ids = others.filter(({ groupId }) => groupId !== newest!.groupId).map(({ id }) => id);
  const knownOrders = { store: ZOVEcomTypeEnum.STORE, cartId: 1, ids };
  // Not placed yet.
  sandbox.fail(NEWEST, { status: 200, body: { content: { content: [] } }, times: 1 });
  await app.signIn();
  // Stands for an order sent just before the app was closed; a null amount means that no Pix
  // payment is awaited.
  await kept.save('1', { knownOrders, pixAmount: null, sentAt: Date.now() });
  await app.start();
  await vi.waitFor(() => expect(slice().isOrderUnknown).toBe(true));
  app.dispatch(completePayment());
  await app.shown(SCREEN.ORDER_DETAIL);
  // The press made in the meantime sent nothing: the purchase found is the one that already
  // existed.
  expect([slice().concludedOrder.data?.id, sandbox.requests('/process/')]).toEqual([newest!.groupId, []]);
  // Once the outcome is shown, the entry has to go, or the next start would search again.
  await vi.waitFor(async () => expect((await kept.restore()).size).toBe(0));
  expect(slice()).toMatchObject({ isOrderUnknown: false, isProcessingPayment: false });
});

// The ages are milliseconds added to the present: -120,000 is two minutes ago, past the minute of
// waiting, and 86,400,000 is a day ahead. A time in the future must not count as recent, or the
// order would stay open for a day.
test.each([
  ['sent two minutes ago is given up', -120_000, [], false],
  ['sent while the clock was a day ahead is given up, too', 86_400_000, [], false],
  ['is kept while the orders can not be loaded', -120_000, [{ drop: true }], true],
])('an order without a response that can not be found after a restart: one %s', async (_, age, faults, isUnknown) => {
  const { orders, accounts } = sandbox.world;
  // All of the customer's orders are known, so none can be taken for the lost one.
  const ids = orders.of(accounts.byCpf('52998224725')!).map(({ id }) => id);
  const knownOrders = { store: ZOVEcomTypeEnum.STORE, cartId: 1, ids };
  // Without a limit of times the fault lasts, and the list stays out of reach throughout the test.
  for (const fault of faults) sandbox.fail(NEWEST, fault);
  await app.signIn();
  await kept.save('1', { knownOrders, pixAmount: null, sentAt: Date.now() + age });
  await app.start();
  await vi.waitFor(() => expect(sandbox.requests('/lastOrders/')).not.toEqual([]));
  await sandbox.answered();
  await vi.waitFor(async () => expect((await kept.restore()).has('1')).toBe(isUnknown));
  expect(slice()).toMatchObject({ isOrderUnknown: isUnknown, isProcessingPayment: isUnknown });
  // The customer is told only when the order is given up; while it is unknown, no alert claims
  // that it wasn't placed.
  expect(app.alerts.map(({ title }) => title)).toEqual(isUnknown ? [] : ['payment:order-not-placed:title']);
});

test('at the start of the app a Pix order does not interrupt a purchase in a store', async () => {
  const knownOrders = { store: ZOVEcomTypeEnum.STORE, cartId: 1, ids: [] };
  // By the phone's clock this code expired long ago, yet the entry has to survive the start
  // unchanged.
  const order = { knownOrders, pixAmount: 50, sentAt: 0, id: 7, expiresAt: 0 };
  await app.signIn();
  await kept.save('1', order);
  // A purchase in a store that has reached its exit check: its screen is needed at the door and
  // takes precedence over the Pix code.
  await pendingOperations('SCAN_UNFINISHED_ORDER', getCustomerId).save('current', {
    scanCart: { orderedCurrentCart: {} },
    scanPayment: { stage: 'exit-check', sentAt: Date.now() },
  });
  await app.start();
  await app.shown(SCAN_AND_GO_STACK.SCREEN.PAYMENT_QRCODE_VALIDATION);
  await sandbox.answered();
  // Neither locked nor asked for: the Pix order rests until the other purchase is out of the way.
  expect([slice().isProcessingPayment, sandbox.requests('/qrcode/')]).toEqual([false, []]);
  expect((await kept.restore()).get('1')).toEqual(order);
});

test('after a restart the code can be closed without losing the order', async () => {
  const { accounts, baskets, pix } = sandbox.world;
  const group = baskets.open(accounts.byCpf('52998224725')!, 'ecom', { storeId: 101 });
  // Makes the sandbox expect a payment of 50 for this cart, as if its order had been placed before
  // the restart.
  pix.expect(group, [{ groupId: 9001, status: '' }], 50);
  const knownOrders = { store: ZOVEcomTypeEnum.STORE, cartId: group.id };
  await app.signIn();
  // The phone's clock is ahead: only the back-end knows when the time to pay is over.
  await kept.save(group.id, { knownOrders, pixAmount: 50, sentAt: 0, id: 9001, expiresAt: Date.now() - 1 });
  await app.start();
  await screen.findByText(pix.payments[0]!.code);
  fireEvent.click(screen.getByRole('button', { name: 'Voltar' }));
  await app.shown('Início');
  await vi.waitFor(() => expect(slice().isProcessingPayment).toBe(false));
  // Closing the screen frees the button but keeps the entry, so the code can be opened again
  // later.
  expect((await kept.restore()).size).toBe(1);
});

test('an order that never left the phone can be sent again at once', async () => {
  await openCheckout();
  await chooseVisa();
  const send = globalThis.fetch;
  // Being offline and a fetch that fails at once together show that the request never left, unlike
  // a lost response, after which the order might exist.
  const online = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const network = vi.spyOn(globalThis, 'fetch').mockImplementation((address, options) => {
    // Thrown before anything is sent, so the sandbox never sees this order.
    if ((address as string).includes('/process/')) throw new TypeError('Failed to fetch');
    return send(address, options);
  });
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(app.toasts.splice(0)).toEqual(['error:connection']));
  // Both have to be undone, or the second press would fail like the first.
  network.mockRestore();
  online.mockRestore();
  app.dispatch(completePayment());
  await isDone();
});

// Neither status proves that the order failed: the request may still be running behind the
// gateway.
test.each([409, 504])(
  'after status %i the order may still be placed, for a minute from its request',
  async (status) => {
    await openCheckout();
    await chooseVisa();
    const { now } = Date;
    // Holds the list that is loaded before the order is sent, which leaves time to move the clock
    // between the press and the request.
    sandbox.fail(NEWEST, { holdMs: 300, times: 1 });
    sandbox.fail(PROCESS, { status });
    app.dispatch(completePayment());
    // The minute passes between press and request. Counted from the press it would already be
    // over, and the order would be given up; counted from the request it has just begun.
    vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
    await vi.waitFor(() => expect(slice().isOrderUnknown).toBe(true), 8000);
    expect(app.toasts).toEqual([]);
  },
);

test('a lost order is found in its own store after the customer has opened another one', async () => {
  await openCheckout();
  await chooseVisa();
  const held = cart().actual!;
  const wineCart = new BasketGroup({ id: 77, version: 1, storeTypeUrl: ZOVEcomTypeEnum.ADEGA, baskets: [] });
  sandbox.fail(PROCESS, { drop: true });
  // Enough empty answers to hide the placed order until the search has been given up.
  sandbox.fail(NEWEST, { status: 200, body: { content: { content: [] } }, times: 5 });
  app.dispatch(completePayment());
  await giveUpLostOrder();

  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
  app.dispatch(createSuccess(wineCart));
  app.dispatch(prepareOrder());
  // The wine cart has another id than the lost order's, so selectKnownBeforeLost gives null and
  // this store's own orders are loaded.
  await vi.waitFor(() => expect(slice().knownOrders).toMatchObject({ store: ZOVEcomTypeEnum.ADEGA }));
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.STORE));
  // With the first cart back, the ids noted before the loss apply again, and the press finds the
  // order instead of sending the cart anew.
  app.dispatch(createSuccess(held));
  app.dispatch(completePayment());
  await isDone();
  expect(sandbox.requests('/process/')).toHaveLength(1);
}, 40_000);

test('a Pix order is not shown as paid after a visit to the wine store', async () => {
  await openCheckout();
  const { id, totalPricePromotion } = cart().actual!;
  await checkout.payWithPix();
  // Holds the answer for 600 ms, so that it arrives after the customer has moved to the wine
  // store.
  sandbox.fail(PROCESS, { holdMs: 600 });
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(sandbox.requests('/process/')).toHaveLength(1));
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
  jumpToAdega();
  await app.shown(SCREEN.PIX_PAYMENT);
  expect(slice()).toMatchObject({ isProcessingPayment: true, pixAmount: totalPricePromotion });
  // The wine store has no Pix screen, so the app has to return to the order's store before it can
  // show the code.
  expect(app.state().ecomCore.currentRunning).toBe(ZOVEcomTypeEnum.STORE);
  await vi.waitFor(() => expect(sandbox.requests(`/qrcode/${id}`)).toHaveLength(1));
  // A deep link closes the screen. The code opens again above its page.
  resetToStoreHome();
  await vi.waitFor(() => expect(slice().isOrderResumed).toBe(true));
  await app.shown(SCREEN.PIX_PAYMENT);
  expect(slice()).toMatchObject({ isProcessingPayment: true, pixAmount: totalPricePromotion });
});

test('a waiting Pix order keeps nobody from paying in another store', async () => {
  await openCheckout();
  await checkout.payWithPix();
  app.dispatch(completePayment());
  await screen.findByText('Copiar Código');
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
  jumpToAdega();
  app.dispatch(
    createSuccess(new BasketGroup({ id: 77, version: 1, storeTypeUrl: ZOVEcomTypeEnum.ADEGA, baskets: [] })),
  );
  // Preparing an order while another waits for its payment leads back to the code, as
  // prepareOrderSaga requires it to be paid or closed first.
  app.dispatch(prepareOrder());
  await app.shown(SCREEN.PIX_PAYMENT);
  // Several screens of the stack are mounted at once, each with its back button; the last one
  // belongs to the screen on top.
  fireEvent.click(screen.getAllByRole('button', { name: 'Voltar' }).at(-1)!);
  await app.shown('Início');
  // The button is free for the other store, while the Pix order stays on the phone.
  expect([slice().isProcessingPayment, (await kept.restore()).size]).toEqual([false, 1]);
});

test('the search for a lost order ends with the session of its customer', async () => {
  await openCheckout();
  await chooseVisa();
  sandbox.fail(PROCESS, { status: 502 });
  app.dispatch(completePayment());
  // The first request lists the known orders before sending; a second one shows that the search
  // has begun.
  await vi.waitFor(() => expect(sandbox.requests('/lastOrders/').length).toBeGreaterThan(1));
  await vi.waitFor(() => expect(sandbox.requests('/process/')).toHaveLength(1));
  await sandbox.answered();
  app.dispatch(removeLoggedUser());
  // Really waits 5.2 seconds, time in which a search that outlived the session would show itself
  // by a toast or a locked button.
  await new Promise((resolve) => setTimeout(resolve, 5200));
  expect(slice()).toMatchObject({ isOrderUnknown: false, isProcessingPayment: false });
  expect(app.toasts).toEqual([]);
});

test('an order that never arrived can be placed again, with its voucher', async () => {
  await openCheckout();
  const data = { paymentOptionCode: 'valeCompras', value: 20 };
  app.dispatch(selectPayment({ identifier: 'valeCompras', paymentMethod: { type: 'valeCompras', data } }));
  await chooseVisa();
  // Neither an old order that moves up the list is mistaken for this one, nor what another phone has ordered meanwhile.
  app.dispatch(prepareOrder());
  await vi.waitFor(() => expect(slice().knownOrders?.ids).toHaveLength(10));
  const { orders } = sandbox.world;
  // Taking one order out lets an older, unknown one move up into the list. Placing it anew then
  // puts an order on top that this phone hasn't seen, like one from another phone.
  const [old] = orders.all.splice(2, 1);
  orders.place({ ...old!, shipments: [old!] });
  // The status comes instead of the order, so nothing is placed and the cart still exists.
  sandbox.fail(PROCESS, { status: 502, times: 1 });
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  expect(slice().isProcessingPayment).toBe(false);
  app.dispatch(completePayment());
  await isDone();
  // The voucher pays for the most expensive delivery.
  const paid = sandbox.world.orders.all.slice(0, 2).map(({ payments }) => payments);
  // The voucher's 20 is on the second delivery alone; the card takes part in both.
  expect(paid).toMatchObject([[{ name: 'Visa' }], [{ name: 'Visa' }, { name: 'Vale Compras', value: 20 }]]);
});

test('without the list of orders the cart tells whether it was ordered, and one order is placed', async () => {
  await openCheckout();
  await chooseVisa();
  sandbox.fail(NEWEST, { status: 503 });
  // This request isn't carried out. The cart still exists, and fetchNewestOrders concludes from it
  // that there is no order, even though the list is down.
  sandbox.fail(PROCESS, { status: 502, times: 1 });
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']), 8000);
  // This one is carried out and the cart disappears, so the failing list leaves the outcome
  // unknown instead of disproving the order.
  sandbox.fail(PROCESS, { drop: true, times: 1 });
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(slice().isOrderUnknown).toBe(true), 8000);
  app.dispatch(completePayment());
  sandbox.heal();
  app.dispatch(checkLostOrder());
  await isDone();
  // One failed attempt and one whose response was lost; the press in between sent nothing.
  expect(sandbox.requests('/process/')).toHaveLength(2);
});

test('a list of orders that stays down keeps nobody from ordering: a minute later the missing cart is enough', async () => {
  await openCheckout();
  await chooseVisa();
  sandbox.fail(NEWEST, { status: 503 });
  sandbox.fail(PROCESS, { drop: true, times: 1 });
  app.dispatch(completePayment());
  await vi.waitFor(() => expect(slice().isOrderUnknown).toBe(true), 8000);
  const { now } = Date;
  // After the minute, findPurchase accepts the missing cart as proof and returns a purchase
  // without an id.
  vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  app.dispatch(checkLostOrder());
  await app.shown(SCREEN.ORDER_DETAIL);
  // Only the list has the order's number.
  const text = await screen.findByText('Seu pedido');
  // The whole sentence is compared, which shows that no number or gap is left where the number
  // would be.
  expect(text.parentElement!.textContent).toBe('Seu pedido foi efetuado com sucesso.');
  await vi.waitFor(() => expect(cart().actual).toMatchObject({ totalProductsQuantity: 0 }));
  expect(slice()).toMatchObject({ isProcessingPayment: false, isOrderUnknown: false });
  expect(placed()).toBe(2);
});

test("the wine store's order contains the selected slot and the installments", async () => {
  await checkout.open(ZOVEcomTypeEnum.ADEGA);
  await chooseVisa();
  // Read before the order is placed, since the slot is to be compared with what was selected at
  // that moment.
  const { day, hour } = app.state().schedule;
  app.dispatch(selectInstallment({ basketId: cart().actual!.id, id: 3 }));
  app.dispatch(completePayment());
  await app.shown(ADEGA_STACK.SCREEN.ORDER_DETAIL);
  const [order] = sandbox.world.orders.all;
  expect(order!.slot).toEqual({ day, ini: hour.ini, end: hour.end });
  // The wine cart makes a single delivery, and the receipt must list exactly that one, with the
  // chosen day.
  await vi.waitFor(() =>
    expect(slice().concludedOrder.data).toMatchObject({
      id: order!.groupId,
      orders: [{ id: order!.baseId, deliveryInfo: { dayChoosed: day, name: 'TRADICIONAL ADEGA' } }],
    }),
  );
});
