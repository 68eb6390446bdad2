/*
 * Runs the orders screens inside the whole app against a sandbox back-end and checks them by their
 * visible Portuguese texts. A test first adjusts the sandbox's orders or failures where it needs
 * to, then signs in, starts the app and reaches the orders by a press, a deep link or a dispatched
 * action. The helpers wait for elements to appear, so steps can follow each other without pauses.
 * Final checks read the screen, the app's state or the requests that the sandbox recorded.
 */
import { fireEvent, screen } from '@testing-library/react';

import { redirectDeepLink } from '@/core/links/actions';
import { jumpToSameHour } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchMyOrders } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Passed to each wait of the helpers, because a step may include loading a screen and several
 * requests.
 */
const patient = { timeout: 5000 };
/**
 * With several matches the first one is clicked, so in a list this acts on its topmost order. With
 * none, the wait rejects and the test fails before the click.
 */
const press = async (name: string | RegExp) => {
  const [first] = await screen.findAllByRole('button', { name }, patient);
  fireEvent.click(first!);
};
const text = (shown: string | RegExp) => screen.findByText(shown, {}, patient);

async function openOrders() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  fireEvent.click(await screen.findByRole('link', { name: 'acessar meus pedidos' }, patient));
}

test('a page without trackable orders still leads to the other pages', async () => {
  // Sixteen is more than one page of ten but less than two, so the first page can be without a
  // trackable order while the second still has one to open.
  for (const order of sandbox.world.orders.all.slice(0, 16)) order.status = '';
  await openOrders();
  await text('1 - 10 de 25');
  expect(screen.queryByText('número digitado.')).toBeNull();
  await press('Próxima página');
  await text('11 - 20 de 25');
  await press('Ver Detalhes');
});

test('leaving an order returns to the list, where it can be bought again', async () => {
  await openOrders();
  await press('Ver Detalhes');
  // The first button in the list was pressed, so the first order of this department must be the
  // one that opened.
  const [order] = sandbox.world.orders.all.filter(({ department }) => department === 'ecom');
  await text(`Entrega nº ${order!.baseId}`);
  await text('RESUMO DO PEDIDO');
  await press('Voltar');
  await app.shown('tab-home-fidelity-meus-pedidos');
  await press('Recomprar');
  await text('Deseja recomprar o pedido? Os produtos serão adicionados ao seu carrinho atual.');
  await press('Sim');
  await vi.waitFor(() => expect(app.state().myOrders.redoPurchaseOrderId).toBe(order!.baseId), patient);
  await app.shown('ecommerce:modo-entrega');
});

test('a link opens an order before a delivery is selected; a failed request can be repeated, one for an unknown order not', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  const order = sandbox.world.orders.all.find(({ status }) => status === 'RIE')!;
  // Only one request fails. The repeat after the press gets the regular answer, which is why
  // exactly two requests are expected below.
  sandbox.fail('GET /api/ecommerce/:brand/order/details/:order', { status: 503, times: 1 });
  app.dispatch(redirectDeepLink(`https://www.ruvena.example/user/pedidos/detalhes/${order.baseId}`));
  await text(`Entrega nº ${order.baseId}`);
  await press('Tente novamente');
  await text('CLIENTE AUSENTE');
  expect(sandbox.requests('order/details')).toHaveLength(2);

  // The order gets another owner, so it exists in the sandbox but not for the customer who is
  // signed in.
  const ofBruno = sandbox.world.orders.all.find(({ status }) => status === 'AES')!;
  Object.assign(ofBruno, { customer: sandbox.world.accounts.byCpf('11144477735') });
  app.dispatch(redirectDeepLink(`https://www.ruvena.example/user/pedidos/detalhes/${ofBruno.baseId}`));
  await text('Pedido não encontrado');
  // The message is awaited first; checked earlier, the button could be missing merely because
  // nothing had been answered yet.
  expect(screen.queryByRole('button', { name: 'Tente novamente' })).toBeNull();
});

test('a smaller store shows its own orders, without a button to buy them again', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  // The store is switched before its stack opens and before the orders are fetched, since the
  // screens take the current store from the state.
  app.dispatch(setCurrentEcom('samehour'));
  jumpToSameHour();
  await app.shown('Entrega');
  // Nothing is pressed here: after this action, with true as its second argument, the orders
  // screen is expected to appear. The store's own list passes false when it only reloads.
  app.dispatch(fetchMyOrders(null, true, 0));
  await app.shown('Meus Pedidos');
  await text('1 - 2 de 2');
  expect(screen.queryByRole('button', { name: 'Recomprar' })).toBeNull();
  await press('Ver Detalhes');
  await app.shown('Rastreio da Compra');
  await text('RESUMO DO PEDIDO');
  expect(screen.queryByRole('button', { name: 'Recomprar pedido' })).toBeNull();
});

test('an order of the grocery store is never repeated in the cart of another store', async () => {
  const chooseDelivery = async (store: string) => {
    await vi.waitFor(() => expect(app.state().deliveryOptions.lastFetchDepartment).toBe(store), patient);
    // The click is the last statement of the retried callback, so failed attempts end before it
    // and the button is pressed once, as soon as it is enabled.
    await vi.waitFor(() => {
      const goOn = screen.getByRole('button', { name: 'CONTINUAR' });
      expect(goOn.getAttribute('aria-disabled')).not.toBe('true');
      fireEvent.click(goOn);
    }, patient);
    await vi.waitFor(() => expect(app.state().cart.actual?.storeTypeUrl).toBe(store), patient);
  };
  await app.signIn();
  await app.start();
  await app.shown('Início');
  app.dispatch(redirectDeepLink('https://www.ruvena.example/samehour'));
  await chooseDelivery('samehour');

  const order = sandbox.world.orders.all.find(({ status }) => status === 'RIE')!;
  app.dispatch(redirectDeepLink(`https://www.ruvena.example/user/pedidos/detalhes/${order.baseId}`));
  await press('Recomprar pedido');
  await press('Sim');
  // Repeating the order asks for a delivery again, this time of the grocery store, although the
  // other store's cart was active.
  await chooseDelivery('ecom');
  await vi.waitFor(() => expect(app.state().cart.actual?.getBasketProducts()).not.toHaveLength(0), patient);
  // One merge in total: a further one, for instance into the cart that was active before, would
  // raise the count to 2.
  expect(sandbox.requests('/merge/order/')).toHaveLength(1);
});
