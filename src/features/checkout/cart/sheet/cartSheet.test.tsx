/*
 * Drives the cart through a running app against a sandboxed back-end, from filling it to the
 * checks before payment. Before each test the shop is opened anew; the tests then put products in
 * through the store, wait until the cart has settled, and go on by roles, labels and texts as a
 * customer would. They reach the error cases by changing the sandbox, either its stock or the
 * answer to a request. The waits between steps matter, because the cart talks to the back-end
 * after a change.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { Money } from '@/utils/Money';

import { cartIsSettled, openShop } from '../../../../../test/openShop';
import { useSandbox } from '../../../../../test/sandbox';
import { testApp } from '../../../../../test/testApp';
import { changeShownQuantity, openCartIfReady } from '../actions';

// A home that shows nothing but the cart.
vi.mock('@/features/shops/storeHome/screens/StoreHomeScreenConnected', async () => {
  // Imported inside the factory because vi.mock is hoisted above the file's imports, so a static
  // import of withCart could not be relied on here.
  const { withCart } = await import('./withCart');
  return { StoreHomeScreenConnected: withCart(() => null) };
});

const sandbox = useSandbox();
// On a phone whose system bars cover the app.
const app = testApp(sandbox, undefined, { top: 24, right: 0, bottom: 48, left: 0 });
/**
 * These helpers are functions so that each use reads the current state or element, not one kept
 * from before an update.
 */
const cart = () => app.state().cart;
const bar = () => screen.getByTestId('checkout:home:cartFooter');
/**
 * Waits for the button to appear and fails if several match, so the names given must be unique on
 * the screen.
 */
const button = (name: string | RegExp) => screen.findByRole('button', { name });
/**
 * Goes through the store because the mocked home shows no products to press. The product is passed
 * as in stock, whatever the sandbox says.
 */
const put = (id: number, step: number, sellerId?: string) =>
  app.dispatch(changeShownQuantity({ product: { id, sellerId, stock: true }, step }));
const settled = () => cartIsSettled(app);
beforeEach(async () => {
  // An alert on the home would catch the keys.
  sandbox.world.banners['modal-alert'] = [];
  await openShop(app, { delivery: 'ENTREGA EXPRESS' });
});

test('the cart shows the amounts that will be charged: two sellers, a coupon, the selected freight', async () => {
  const { all } = sandbox.world.products;
  // Needs a product whose second offer has a seller; buying from that seller next to product 1001
  // gives the cart its two sellers.
  const tv = all.find(({ offers }) => offers[1]?.seller)!;
  const { seller } = tv.offers[1]!;
  put(1001, 12);
  put(tv.id, 1, seller!.id);
  await settled();
  // 12 of product 1001 and 1 from the other seller make 13.
  await waitFor(() => expect(bar().getAttribute('aria-label')).toContain('Carrinho, 13 itens'));

  fireEvent.click(bar());
  // The other seller's freight is quoted and the app's coupon applied without a press.
  await button('REMOVER APP5');
  await settled();
  const freightColor = () => getComputedStyle(screen.getByText('Selecione abaixo')).color;
  // The colour before the rejected checkout, kept so that the test can tell that the freight hint
  // changes without naming a colour.
  const calm = freightColor();
  fireEvent.click(await button(/Continuar para pagamento/));
  await vi.waitFor(() => expect(app.toasts).toContain('cart:alert:invalid-cart:empty-schedule'));
  // Each card says what is missing: the slot of the store's own basket, the freight of the other seller's.
  await screen.findByText('Você precisa definir o dia e horário de entrega da sua compra!');
  expect(freightColor()).not.toBe(calm);
  await settled();

  // The automatic coupon has to go first to bring back the entry for a code. Then follow an empty
  // code, an unknown one and a valid one.
  fireEvent.click(await button('REMOVER APP5'));
  fireEvent.click(await button('Possui cupom de desconto?'));
  fireEvent.click(await button('Aplicar'));
  await screen.findByText('Cupom não foi informado');
  const field = screen.getByLabelText('Digite seu cupom');
  fireEvent.change(field, { target: { value: 'nada' } });
  fireEvent.click(await button('Aplicar'));
  await screen.findByText('Cupom não encontrado!');
  fireEvent.change(field, { target: { value: 'bemvindo10' } });
  // The response is lost, but the cart has the coupon, so no error is shown.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:group/coupon/:code', { drop: true, times: 1 });
  fireEvent.click(await button('Aplicar'));
  await button('REMOVER BEMVINDO10');
  await waitFor(() => expect(screen.queryByText('Ocorreu um erro ao adicionar o cupom')).toBeNull());

  const [way] = await screen.findAllByRole('radio', { name: /dias úteis/ });
  fireEvent.click(way!);
  await waitFor(() => expect(way!.getAttribute('aria-checked')).toBe('true'));
  await settled();
  const { totalPricePromotion, baskets } = cart().actual!;
  // Compares whole cents, because decimal amounts are inexact in floating point: 1.1 * 100 gives
  // 110.00000000000001, which rounds to 110. A null amount counts as 0.
  const cents = (amount?: number | null) => Math.round(Number(amount) * 100);
  // Each basket is rounded before it is added, so the cart's total must match the baskets to the
  // cent.
  const sum = baskets.reduce((total, basket) => total + cents(basket.totalPricePromotion), 0);
  expect(cents(totalPricePromotion)).toBe(sum);
  const summary = screen.getByText('Resumo Total').parentElement!;
  await waitFor(() => expect(summary.textContent).toContain(Money.reais(totalPricePromotion)));

  // An option that couldn't be saved doesn't stay selected.
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/:group/saveScheduleDelivery');
  const [, other] = screen.getAllByRole('radio', { name: /dias úteis/ });
  fireEvent.click(other!);
  await vi.waitFor(() => expect(app.toasts).toContain('unexpected:error'));
  await waitFor(() => expect(way!.getAttribute('aria-checked')).toBe('true'));
});

test('an empty cart leads back to the shop, and a product that is sold out can be removed', async () => {
  app.dispatch(openCartIfReady());
  await screen.findByText('Ainda não existem itens em seu carrinho');
  fireEvent.click(await button('Voltar às compras'));
  await waitFor(() => expect(bar().getAttribute('aria-expanded')).toBe('false'));

  put(1001, 1);
  await settled();
  // Set to 0 only after the cart has settled, so that the product is already in the cart when it
  // sells out.
  sandbox.world.products.byId(1001)!.offers[0]!.stock = 0;
  fireEvent.click(bar());
  // Escape closes the cart and returns the focus to the bar.
  await waitFor(() => expect(bar().getAttribute('aria-expanded')).toBe('true'));
  // Screen readers hear what the line shows.
  fireEvent.click(await button(/^Ver detalhes Banana/));
  await button(/^Banana Prata.*, Valor Unitário: .*, 30% DE DESCONTO$/);
  // Moves the focus into the cart first; otherwise the check below could pass without the focus
  // ever being returned.
  (await button(/Continuar para pagamento/)).focus();
  fireEvent.keyUp(document.activeElement!, { key: 'Escape' });
  await waitFor(() => expect(bar().getAttribute('aria-expanded')).toBe('false'));
  expect(document.activeElement).toBe(bar());
  fireEvent.click(bar());
  fireEvent.click(await button(/Continuar para pagamento/));
  await screen.findByText('Disponibilidade em estoque');
  fireEvent.click(await button('Entendi'));
  fireEvent.click(await button(/^Excluir /));
  await screen.findByText('Ainda não existem itens em seu carrinho');
});

test('the system bars cover no part of the cart', async () => {
  put(1001, 1);
  await settled();
  const style = (element: Element | null | undefined) => getComputedStyle(element!);
  // The expected sizes follow from the insets given to testApp: 48 at the bottom and 24 at the
  // top. The open cart's foot has 64, which is those 48 and 16 more.
  await waitFor(() => expect(style(bar().nextElementSibling).height).toBe('48px'));
  fireEvent.click(bar());
  const foot = (await screen.findByTestId('checkout:card:scroll')).nextElementSibling;
  expect(style(foot).paddingBottom).toBe('64px');
  expect(style(bar().parentElement?.parentElement).top).toBe('24px');
});
