/*
 * Runs the checkout's closing screens in the whole app against a simulated back-end. Most tests
 * sign in, open a shop, push a screen and then compare what is shown with the requests, orders and
 * events that the sandbox recorded. Failures and delays are set on the sandbox just before the
 * press they should affect. The last group draws the delivery card alone, but still inside a
 * started app, because the card reads the running store.
 */
import { fireEvent, screen } from '@testing-library/react';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { ZOVOrderErrorCode } from '@/core/enums/ZOVOrderErrorCode';
import { getText } from '@/core/getText';
import { ECOM_STACK, jumpToEcom, pushToStoreOrderError, pushToStoreOrderSummary } from '@/core/navigation/ecomStack';
import { jumpTo } from '@/core/navigation/navigate';
import { TAB } from '@/core/navigation/rootRoutes';
import { setCurrentEcom } from '@/core/shop/actions';
import { resetPayments, setConcludedOrderData } from '@/features/checkout/payment/actions';

import { checkoutOf } from '../../../../test/checkout';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { ZOVSellerInfoCard } from './components/ZOVSellerInfoCard';
// Loads the lazy screens up front, as on a phone.
import './screens/OrderDetailScreen';
import './screens/OrderErrorScreen';
import './screens/OrderSummaryScreen';

const sandbox = useSandbox();
const app = testApp(sandbox);
const checkout = checkoutOf(app, sandbox);
const { SCREEN } = ECOM_STACK;
/**
 * Waits for the button to appear, so a test can press it right after a navigation.
 */
const press = async (name: string | RegExp) => void fireEvent.click(await screen.findByRole('button', { name }));

/**
 * The order matters: the customer is signed in before the app starts, and the store is set as
 * running before the jump to its screens.
 */
async function openShop() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(setCurrentEcom(ZOVEcomTypeEnum.STORE));
  jumpToEcom();
  await app.shown(SCREEN.DELIVERY);
}

/**
 * Looked up on each call, so the checks read the account as the back-end holds it after a save.
 */
const ana = () => sandbox.world.accounts.byCpf('52998224725')!;
const numbers = () => ana().phones.map(({ phoneNumber }) => phoneNumber);
/**
 * Replaces the whole value of the field in one change event; it doesn't type key by key.
 */
const typeNumber = (value: string) =>
  void fireEvent.change(screen.getByRole('textbox', { name: /^Celular/ }), { target: { value } });

test('no order is placed until a mobile number is registered', async () => {
  // Leaves only the home phone, so the form starts without a mobile number.
  ana().phones = ana().phones.filter(({ type }) => type === 'home');
  await openShop();
  pushToStoreOrderSummary();
  await press('Finalizar Pedido');
  await screen.findByText('Celular inválido');
  // The press has to stop at the validation, before any request goes out.
  expect(sandbox.requests('checkout/process')).toEqual([]);

  // Seven digits are too few for a mobile number, so the form's own button must not send anything
  // either.
  typeNumber('1198877');
  await press('Alterar');
  await screen.findByText('Celular inválido');
  expect(sandbox.requests('customer/save')).toEqual([]);
  typeNumber('11988776655');
  await press('Alterar');
  // Two phones: the home phone that was kept and the new mobile number.
  await vi.waitFor(() => expect(app.state().user.user!.phones).toHaveLength(2));
  // Still called new after the customer was loaded again with this number.
  await screen.findByText('Celular cadastrado!');
  // The new number comes last because withCellphone appends it when no mobile number was known.
  expect(numbers()).toEqual(['32654410', '988776655']);
});

test('an order whose response was lost is looked up, not placed again; then it is shown and reported once', async () => {
  await checkout.open();
  await checkout.payWith('CartaoVisa', '4539578763621486');
  const before = sandbox.world.orders.all.length;
  pushToStoreOrderSummary();
  // Waits for the known orders before the failures are set, so that loading them isn't hit by the
  // 503 below.
  await vi.waitFor(() => expect(app.state().payment.knownOrders).not.toBeNull());
  // The back-end places the order but its response gets lost, once. The lookup of the last orders
  // fails as well, so the app can't tell yet whether the order exists.
  sandbox.fail('POST /api/ecommerce/:brand/v2/checkout/process/:group', { drop: true, times: 1 });
  sandbox.fail('GET /api/ecommerce/:brand/order/lastOrders/:department/:page', { status: 503 });
  await press('Finalizar Pedido');
  await screen.findByRole('button', { name: 'Verificar pedido' });
  // While the outcome is unknown, the normal button must stay disabled, or a second press could
  // place the purchase twice.
  expect(screen.getByRole('button', { name: 'Finalizar Pedido' }).getAttribute('aria-disabled')).toBe('true');
  sandbox.heal();
  await press('Verificar pedido');

  await app.shown(SCREEN.ORDER_DETAIL);
  await screen.findByText('Entrega 2');
  // The cart is split into two deliveries, so one purchase adds two orders. Placing it again would
  // have added four.
  expect(sandbox.world.orders.all.length - before).toBe(2);
  // The sandbox lists the newest orders first.
  const { groupId } = sandbox.world.orders.all[0]!;
  // The number sits in an element of its own, so the full sentence is read from its parent. The
  // pattern below uses \s because the space before the number may be a non-breaking one.
  const sentence = () => screen.getByText(`nº ${groupId}`).parentElement!.textContent;
  expect(sentence()).toMatch(new RegExp(`^Seu pedido nº\\s${groupId} foi efetuado com sucesso.$`));
  await vi.waitFor(() => expect(sandbox.events('ebit')).toHaveLength(1));
  expect(sandbox.events('ebit')[0]).toMatchObject({
    payload: {
      storeId: '904',
      transactionId: String(groupId),
      cardFlag: '6',
      deliveryTime: '5',
      l5: expect.stringMatching(/.+\|.+/),
    },
  });

  // The purchase is still shown after a visit to another tab.
  jumpTo(TAB.TAB_MENU);
  // Leaving the screen clears the purchase in the store; what is shown afterwards comes from the
  // copy the screen keeps.
  await vi.waitFor(() => expect(app.state().payment.concludedOrder.data).toBeNull());
  jumpToEcom();
  await app.shown(SCREEN.ORDER_DETAIL);
  expect(sentence()).toContain(String(groupId));
  // Coming back to the screen must not report the purchase a second time.
  expect(sandbox.events('ebit')).toHaveLength(1);
});

test('an order waits for the discount of the selected card and charges the discounted total', async () => {
  sandbox.world.products.byId(1001)!.offers[0]!.hasCardPrice = true;
  await checkout.open();
  const before = app.state().cart.actual!.totalPricePromotion!;
  // Holds the discount request for 1500 ms, so that the first press below falls into the time when
  // the new total isn't known.
  sandbox.fail('POST /api/ecommerce/:brand/v2/checkout/processOffer/:group', { holdMs: 1500 });
  // Not awaited on purpose: the press has to happen while the card is still being selected.
  const chosen = checkout.payWith('CartaoZureItau', '5358150000000000');
  pushToStoreOrderSummary();
  await press('Finalizar Pedido');
  await chosen;
  const total = app.state().cart.actual!.totalPricePromotion!;
  expect(total).toBeLessThan(before);
  // The early press has neither shown a message nor sent an order.
  expect([app.toasts, sandbox.requests('/process/')]).toEqual([[], []]);
  await screen.findByText('5 dias úteis', { exact: false });
  await press('Finalizar Pedido');
  await app.shown(SCREEN.ORDER_DETAIL);
  // The purchase consists of the two newest orders, so the charged amount is the sum of the
  // payments of both.
  const paid = sandbox.world.orders.all.slice(0, 2).flatMap(({ payments }) => payments);
  // Sums of decimal amounts can differ in the last binary digits, hence the comparison to five
  // places.
  expect(paid.reduce((sum, { value = 0 }) => sum + value, 0)).toBeCloseTo(total, 5);
});

test('the summary can not be left while a Pix order is being placed, and the order is not shown as paid', async () => {
  await checkout.open();
  await checkout.payWithPix();
  pushToStoreOrderSummary();
  // Keeps the order in progress for 800 ms, long enough to press the back button meanwhile.
  sandbox.fail('POST /api/ecommerce/:brand/v2/checkout/process/:group', { delayMs: 800 });
  await press('Finalizar Pedido');
  // Screens further down the stack stay mounted with their own back buttons; the last one belongs
  // to the screen on top.
  fireEvent.click(screen.getAllByTestId('topBar:back-button').at(-1)!);
  // A deep link can still leave the screen.
  app.dispatch(resetPayments());
  // The route name has a prefix that the shown title lacks; the pattern removes everything up to
  // the first " - ".
  expect(app.screen()).toBe(SCREEN.ORDER_SUMMARY.replace(/^.*? - /, ''));
  // The response still has to lead to the Pix payment, although the payment state was reset while
  // it was on its way.
  await app.shown(SCREEN.PIX_PAYMENT);
});

test('another mobile number replaces the one that is shown, and no other', async () => {
  const [cell] = ana().phones;
  // Two mobile numbers that differ in id and number. Only the first is shown in the form, so only
  // that one may change.
  ana().phones = [cell!, { ...cell!, id: 9, phoneNumber: '912349876' }];
  await openShop();
  pushToStoreOrderSummary();
  await screen.findByDisplayValue('(11) 98142-7735');
  typeNumber('11988776655');
  await press('Alterar');
  await screen.findByText('Número alterado!');
  expect(numbers()).toEqual(['988776655', '912349876']);
});

// Each row holds an error code, the expected heading and a part of the explanation. The first two
// explanations name the order, so they also prove that the id 77 reaches the text.
test.each<[ZOVOrderErrorCode, string, RegExp]>([
  ['PIX_PAYMENT_EXPIRED', 'O prazo para pagamento expirou!', /cancelar o seu pedido n\.º77\. Mas/],
  ['PIX_SECRET_NOT_GENERATED', 'Não conseguimos gerar outra chave PIX! :(', /seu pedido n\.º77 seja/],
  ['DEFAULT', 'Não conseguimos concluir o pedido!', /Houve um problema/],
])(
  'the screen of an order that failed with %s shows the reason, and clears the order when it closes',
  async (code, title, text) => {
    await openShop();
    app.dispatch(setConcludedOrderData({ data: { id: 77 }, error: { code } }));
    pushToStoreOrderError();
    const heading = await screen.findByRole('heading', { name: title });
    // The explanation is the element right after the heading.
    expect(heading.nextElementSibling!.textContent).toMatch(text);
    fireEvent.click(screen.getAllByTestId('topBar:back-button').at(-1)!);
    await app.shown(SCREEN.HOME);
    // Closing must clear both the order and its error, or the next purchase would start with this
    // failure.
    await vi.waitFor(() => expect(app.state().payment.concludedOrder).toMatchObject({ data: null, error: null }));
    expect(app.state().ecomCore.currentRunning).toBe(ZOVEcomTypeEnum.STORE);
  },
);

const storeOrder = { creationType: 'CHECKOUT', sellerName: 'common:brand', isBasket3P: null };
const sellerOrder = { creationType: 'MARKETPLACE', sellerName: 'Casa & Cozinha', isBasket3P: 'casa' };
const slot = { dayChoosed: '24/12/2026', initialHour: '08:00', endHour: '12:00' };

// The rows cover a chosen time slot, no slot, pickup at a store, a seller's own estimate, an
// estimate of 0 that falls back to 5 days, and a delivery from the distribution centre.
test.each([
  [
    { ...storeOrder, ...slot },
    ['Supermercado  n.º 7', 'Vendido e entregue por Ruvena', 'Agendada', '24/12/2026 - 08h00 às 12h00'],
  ],
  [storeOrder, ['Supermercado  n.º 7', 'Vendido e entregue por Ruvena', 'Agendada']],
  [
    { ...storeOrder, deliveryMethodName: 'ZUZODI ZUVIZU' },
    ['Supermercado  n.º 7', 'Vendido e entregue por Ruvena', getText('delivery:title:store')],
  ],
  [
    { ...sellerOrder, sellerFreight: { sellerDeliveryEstimateDays: 1 } },
    ['Casa & Cozinha  n.º 7', 'Vendido e entregue por Casa & Cozinha', 'Sua compra chegará em até', '1 dia útil'],
  ],
  [
    { ...sellerOrder, sellerFreight: { sellerDeliveryEstimateDays: 0 }, intelipostDays: 5 },
    ['Casa & Cozinha  n.º 7', 'Vendido e entregue por Casa & Cozinha', 'Sua compra chegará em até', '5 dias úteis'],
  ],
  [
    { ...storeOrder, creationType: 'CHECKOUT_CD_NAL', intelipostDays: 9 },
    ['Eletro vendido pelo CD  n.º 7', 'Vendido e entregue por Ruvena', 'Sua compra chegará em até', '9 dias úteis'],
  ],
])('the card of a delivery shows its seller and its delivery time: %#', async (order, lines) => {
  // Sets the running store, without which the card couldn't find the name "Supermercado".
  await openShop();
  // The row's values are spread last, so they override the defaults for the day and the delivery
  // method.
  const { container } = app.draw(
    <ZOVSellerInfoCard
      index={0}
      orderNumber={7}
      dayChoosed={null}
      deliveryMethodName="ENTREGA TRADICIONAL"
      storeColor="$primaryColorV2Colors"
      {...order}
    />,
  );
  // On the web, each React Native text gets a dir attribute, also when nested. Keeping only the
  // outermost ones gives one entry per line of the card.
  const shown = [...container.querySelectorAll('[dir]')]
    .filter((element) => !element.parentElement?.closest('[dir]'))
    .map(({ textContent }) => textContent);
  // The index is zero-based, so index 0 is shown as delivery 1.
  expect(shown).toEqual(['Entrega 1', ...lines]);
});
