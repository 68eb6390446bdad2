/*
 * Runs the whole app against a sandbox that plays the back-end and the bank, and presses the
 * buttons by their Portuguese labels. A typical test places a Pix order, waits until the app
 * listens to the payment's topic, reports a status and then checks the screen, the toasts and the
 * state. The status can reach the app by a live message, by the customer's own check or by the
 * check when the time is over, and the tests cover each path. Settings such as `expiresInMs` and
 * the planned faults must be in place before the step that they affect.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK, jumpToAdega } from '@/core/navigation/adegaStack';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { completePayment, prepareOrder } from '@/features/checkout/payment/actions';
import { Money } from '@/utils/Money';

import { checkoutOf } from '../../../../test/checkout';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
// Loads the lazy screens up front, as on a phone.
import '@/features/checkout/orderConclusion/screens/OrderDetailScreen';
import '@/features/checkout/orderConclusion/screens/OrderErrorScreen';

import { PixCode } from './components/PixCode';
import { usePixPayment } from './usePixPayment';
import './screens/PixPaymentScreen';

const sandbox = useSandbox();
const app = testApp(sandbox);
const checkout = checkoutOf(app, sandbox);
const { SCREEN } = ECOM_STACK;

const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
/**
 * Matches the topics that `usePixPayment` listens to and leaves out those of other features.
 */
const pixTopics = () => sandbox.world.live.topics().filter((topic) => topic.includes('/pix-'));
/**
 * A live message sent before the app listens would be lost, so tests wait for this before they
 * report a status.
 */
const hears = () => vi.waitFor(() => expect(pixTopics()).toHaveLength(1));
/**
 * Reads the state anew at each call, so values from before and after a step can be compared.
 */
const cart = () => app.state().cart.actual!;

async function orderWithPix(ecom?: ZOVEcomTypeEnum) {
  await checkout.open(ecom);
  return payWithPix();
}
async function payWithPix() {
  await checkout.payWithPix();
  // Read before the payment is completed, because the cart is replaced later.
  const total = cart().totalPricePromotion;
  app.dispatch(completePayment());
  await screen.findByText('Copie o código PIX:');
  return total;
}

test('only a payment confirmed by the bank completes the order', async () => {
  const total = await orderWithPix();
  const [order] = sandbox.world.orders.all;
  await screen.findByText(`n° ${order!.baseId}`, { exact: false });
  expect(screen.getByText('Valor a ser pago:').parentElement!.textContent).toContain(Money.reais(total));
  screen.getByText(sandbox.world.pix.payments[0]!.code);
  await hears();
  // `pixStompValidateSaga` drops both: one only says that the code was made, and after the other
  // the customer may try again.
  for (const status of ['QRCODE_GENERATED', 'ERROR'] as const) sandbox.world.pix.report(status);
  // None of these has a status that the saga knows, not even the plain string. Each leads to
  // `pixCatchUp`, which asks the back-end and doesn't find PAID there.
  for (const message of [{}, 'PAID?', { status: 'PENDING' }]) sandbox.world.live.publish(pixTopics()[0]!, message);
  await press('Validar meu pagamento');
  // Exactly one toast: it comes from the button, as the five messages before it must show none.
  await vi.waitFor(() => expect(app.toasts).toEqual(['pix-payment:payment-not-validated']));
  expect([app.screen(), pixTopics().length]).toEqual(['Pague seu Pix', 1]);

  const before = cart().id;
  sandbox.world.pix.report('PAID');
  await app.shown(SCREEN.ORDER_DETAIL);
  await screen.findByText('Pronto!');
  await vi.waitFor(() => expect(cart().id).not.toBe(before));
  await vi.waitFor(() => expect(pixTopics()).toEqual([]));
  expect(app.state().payment.isProcessingPayment).toBe(false);
});

test('a customer who shops in another store is led back to the payment, and sees there that it is done', async () => {
  await orderWithPix();
  await hears();
  const toWineStore = () => {
    app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.ADEGA));
    jumpToAdega();
    return app.shown(ADEGA_STACK.SCREEN.DELIVERY);
  };
  await toWineStore();
  // Preparing another order while a payment is pending leads back to that payment.
  app.dispatch(prepareOrder());
  await app.shown(SCREEN.PIX_PAYMENT);
  await toWineStore();
  sandbox.world.pix.report('PAID');
  await app.shown(SCREEN.ORDER_DETAIL);
  // The running shop must change back too, not just the screen.
  expect(app.state().ecomCore.currentRunning).toBe(ZOVEcomTypeEnum.STORE);
});

test('a Pix payment in a store and that of the groceries keep their own codes and outcomes', async () => {
  await orderWithPix();
  await hears();
  const { baskets, pix } = sandbox.world;
  const { customer } = pix.payments[0]!.ordered;
  const group = baskets.open(customer, 'scango', { storeId: 101 });
  // The newest payment comes first in `payments`, so from here on the groceries are at index 1 and
  // the store's payment at index 0.
  pix.expect(group, [{ groupId: 9001, status: '' }], 12.5);
  const onPaymentValidated = vi.fn();
  // Uses the hook without its screen, so that two payments with different basket ids are waited
  // for at the same time.
  function PaymentInStore() {
    const payment = { brand: sandbox.world.brand, customerId: customer.id, basketId: group.id };
    usePixPayment({ ...payment, onPaymentValidated, onOrderError: () => {} });
    return <PixCode basketId={group.id} storeColor="$primaryColor" onValidate={() => {}} />;
  }
  const inStore = app.draw(<PaymentInStore />);
  for (const { code } of pix.payments) await screen.findByText(code);
  await vi.waitFor(() => expect(pixTopics()).toHaveLength(2));
  pix.report('PAID');
  await vi.waitFor(() => expect(onPaymentValidated).toHaveBeenCalledOnce());
  inStore.unmount();
  // The groceries still wait: their screen stays and the order is still being processed.
  expect([app.screen(), app.state().payment.isProcessingPayment]).toEqual(['Pague seu Pix', true]);
  // A toast would seem to confirm the groceries, which are still unpaid.
  expect(app.toasts).toEqual([]);
  screen.getByText(pix.payments[1]!.code);

  pix.report('PAID', { group: pix.payments[1]!.ordered.id });
  await app.shown(SCREEN.ORDER_DETAIL);
  // No other payment is waiting now, so `isAnotherWaiting` no longer holds the toast back.
  expect(app.toasts).toEqual(['pix-payment:payment-validated']);
});

test('in the same-hour store the customer can check the payment', async () => {
  await orderWithPix(ZOVEcomTypeEnum.SAME_HOUR);
  await hears();
  sandbox.world.pix.report('PAID', { isSilent: true });
  await press('Validar meu pagamento');
  await app.shown(SAME_HOUR_STACK.SCREEN.ORDER_DETAIL);
  // Each entry starts with its HTTP method. The set drops repeats, so this needs at least one
  // request and allows only POST, while the store's tests plan their faults for a GET.
  expect(new Set(sandbox.requests('/qrcode/').map((request) => request.split(' ')[0]))).toEqual(new Set(['POST']));
});

test('checking the payment of a cancelled order shows that its time is over', async () => {
  await orderWithPix();
  await hears();
  sandbox.world.pix.report('CANCELED', { isSilent: true });
  await press('Validar meu pagamento');
  await screen.findByText('O prazo para pagamento expirou!');
  // CANCELED leads to the expiration instead of `pixValidate`, so the toast for an unpaid order
  // must not appear either.
  expect(app.toasts).toEqual([]);
});

test('an order that was paid at the last moment does not expire', async () => {
  // When the 3000 ms are over, `pixCatchUp` asks the back-end once more. It finds PAID there, so
  // the order is completed without a press of the button.
  sandbox.world.pix.expiresInMs = 3000;
  await orderWithPix();
  sandbox.world.pix.report('PAID', { isSilent: true });
  await app.shown(SCREEN.ORDER_DETAIL);
});

test('an order whose payment has failed expires', async () => {
  sandbox.world.pix.expiresInMs = 3000;
  await orderWithPix();
  // The message alone changes nothing. Only the check after the time limit treats ERROR as the
  // end, because `isOver` is set then.
  sandbox.world.pix.report('ERROR');
  await screen.findByText('O prazo para pagamento expirou!');
});

test('an order whose payment has arrived is not given up', async () => {
  await orderWithPix();
  await hears();
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/qrcode/:group', { status: 503, times: 1 });
  // Giving up checks the payment first. The first check meets the 503 and the order stays open;
  // the second finds it paid.
  for (const answer of ['error:connection', 'pix-payment:payment-validated']) {
    sandbox.world.pix.report('PAID', { isSilent: true });
    await press('Voltar');
    await press('Sim');
    // `splice(0)` also empties the list, so each round sees only its own toast.
    await vi.waitFor(() => expect(app.toasts.splice(0)).toEqual([answer]));
  }
  await app.shown(SCREEN.ORDER_DETAIL);
});

// Places two orders in a row, which takes longer than other tests on a busy machine.
test(
  'after a payment that failed the next order waits for its own, until the customer gives it up',
  { timeout: 60_000 },
  async () => {
    sandbox.world.pix.expiresInMs = 3000;
    await orderWithPix();
    // Taken now, because the next order's payment will be at the front of the list.
    const [expired] = sandbox.world.pix.payments;
    await app.shown(SCREEN.ORDER_ERROR);
    await screen.findByText('O prazo para pagamento expirou!');
    // The button is busy until the next cart is loaded.
    await vi.waitFor(() => expect(app.state().cart.isLoading).toBe(false));
    await press('Refazer Pedido');
    await app.shown(SCREEN.HOME);
    await vi.waitFor(() => expect(cart().totalProductsQuantity).toBe(3));

    // Long enough that the second payment can't expire during the test.
    sandbox.world.pix.expiresInMs = 60_000;
    await checkout.goOn();
    await payWithPix();
    await hears();
    // Pays the expired order, which must not count for the new one.
    sandbox.world.pix.report('PAID', { group: expired!.ordered.id });
    await press('Validar meu pagamento');
    await vi.waitFor(() => expect(app.toasts).toEqual(['pix-payment:payment-not-validated']));

    // Going back in the browser must ask the same question as the button.
    act(() => void window.dispatchEvent(new PopStateEvent('popstate', { state: null })));
    await screen.findByText('Deseja desistir da compra?');
    await press('Não');
    expect(app.screen()).toBe('Pague seu Pix');
    await press('Voltar');
    await press('Sim');
    await app.shown(SCREEN.HOME);
    // Giving up leaves an empty cart, whereas ordering again after the failure brought the 3
    // products back.
    await vi.waitFor(() => expect(cart().totalProductsQuantity).toBe(0));
    expect([pixTopics(), app.state().payment.isProcessingPayment]).toEqual([[], false]);
  },
);

test.each([
  ['that got lost', { drop: true }],
  ['of a back-end in trouble', { status: 503 }],
  ['without a code', { status: 200, body: { content: {} } }],
])('after a response %s the code is requested again, and the order stays valid', async (_, fault) => {
  await checkout.open();
  await checkout.payWithPix();
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/qrcode/:group', { ...fault, times: 1 });
  app.dispatch(completePayment());
  const payment = () => Object.values(app.state().pix)[0]!;
  // `fetchCode` waits 5000 ms before it asks again, so the default limit of `waitFor` would be too
  // short.
  await vi.waitFor(() => expect(payment().qrCodeString).not.toBe(''), 9000);
  expect(payment().pixOrderError).toBe('');
});

test('while the back-end has no code, the order can be given up', async () => {
  await checkout.open();
  // Doesn't use the helper `payWithPix`, which waits for a code that never comes here.
  await checkout.payWithPix();
  // Without `times` the fault stays, and `fetchCode` goes on trying until the customer leaves.
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/qrcode/:group', { status: 503 });
  app.dispatch(completePayment());
  await app.shown(SCREEN.PIX_PAYMENT);
  await press('Voltar');
  await press('Sim');
  await app.shown(SCREEN.HOME);
});

test('without a code to pay with, the order fails', async () => {
  await checkout.open();
  await checkout.payWithPix();
  // A 404 may mean that the code is late, so `fetchCode` asks 3 times before it lets the order
  // fail.
  sandbox.fail('GET /api/ecommerce/:brand/v2/checkout/qrcode/:group', { status: 404 });
  app.dispatch(completePayment());
  await screen.findByText('Não conseguimos gerar outra chave PIX! :(');
});
