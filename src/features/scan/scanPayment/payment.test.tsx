/*
 * Drives the app through purchases in a store against a sandboxed back-end whose responses can
 * fail, get lost or arrive late. A test gets its starting point either from `checkout`, which
 * shops through the app, or from `storeInterruptedPayment`, which writes an unfinished order to
 * the device before the app starts. It then presses buttons or dispatches actions, and compares
 * the screen, the app's state, the sandbox's purchases and the number of payment requests.
 * Failures have to be set up before the request that they should hit.
 */
import { fireEvent, screen } from '@testing-library/react';

import { getCustomerId } from '@/core/http/token';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { goBack } from '@/core/navigation/navigate';
import { pushToBagSelection, pushToCart, SCAN_AND_GO_STACK } from '@/core/navigation/scanAndGoStack';
import { StorageService } from '@/core/storage/StorageService';
import { qrReaderStart } from '@/features/scan/qrReader/actions';
import { addProductByCode } from '@/features/scan/scanCart/actions';
import { pendingOperations } from '@/platform/storage/pendingOperations';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  checkPayment,
  finishPayment,
  OrderStage,
  selectPixPayment,
  updateBagsAndValidateCheckout,
  validateQrCodePayment,
} from './actions';
// Imported at the start, as in a phone's bundle.
import './screens/ScanAndGoOrderDetailScreenConnected';
import './screens/ScanAndGoOrderSummaryScreenConnected';
import './screens/ScanAndGoPaymentMethodsConnected';
import './screens/ScanOrderErrorScreenConnected';
import './screens/ScanPixScreenConnected';
import '../scanMyCards/screens/ScanAndGoCreditCardScreenConnected';
import '../scanMyCards/screens/ScanInputSecurityCodeConnected';

/**
 * Route patterns by which `sandbox.fail` selects the requests that go wrong.
 */
const PROCESS = 'POST /api/ecommerce/:brand/v2/checkout/process/:group';
const PURCHASES = 'GET /api/ecommerce/:brand/order';
const CREATE = 'POST /api/ecommerce/:brand/v2/baskets/create';
const ADD = 'POST /api/ecommerce/:brand/v2/baskets/:group/products';
const COFFEE = 'POST /api/ecommerce/:brand/virtualmenu/order/create';
const QR_CODE = 'GET /api/ecommerce/:brand/v2/checkout/qrcode/:group';
/**
 * Reads and writes the unfinished order as the app persists it, under the key `current`. The
 * customer's id comes from a function, so a customer must be signed in before a test saves here.
 */
const stored = pendingOperations('SCAN_UNFINISHED_ORDER', getCustomerId);
const VISA = '4539578763621486';
const SODEXO = '6060710000000008';
const { SCREEN } = SCAN_AND_GO_STACK;

const sandbox = useSandbox();
const app = testApp(sandbox);
const payment = () => app.state().scanPayment;
/**
 * Usable only once a cart exists, hence after `checkout` or after the app has restored a stored
 * order.
 */
const cart = () => app.state().scanCart.actual!;
const lines = () => cart().productList.map(({ id, quantity }) => [id, quantity]);
/**
 * Waits for the button to appear, so callers needn't wait for its screen first. It fails if
 * several buttons match; tests that expect this take the last of `findAllByRole` instead.
 */
const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Acts as if the customer had scanned the code of a store.
 */
const enter = (storeId: number) => app.dispatch(qrReaderStart(JSON.stringify({ storeId, extensionId: null })));
/**
 * Returns the first alert of the test, not the latest one.
 */
const findAlert = () => vi.waitUntil(() => app.alerts[0]);
/**
 * Counts the requests, not their successes: one that is answered with a 502 or whose response is
 * lost counts as well.
 */
const payments = () => sandbox.requests('/checkout/process/').length;
/**
 * Reads the purchases directly from the sandbox, so it works while the app's request for them
 * fails. The newest purchase is at index 0.
 */
const purchases = () => {
  const { accounts, scanPurchases } = sandbox.world;
  return scanPurchases.of(accounts.byCpf('52998224725')!);
};

/** Puts products into a store's cart, and opens the payment methods. */
async function checkout(storeId: number, ids: readonly number[], bags = 0) {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  await StorageService.setString('tutorial_scan_and_go', 'seen');
  enter(storeId);
  await vi.waitFor(() => expect(app.state().scanStore.storeInfo.storeId).toBe(storeId));
  await vi.waitFor(() => expect(app.state().scanMenuCoffee.isLoading).toBe(false));
  // The products are sent without waiting for one another. The next line therefore waits for one
  // line per id, such as two for [5001, 7001], before the bags, which become a line of their own,
  // are added.
  for (const id of ids) app.dispatch(addProductByCode(sandbox.world.products.byId(id)!.ean));
  await vi.waitFor(() => expect(cart().productList).toHaveLength(ids.length));
  app.dispatch(updateBagsAndValidateCheckout(bags));
  await app.shown(SCREEN.PAYMENT_METHODS);
}

async function finish() {
  // The button is busy until the payment method has been reported.
  await vi.waitFor(() => expect(payment().isProcessingOffer).toBe(false));
  await press('Finalizar pagamento');
}

/**
 * Pays with the saved Visa. It returns when the button has been pressed, not when the payment has
 * been answered, so callers must wait for the outcome themselves. The code '000' gets the payment
 * refused.
 */
async function payWithVisa(code = '123') {
  await press(/^Visa/);
  fireEvent.change(await screen.findByPlaceholderText('Digite o código cvv'), { target: { value: code } });
  await press('Continuar');
  await press('Finalizar pagamento');
}

/** Fills in the form for a new card, and declines to save it. */
async function payWithTypedVisa() {
  fireEvent.change(await screen.findByTestId('checkout:payment:cardNumber'), { target: { value: VISA } });
  // The card's type decides which other fields the form has, so the date and the code can be
  // looked up only after the type has been loaded.
  await vi.waitFor(() => expect(payment()).toMatchObject({ cardType: 'CartaoVisa', paymentOptionId: 11 }));
  fireEvent.change(screen.getByTestId('checkout:payment:expirationDate'), { target: { value: '0830' } });
  const code = screen.getByTestId('checkout:payment:codeCvv');
  fireEvent.focus(code);
  fireEvent.change(code, { target: { value: '123' } });
  await press('Continuar');
  await press('Não');
  await screen.findByText('Resumo da compra');
  await finish();
}

test('a lost response and a second press make one payment, with the receipt after the check at the exit', async () => {
  await checkout(101, [5001, 7001], 2);
  // Bags are an ordinary line of the cart: id 324495 with a quantity of 2.
  expect(lines()).toContainEqual([324_495, 2]);
  const [total, before] = [cart().totalPricePromotion, purchases().length];
  // `drop` loses the response although the back-end has carried out the payment, so the app has to
  // find its order in the list of purchases. With `times: 1` a second request would get through,
  // and would show up in both counts below.
  sandbox.fail(PROCESS, { drop: true, times: 1 });
  await payWithVisa();
  // Repeats the payment while the first one runs; the same action below repeats it once the order
  // has been found. Neither may send a request.
  app.dispatch(finishPayment());
  await app.shown(SCREEN.PAYMENT_QRCODE_VALIDATION);
  app.dispatch(finishPayment());
  expect([payments(), purchases().length]).toEqual([1, before + 1]);
  expect(payment().finishedOrder.baseId).toBe(purchases()[0]!.orderId);

  // Differs from the code that is scanned below only in its capital C, and brings an alert instead
  // of the receipt.
  app.dispatch(validateQrCodePayment('saida-paulista-91C2'));
  await vi.waitFor(() => expect(app.alerts).toMatchObject([{ title: /qrcode-validation:alert:title/ as unknown }]));
  // A message led the customer away, who scans the code with the menu's reader.
  replaceToHome();
  await app.shown('Início');
  app.dispatch(qrReaderStart('saida-paulista-91c2'));
  await app.shown(SCREEN.ORDER_DETAIL);
  await screen.findByText('Pedido Finalizado');
  expect(cart().totalPricePromotion).toBe(total);
  const kept = (await stored.restore()).get('current');
  expect(kept).toMatchObject({ scanPayment: { stage: 'receipt' } });
  // The stored order must be enough to show the receipt after a restart, yet hold nothing of the
  // card.
  expect(JSON.stringify(kept)).not.toMatch(/4821|securityCode|tokenId/);
  await press('Voltar para Início');
  await app.shown('Início');
  // Leaving the receipt ends the order: its stored copy, its state and the card's security code
  // all have to go, or the next visit would open it again.
  await vi.waitFor(async () => expect((await stored.restore()).size).toBe(0));
  expect([payment().finishedOrder, app.state().scanMyCards.securityCode]).toEqual([{}, '']);
});

test('a cart that expires while bags are selected leads back to the scan screen', async () => {
  await checkout(102, [5001]);
  goBack();
  pushToCart();
  pushToBagSelection();
  await app.shown(SCREEN.BAG_SELECTION);
  // Moves the stored time back by 61 × 60,000 = 3,660,000 ms, which is enough for the cart to
  // count as expired.
  await StorageService.setString('TIMEOUT_SCANANDGO', Date.now() - 61 * 60_000);
  app.dispatch(updateBagsAndValidateCheckout(2));
  await app.shown(SCREEN.SCAN_PRODUCT);
  await vi.waitFor(() => expect(lines()).toEqual([]));
  expect(app.alerts).toMatchObject([{ text: 'scan-and-go:expired-timeout:text' }]);
});

test('selecting Pix while the card is being charged still ends at the receipt', async () => {
  await checkout(102, [5001]);
  // Holding the response for 1.5 seconds leaves a gap in which the card is being charged but the
  // app doesn't know the outcome yet. Pix is selected within that gap, which is why the test first
  // waits for the request.
  sandbox.fail(PROCESS, { holdMs: 1500, times: 1 });
  await payWithVisa();
  await vi.waitFor(() => expect(payments()).toBe(1));
  app.dispatch(selectPixPayment(2));
  await vi.waitFor(() => expect(payment().finishedOrder.id).toBeTruthy());
  await app.shown(SCREEN.ORDER_DETAIL);
  expect(payments()).toBe(1);
});

test('while the outcome of a payment is unknown, the customer can only check it', async () => {
  await checkout(102, [5001]);
  sandbox.fail(PROCESS, { status: 502, times: 1 });
  // These are the steps of `payWithVisa`, written out because the list of purchases has to break
  // between the press of the last button and the app's search for the order.
  await press(/^Visa/);
  fireEvent.change(await screen.findByPlaceholderText('Digite o código cvv'), { target: { value: '123' } });
  await press('Continuar');
  await screen.findByRole('button', { name: 'Finalizar pagamento' });
  // The first request stores the existing purchases; the later ones fail.
  const hasKnownPurchases = vi.waitFor(() => expect(payment().purchasesBefore).not.toBeNull());
  await press('Finalizar pagamento');
  await hasKnownPurchases;
  sandbox.fail(PURCHASES);
  await screen.findByText(/Ainda não sabemos/);
  expect(screen.queryByRole('button', { name: 'Finalizar pagamento' })).toBeNull();
  await press('Verificar pagamento');
  // Asks for a second check while the first one may still run. Together they must leave the
  // outcome unknown and the screen no longer busy.
  app.dispatch(checkPayment());
  await vi.waitFor(() => expect(payment()).toMatchObject({ isPaymentUnknown: true, isProcessingPayment: false }));
  // After a minute the back-end must have processed the payment, and the cart still exists: a list that stays down must
  // not prevent the customer from paying.
  const { now } = Date;
  // Puts the clock a minute ahead. `now` was taken from `Date` before the spy replaced it; a call
  // of `Date.now()` in here would call itself without end.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await press('Verificar pagamento');
  await vi.waitFor(() => expect(app.toasts).toEqual(['finishorder:errors:general']), { timeout: 8000 });
  clock.mockRestore();
  await press('Finalizar pagamento');
  await app.shown(SCREEN.ORDER_DETAIL);
  // The request that got the 502 and the one after the failed check.
  expect(payments()).toBe(2);
}, 30_000);

/** Creates what the app leaves on the device when it is closed during a payment. */
async function storeInterruptedPayment(sentAt: number, stage: OrderStage | null = OrderStage.SENT) {
  // The cart has to exist at the back-end too, with the id that is stored on the device, because
  // the app asks for it after the start.
  const { accounts, baskets } = sandbox.world;
  const group = baskets.openIn(102, accounts.byCpf('52998224725')!);
  baskets.put(group, 5001, undefined, () => 1);
  const line = { id: 5001, sku: 5001, quantity: 1, name: 'Arroz' };
  await app.signIn();
  // `purchasesBefore` holds the purchases of this moment, so one that a test adds later counts as
  // new. `sentAt` tells whether the payment may still run: the tests pass a time one minute ago
  // for a payment that must be over, and the current time for one that may still be processed.
  await stored.save('current', {
    scanCart: {
      actual: { basketGroupId: group.id, productList: [line], totalPrice: 28.9, totalPricePromotion: 28.9 },
      basketGroupInfo: { id: group.id },
      coffeeOrder: [],
      orderedCurrentCart: {},
    },
    scanStore: { storeInfo: { storeId: 102, name: 'Pinheiros', addressId: 70_102 }, currentMode: 'SCAN_GO' },
    scanPayment: {
      finishedOrder: {},
      paymentOptionCode: 'credit-card',
      sentOptionCodes: ['credit-card'],
      purchasesBefore: purchases().map(({ orderId }) => orderId),
      sentAt,
      stage,
      isPostponed: false,
    },
  });
  // Lets a test add a purchase with the same customer and lines, as if the interrupted payment had
  // gone through.
  return group;
}

test('an app that was closed during a payment shows its outcome after the restart', async () => {
  await storeInterruptedPayment(Date.now() - 60_000);
  // As long as the purchases can't be loaded, the outcome stays open. After `heal` the list
  // contains nothing new, so the check reports the payment as failed.
  sandbox.fail(PURCHASES, { drop: true });
  await app.start();
  await screen.findByText(/Ainda não sabemos/);
  sandbox.heal();
  await press('Verificar pagamento');
  await vi.waitFor(() => expect(app.toasts).toEqual(['finishorder:errors:general']));
  // The card must be selected again, since it isn't persisted.
  await press('Finalizar pagamento');
  await app.shown(SCREEN.PAYMENT_METHODS);
  await press('Novo Cartão de Crédito');
  await payWithTypedVisa();
  await app.shown(SCREEN.ORDER_DETAIL);
  // The interrupted payment was only written to the device and never reached the sandbox, so this
  // one request is that of the new card.
  expect(payments()).toBe(1);
}, 30_000);

test('a payment that failed while the app was closed leads to the purchase, which can be paid again', async () => {
  await storeInterruptedPayment(Date.now() - 60_000);
  await app.start();
  await vi.waitFor(() => expect(app.toasts).toEqual(['finishorder:errors:general']), { timeout: 8000 });
  await app.shown(SCREEN.ORDER_SUMMARY);
  await screen.findByRole('button', { name: 'Finalizar pagamento' });
}, 30_000);

test.each([
  ['in its store opens the receipt', 102, SCREEN.ORDER_DETAIL],
  ['for the same amount in another store does not', 101, 'Início'],
])('at the start after a failed payment, a new purchase %s', async (_, storeId, end) => {
  // The stage is null here because the payment is already known to have failed. The order is still
  // stored, and a purchase that turns up later can complete it.
  const { id, customer, baskets } = await storeInterruptedPayment(Date.now(), null);
  const { orderId } = sandbox.world.scanPurchases.add(customer, storeId, baskets[0]!.lines);
  await app.start();
  const isReceipt = end === SCREEN.ORDER_DETAIL;
  // In the case of the other store nothing changes on the screen, so an immediate check would pass
  // before the app had compared anything. The test waits for the request of the cart, and then for
  // the answers.
  if (!isReceipt) await vi.waitFor(() => expect(sandbox.requests(`/baskets/${id}`)).toHaveLength(1));
  await sandbox.answered();
  await app.shown(end);
  expect(payment().finishedOrder.id).toBe(isReceipt ? orderId : undefined);
});

test('while an interrupted payment may still run, it is not reported as failed, and no new cart opens', async () => {
  const group = await storeInterruptedPayment(Date.now());
  await app.start();
  await app.shown('Início');
  enter(102);
  await screen.findByText(/Ainda não sabemos/);
  expect([app.toasts, sandbox.requests('/baskets/create')]).toEqual([[], []]);
  // The back-end has now processed the payment.
  const { orderId } = sandbox.world.scanPurchases.add(group.customer, 102, group.baskets[0]!.lines);
  // A processed payment leaves two traces, the purchase in the list and a cart that is marked as
  // ordered with the purchase's id. The sandbox needs both to look as it would after a real one.
  sandbox.world.baskets.order(group, String(orderId));
  await press('Verificar pagamento');
  await app.shown(SCREEN.ORDER_DETAIL);
  // No payment request was made: the order was found, not paid a second time.
  expect([payment().finishedOrder.id, lines(), payments()]).toEqual([orderId, [[5001, 1]], 0]);
});

test.each([
  [OrderStage.PIX, SCREEN.SCAN_PIX, false],
  [OrderStage.EXIT_CHECK, SCREEN.PAYMENT_QRCODE_VALIDATION, true],
])('after a restart, an order in progress (%s) can be closed and found again', async (stage, name, isPostponed) => {
  await storeInterruptedPayment(Date.now(), stage);
  // The back-end doesn't know this order: its refusal would end the payment.
  sandbox.fail(QR_CODE, { status: 503 });
  await app.start();
  await app.shown(name);
  await press('Voltar');
  await app.shown('Início');
  // Closing keeps either order on the device, but only the one at the exit check is paid and thus
  // postponed. The Pix order still awaits its payment, so `isPostponed` stays false.
  await vi.waitFor(async () =>
    expect((await stored.restore()).get('current')).toMatchObject({ scanPayment: { isPostponed } }),
  );
  enter(102);
  // The store of a postponed order asks a question first. Cancelling it returns to the check at
  // the exit, while confirming it, as in a later test, removes the stored order. The Pix order
  // opens without a question.
  if (isPostponed) (await findAlert()).onCancel?.();
  await app.shown(name);
});

test('a coffee whose payment is found after a restart waits until its customer is in a store again', async () => {
  const { customer, baskets } = await storeInterruptedPayment(Date.now());
  const order = (await stored.restore()).get('current') as { scanStore: object; scanCart: object };
  // Turns the stored order into one with a coffee: the mode becomes that of the virtual menu, and
  // `orderedCurrentCart` gets one product.
  await stored.save('current', {
    ...order,
    scanStore: { ...order.scanStore, currentMode: 'SCAN_GO_VIRTUAL_MENU' },
    scanCart: { ...order.scanCart, orderedCurrentCart: { Café: [{ id: 9402, sku: 9402, quantity: 1 }] } },
  });
  // Added after the order was stored, so it isn't in `purchasesBefore` and counts as the outcome
  // of the interrupted payment.
  sandbox.world.scanPurchases.add(customer, 102, baskets[0]!.lines);
  await app.start();
  await screen.findByText('Seu café ainda não foi pedido');
  await press('Voltar para Início');
  await app.shown('Início');
  await vi.waitFor(async () =>
    expect((await stored.restore()).get('current')).toMatchObject({ scanPayment: { isPostponed: true } }),
  );
  // Finding the payment must not send the coffee's order by itself, since the customer may be far
  // from any counter. It waits for the button, which is offered in store 105 although the payment
  // belongs to store 102.
  expect(sandbox.requests('/virtualmenu/order/create')).toEqual([]);
  enter(105);
  await press('Enviar pedido');
  await screen.findByText('Pedido 41');
  await press('Voltar para Início');
  await vi.waitFor(async () => expect((await stored.restore()).size).toBe(0));
});

test('a customer who left the store without the check at the exit can shop there again', async () => {
  await storeInterruptedPayment(Date.now(), OrderStage.EXIT_CHECK);
  await app.start();
  await press('Voltar');
  await app.shown('Início');
  enter(102);
  (await findAlert()).onConfirm?.();
  await vi.waitFor(async () => expect((await stored.restore()).size).toBe(0));
});

test('a customer who left the store without the check at the exit can shop in another store', async () => {
  await storeInterruptedPayment(Date.now(), OrderStage.EXIT_CHECK);
  await app.start();
  await app.shown(SCREEN.PAYMENT_QRCODE_VALIDATION);
  enter(105);
  // The other store opens without an answer to any question, and the products of the paid order
  // don't come along.
  await app.shown(SCREEN.MENU_COFFEE);
  expect(lines()).toEqual([]);
});

test('a change of the cart while its payment runs leads to the receipt, not into a new cart', async () => {
  await checkout(102, [5001]);
  sandbox.fail(PROCESS, { holdMs: 1500, times: 1 });
  await payWithVisa();
  await vi.waitFor(() => expect(payments()).toBe(1));
  // Waits until the back-end has made the purchase while its response is still held back. Product
  // 7001 comes after that, so it can't be part of what was paid, and the receipt must list 5001
  // alone.
  await vi.waitFor(() => expect(purchases()[0]!.lines).toMatchObject([{ product: { id: 5001 }, quantity: 1 }]));
  pushToCart();
  app.dispatch(addProductByCode(sandbox.world.products.byId(7001)!.ean));
  await app.shown(SCREEN.ORDER_SUMMARY);
  await app.shown(SCREEN.ORDER_DETAIL);
  expect([lines(), app.alerts]).toEqual([[[5001, 1]], []]);
});

test('paying works while the list of purchases is down, and charges once', async () => {
  await checkout(102, [5001]);
  const before = purchases().length;
  // Already down before the payment starts, so the app has no list of earlier purchases to compare
  // with. It must pay nonetheless, and later still recognise the new purchase as its own.
  sandbox.fail(PURCHASES);
  sandbox.fail(PROCESS, { drop: true, times: 1 });
  await payWithVisa();
  await screen.findByText(/Ainda não sabemos/);
  sandbox.heal();
  await press('Verificar pagamento');
  await app.shown(SCREEN.ORDER_DETAIL);
  expect([payments(), purchases().length, payment().finishedOrder.id]).toEqual([
    1,
    before + 1,
    purchases()[0]!.orderId,
  ]);
});

const payAgain = () => press('Finalizar pagamento');
/**
 * Ends when the payment has been sent, which suits payments that are going to fail; `payByPix`
 * also waits for the screen with the code.
 */
const payWithPix = async () => {
  await press('Pix');
  await screen.findByText('Resumo da compra');
  await finish();
};

// A row holds the method whose payment fails, how the cart is ordered afterwards, the two steps of
// the customer and the last screen. In the first two rows the purchase was made by a method that
// this phone didn't send, so an alert and an empty cart follow. In the third it matches the card
// payment and becomes the receipt.
test.each([
  ['card', 'by Pix, on another phone', payWithVisa, payAgain, SCREEN.SCAN_PRODUCT],
  ['Pix', 'by card, on another phone', payWithPix, payAgain, SCREEN.SCAN_PRODUCT],
  ['card', 'by card after all', payWithVisa, () => enter(102), SCREEN.ORDER_DETAIL],
])(
  'a cart whose payment failed (%s) and that is then ordered %s',
  async (_, how, pay, next, end) => {
    await checkout(102, [5001]);
    sandbox.fail(PROCESS, { status: 502, times: 1 });
    await pay();
    await vi.waitFor(() => expect(app.toasts).toEqual(['finishorder:errors:general']));
    const { baskets, pix, scanPurchases } = sandbox.world;
    const group = baskets.groups.get(String(cart().basketGroupId))!;
    const purchase = scanPurchases.add(group.customer, 102, group.baskets[0]!.lines);
    // Makes the purchase one that was paid by Pix; without this it stands for a payment by card.
    if (how.startsWith('by Pix')) pix.expect(group, [purchase], cart().totalPricePromotion);
    baskets.order(group, String(purchase.orderId));
    await next();
    await app.shown(end);
    const isReceipt = end === SCREEN.ORDER_DETAIL;
    expect([payment().finishedOrder.id, app.alerts.length]).toEqual(isReceipt ? [purchase.orderId, 0] : [undefined, 1]);
    expect(lines()).toEqual(isReceipt ? [[5001, 1]] : []);
  },
  30_000,
);

test('after a response without the list of purchases, an earlier one does not become the receipt', async () => {
  await checkout(102, [5001]);
  // Without an earlier purchase there would be nothing to mistake for the receipt, and the test
  // would pass whatever the app does.
  expect(purchases()).not.toEqual([]);
  // A successful response that lacks the list must not be read as an empty list: all earlier
  // purchases would then look new, and one could become the receipt. Because of `times: 1`, the
  // check after the payment gets the real list.
  sandbox.fail(PURCHASES, { status: 200, body: { content: {} }, times: 1 });
  sandbox.fail(PROCESS, { status: 502, times: 1 });
  await payWithVisa();
  await vi.waitFor(() => expect(app.toasts).toEqual(['finishorder:errors:general']), { timeout: 8000 });
  expect(payment().finishedOrder).toEqual({});
});

test('a refused payment shows the reason, and removed bags cost nothing', async () => {
  await checkout(102, [5001], 2);
  app.dispatch(updateBagsAndValidateCheckout(0));
  // Taking the bags away must remove their line. The wait for the validation keeps the payment
  // from starting while the cart is still changing.
  await vi.waitFor(() => expect([lines(), payment().isValidatingCheckout]).toEqual([[[5001, 1]], false]));
  await payWithVisa('000');
  await vi.waitFor(() => expect(app.toasts).toEqual(['finishorder:errors:paymentnotauthorized']));
  // After a clear refusal there is no outcome left to look for, so nothing may stay stored on the
  // device.
  expect([payment().isProcessingPayment, (await stored.restore()).size]).toEqual([false, 0]);
});

test('a new card pays without being saved or persisted, also after an unsupported one was entered', async () => {
  await checkout(102, [5001]);
  await press('Novo Cartão de Crédito');
  const number = await screen.findByTestId('checkout:payment:cardNumber');
  fireEvent.change(number, { target: { value: '3528000000000007' } });
  await press('Ok, entendi.');
  await payWithTypedVisa();
  await app.shown(SCREEN.ORDER_DETAIL);
  const everything = JSON.stringify([Object.entries(localStorage), sandbox.events(), app.params() ?? {}]);
  expect(everything).not.toContain(VISA);
  // The number is searched for as plain digits and in groups of four, since 4539578763621486
  // starts with '4539 5787' when it is written with spaces.
  expect(everything).not.toContain('4539 5787');
});

async function payByPix() {
  await payWithPix();
  await app.shown(SCREEN.SCAN_PIX);
}

test('a card that needs only its number can pay', async () => {
  await checkout(102, [5001]);
  await press('Novo Cartão de Crédito');
  fireEvent.change(await screen.findByTestId('checkout:payment:cardNumber'), { target: { value: SODEXO } });
  await vi.waitFor(() => expect(payment().cardType).toBe('Sodexo'));
  // The form must leave out the date for this type of card, and let the customer continue with the
  // number alone.
  expect(screen.queryByTestId('checkout:payment:expirationDate')).toBeNull();
  await press('Continuar');
  await press('Não');
  await screen.findByText('Resumo da compra');
  await finish();
  await app.shown(SCREEN.ORDER_DETAIL);
});

test('an expired Pix payment puts the same products into a new cart', async () => {
  await checkout(102, [5001, 7001], 1);
  const [before, group] = [lines(), cart().basketGroupId];
  // Has to be set before the payment, as the Pix code is created with it.
  sandbox.world.pix.expiresInMs = 1500;
  // With the response lost, only the back-end knows when the payment expires.
  sandbox.fail(PROCESS, { drop: true, times: 1 });
  await payByPix();
  await app.shown(SCREEN.SCAN_ORDER_ERROR);
  // The first attempt to open a new cart fails. The error screen must keep the old products and
  // its button, so that the second press can still succeed.
  sandbox.fail(CREATE, { status: 503, times: 1 });
  await press('Refazer Pedido');
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  await press('Refazer Pedido');
  await app.shown(SCREEN.SCAN_PRODUCT);
  await vi.waitFor(() => expect(lines()).toEqual(before));
  // The same products, but in a different cart, since the old one belongs to the expired order.
  expect(cart().basketGroupId).not.toBe(group);
  await vi.waitFor(() => expect(payment()).toMatchObject({ finishedOrder: {}, isRestartingOrder: false }));
});

test('a Pix payment that is given up leaves an empty cart, as its question says', async () => {
  await checkout(102, [5001]);
  await payByPix();
  await screen.findByText('Copie o código PIX:');
  // Several of these buttons can exist at once, with which `press` would fail; the last one is
  // that of the Pix screen.
  fireEvent.click((await screen.findAllByRole('button', { name: 'Voltar' })).at(-1)!);
  await press('Sim');
  await app.shown(SCREEN.SCAN_PRODUCT);
  await vi.waitFor(() => expect(payment()).toMatchObject({ finishedOrder: {}, isRestartingOrder: false }));
  // Unlike after an expired payment, the products aren't put into the new cart.
  expect(lines()).toEqual([]);
});

test('without a response the Pix code can be closed, and the next visit returns to it', async () => {
  await checkout(102, [5001]);
  // While the state of the Pix payment can't be loaded, the app can't rule out that it was paid.
  // Giving it up therefore leads to the start and keeps the order, instead of opening a new cart.
  sandbox.fail(QR_CODE, { status: 503 });
  await payByPix();
  await app.shown(SCREEN.SCAN_PIX);
  fireEvent.click((await screen.findAllByRole('button', { name: 'Voltar' })).at(-1)!);
  await press('Sim');
  await app.shown('Início');
  enter(102);
  await app.shown(SCREEN.SCAN_PIX);
});

test('a new visit after a failed order restores its products, except those that are sold out', async () => {
  await checkout(102, [7001, 5001, 7004], 1);
  sandbox.world.pix.expiresInMs = 1500;
  await payByPix();
  await app.shown(SCREEN.SCAN_ORDER_ERROR);
  fireEvent.click((await screen.findAllByRole('button', { name: 'Voltar' })).at(-1)!);
  await app.shown('Início');

  sandbox.world.products.byId(7001)!.offers[0]!.stock = 0;
  sandbox.fail(ADD, { status: 503, times: 1 });
  // The back-end adds this product although its response is lost. A blind repetition would give a
  // quantity of 2, whereas the cart below must have 1 of each.
  sandbox.fail(ADD, { drop: true, times: 1 });
  enter(102);
  await app.shown(SCREEN.SCAN_PRODUCT);
  // The comparison ignores the order of the lines. Product 7001 is missing because its stock was
  // set to 0, which the toast tells the customer.
  expect(Object.fromEntries(lines())).toEqual({ 5001: 1, 7004: 1, 324_495: 1 });
  expect(app.toasts).toEqual(['scan-and-go:payment:cart-incomplete']);
});

test('giving up a Pix order that has already been paid opens the receipt', async () => {
  await checkout(102, [5001]);
  const before = purchases().length;
  await payByPix();
  await screen.findByText('Copie o código PIX:');
  // The payment arrives while the app still shows the code, so the app finds out only when the
  // customer gives up. It must then keep the products and open the receipt instead of a new cart.
  sandbox.world.pix.report('PAID', { isSilent: true });
  fireEvent.click((await screen.findAllByRole('button', { name: 'Voltar' })).at(-1)!);
  await press('Sim');
  await app.shown(SCREEN.ORDER_DETAIL);
  expect([lines(), purchases().length]).toEqual([[[5001, 1]], before + 1]);
  expect(payment().isRestartingOrder).toBe(false);
});

test('a coffee order that failed, or may have failed, shows a notice', async () => {
  await checkout(105, [9402]);
  // The failures are used up in this order. The 422 means that no coffee was ordered; the 409
  // answers the second attempt, after which the coffee may already have been ordered, so the
  // notice changes.
  sandbox.fail(COFFEE, { status: 422, times: 1 });
  sandbox.fail(COFFEE, { status: 409, times: 1 });
  await payWithVisa();
  await screen.findByText('Seu café ainda não foi pedido');
  await press('Enviar pedido');
  await screen.findByText('Seu café pode já ter sido pedido');
  // A message leads the customer away, who scans the counter's code again.
  replaceToHome();
  await app.shown('Início');
  enter(105);
  await press('Enviar pedido');
  await screen.findByText('Pedido 41');
  expect(screen.queryByText(/^Seu café/)).toBeNull();

  // Once the coffee has been ordered, the next scan of the store's code no longer returns to this
  // order but clears it.
  enter(105);
  await vi.waitFor(() => expect(payment().finishedOrder).toEqual({}));
});
