/*
 * Runs the product page inside the test app against a sandboxed server, and checks what the
 * customer sees, what the state holds and which requests were sent. Each case starts in an opened
 * shop whose delivery store is known, then opens products by dispatching actions. `sandbox.fail`
 * replaces, delays or breaks an answer to force a certain order of events, and `sandbox.heal` ends
 * that. Saga and requests run asynchronously, so the cases wait for a text, a state or
 * `answered()` before they check.
 */
import { cleanup, fireEvent, screen, within } from '@testing-library/react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { fetchAppSettingsSuccess } from '@/core/appSettings/actions';
import { AUTHORIZATION_NAME, getHeader } from '@/core/http/HttpClient';
import { registerToken } from '@/core/http/token';
import { jumpToEcom } from '@/core/navigation/ecomStack';
import { jumpToFidelity } from '@/core/navigation/fidelityStack';
import { searchStoreProductById } from '@/core/shop/requests';
import { fetchLoggedUser } from '@/features/account/customer/actions';
import { CLOSE_CART_IF_READY } from '@/features/checkout/cart/actions';

import { enterShop } from '../../../../test/openShop';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { trackedEvents } from '../../../../test/trackedEvents';
import { searchProduct, searchProductStore } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const PAGE = 'ecommerce:produto';
const MALBEC = 8001;
const COFFEE = 5021;
/**
 * The pattern fits any product, so an override made with it also affects products opened later in
 * the case.
 */
const BEST_PRICES = 'GET /api/ecommerce/:brand/v4/products/:department/:id/bestPrices';

const text = (value: string | RegExp) => screen.findByText(value);
const open = (productId: number) => app.dispatch(searchStoreProductById({ productId }));
/**
 * Option names of the first group, or undefined while there is no group.
 */
const quoted = () => app.state().schedule.productOptions[0]?.optionsSchedule.map(({ name }) => name);
const field = () => screen.findByRole<HTMLInputElement>('textbox', { name: 'CEP' });

/**
 * Returns as soon as OK is pressed. The quote is still under way then, so callers wait for its
 * result themselves.
 */
async function quote(zipCode: string) {
  fireEvent.change(await field(), { target: { value: zipCode } });
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
}

beforeEach(async () => {
  await enterShop(app);
  await vi.waitFor(() => expect(app.state().deliveryOptions.deliveryOption?.storeId).toBeDefined());
});

// The page's ad may load after the test has ended.
afterEach(cleanup);

test("a product page shows each seller's price, and resets for the next product", async () => {
  const known = vi.fn();
  const stopListening = AnalyticsService.initializeListener(known);
  app.dispatch(fetchLoggedUser());
  await vi.waitFor(() => expect(known).toHaveBeenCalled());
  open(MALBEC);
  await app.shown(PAGE);
  await text('20% DE DESCONTO');
  await text('3x de R$ 23,98 s/ juros');
  // The card's price is 20 % below the offer's.
  await text('No Cartão Ruvena');
  fireEvent.click(screen.getByText('Formas de parcelamento'));
  fireEvent.click(await screen.findByRole('button', { name: 'Cartão Ruvena' }));
  // The offer costs 71.92; less 20 % that is about 57.54, or 28.77 in each of two instalments.
  await text('2x R$ 28,77');
  fireEvent.click(screen.getAllByRole('button', { name: 'Fechar' }).at(-1)!);

  fireEvent.click(screen.getByRole('radio', { name: 'Casa & Cozinha R$ 94,90' }));
  // A third of 94.90 is 31.633, and the expected instalment is rounded up.
  await text('3x de R$ 31,64 s/ juros');
  await vi.waitFor(() => expect(quoted()).toEqual(['Econômica', 'Expressa']));
  await screen.findAllByText(/^Até \d+ dias úteis$/);

  open(COFFEE);
  await text('LEVE 3 PAGUE 2');
  expect(screen.getAllByText(/^Café Torrado e Moído/)).toHaveLength(2);
  // Instalments left over here would belong to the product shown before.
  expect(screen.queryByText(/s\/ juros|Vinho Tinto/)).toBeNull();
  const events = await trackedEvents(sandbox, 'firebase');
  expect(events.filter(({ event }) => event === 'product_detail')).toHaveLength(2);
  // Two products were viewed, but the page was opened once: the second product appeared on the
  // page already on screen. The single opening therefore carries the first product's sku.
  const openings = events.flatMap(({ event, payload }) => (event === 'open_screen' ? [payload.currentRoute] : []));
  expect(openings.filter((route) => (route as { name: string }).name.endsWith(PAGE))).toMatchObject([
    { params: { sku: sandbox.world.products.byId(MALBEC)!.sku } },
  ]);
  stopListening();
  await vi.waitFor(() => expect(sandbox.requests('events/views/product')).toHaveLength(2));
});

test('freight follows the entered postal code, and the page says when there is no delivery', async () => {
  open(COFFEE);
  const table = await screen.findByRole('table', { name: '' });
  within(table).getByText('Clique e Retire');
  expect(quoted()).toEqual([
    'delivery:title:express',
    'delivery:title:traditional',
    'delivery:title:for-now',
    'Clique e Retire',
  ]);

  // Some back-ends send the ids as text.
  const deliveryTypes = [{ name: 'ENTREGA TRADICIONAL', typeid: '1', storeid: '101' }];
  // With status 200 this call doesn't break the route but replaces its answer. The text id '1'
  // must still be recognised as the traditional delivery, and pick-up is added to what the server
  // sent.
  sandbox.fail('GET /api/ecommerce/:brand/delivery/:department/01310200', {
    status: 200,
    body: { content: { deliveryTypes } },
  });
  await quote('01310200');
  await vi.waitFor(() => expect(quoted()).toEqual(['delivery:title:traditional', 'Clique e Retire']));

  sandbox.fail('GET /api/ecommerce/:brand/delivery/:department/schedule');
  await quote('01310100');
  await text(/^Ops! Houve um erro inesperado/);
  sandbox.heal();
  // Seven digits are no complete postal code: the field formats them as far as they go, and no
  // request may be sent.
  await quote('0131010');
  expect((await field()).value).toBe('01310-10');
  expect(sandbox.requests('/schedule?zipCode=0131010&')).toHaveLength(0);

  // Ships from the distribution centre, which doesn't deliver to Brasília.
  open(13001);
  await text('Smart TV LED 43" Full HD Orion');
  await screen.findAllByText(/^Até \d+ dias úteis$/);
  await quote('70040010');
  await text(/^Ops =\(\. Seu CEP está fora da área de entrega do Ruvena/);
});

test("another seller's freight is requested by the customer, or by the page if the settings say so", async () => {
  // With empty `ecommerce` settings the page doesn't ask for another seller's freight by itself,
  // so the request has to come from the OK button.
  app.dispatch(fetchAppSettingsSuccess({ ...sandbox.world.settings, ecommerce: {} }));
  // The delay keeps the store's own quote pending until the other seller has been chosen.
  sandbox.fail('GET /api/ecommerce/:brand/delivery/:department/schedule', { delayMs: 500 });
  open(MALBEC);
  fireEvent.click(await screen.findByRole('radio', { name: 'Casa & Cozinha R$ 94,90' }));
  // The store's own quote ends while the other seller's box is open.
  expect(app.state().schedule.isPDPDeliveryOptionsLoading).toBe(true);
  await vi.waitFor(() => expect(app.state().schedule.isPDPDeliveryOptionsLoading).toBe(false));
  // The store's failed quote must not show its error in the box of the other seller.
  expect(screen.queryByText(/^Ops! Houve um erro inesperado/)).toBeNull();
  expect(sandbox.requests('shipping/quote')).toHaveLength(0);
  fireEvent.click(screen.getByRole('button', { name: 'OK' }));
  await screen.findAllByText(/^Até \d+ dias úteis$/);
});

test('a missing product shows a message, and a page that failed to load can be retried', async () => {
  open(99999);
  await app.shown(PAGE);
  await vi.waitFor(() => expect(app.toasts).toEqual(['camera:alert:productnotfound:body']));
  // The page was pushed before the answer arrived, so the saga has to go back to the screen below
  // it.
  await app.shown('ecommerce:modo-entrega');

  open(COFFEE);
  await text('LEVE 3 PAGUE 2');
  // The delay leaves time to switch to the other stack before the failure arrives.
  sandbox.fail(BEST_PRICES, { status: 503, delayMs: 300 });
  open(MALBEC);
  // A customer who has left the page isn't sent back to the shop, and the page must not show the previous product under
  // the new name.
  jumpToFidelity();
  await vi.waitFor(() => expect(app.state().productDetail.isLoadingStoreProduct).toBe(false));
  expect(app.screen()).toBe('Início');
  jumpToEcom();
  await app.shown(PAGE);
  expect(screen.queryByText('LEVE 3 PAGUE 2')).toBeNull();
  sandbox.heal();
  fireEvent.click(await screen.findByRole('button', { name: 'Tente novamente' }));
  await text('20% DE DESCONTO');
});

test.each([
  ['refused', (_token: string) => Promise.resolve()],
  ['expired', (token: string) => registerToken(token, 'gone', 0)],
])('a session whose token is %s as a product opens ends without a message about the product', async (_, age) => {
  // Must run before the tokens are revoked, while the header still holds the one in use.
  await age(getHeader(AUTHORIZATION_NAME)!);
  sandbox.world.accounts.revokeTokens();
  sandbox.fail(BEST_PRICES, { status: 401 });
  open(COFFEE);
  await vi.waitFor(() => expect(app.state().user.user).toBeNull(), 5000);
  // A late answer could still raise a message, so the checks wait until the server has answered
  // everything.
  await sandbox.answered();
  expect(app.state().productDetail.error).toBe(false);
  expect(app.toasts).not.toContain('error:connection');
});

test('a product pressed in a list loads its instalments and card discount along with it, once', async () => {
  const { sku } = sandbox.world.products.byId(MALBEC)!;
  // Holds the product back for a second, so the two other requests can only stem from the
  // preview's price and sku.
  sandbox.fail(BEST_PRICES, { delayMs: 1000 });
  app.dispatch(searchStoreProductById({ productId: MALBEC, preview: { price: 71.92, sku } }));
  const requests = () => [sandbox.requests('installmentOption').length, sandbox.requests('promotion/nur').length];
  await vi.waitFor(() => expect(requests()).toEqual([1, 1]));
  // Proves that both requests went out while the product was still loading.
  expect(app.state().productDetail.isLoadingStoreProduct).toBe(true);
  await text('3x de R$ 23,98 s/ juros');
  await text('No Cartão Ruvena');
  await sandbox.answered();
  // The second request adds the instalments with the card.
  expect(requests()).toEqual([2, 1]);
});

test('the cart closes when a product opens, not when the product has loaded', async () => {
  const closings = () => app.actions.filter(({ type }) => type === CLOSE_CART_IF_READY).length;
  sandbox.fail(BEST_PRICES, { delayMs: 1000 });
  open(MALBEC);
  await app.shown(PAGE);
  expect(closings()).toBe(1);
  await text('20% DE DESCONTO');
  // The view is reported after the product has loaded, so this request marks the point by which a
  // second closing would have been recorded.
  await vi.waitFor(() => expect(sandbox.requests('events/views/product')).toHaveLength(1));
  expect(closings()).toBe(1);
});

test('the product opened last is shown, whichever response comes first', async () => {
  // Only the first product's path is delayed, so its answer would arrive after that of the second.
  sandbox.fail(`/api/ecommerce/ru/v4/products/ecom/${MALBEC}/bestPrices`, { delayMs: 1500 });
  open(MALBEC);
  open(COFFEE);
  await text('LEVE 3 PAGUE 2');
  // Without this wait the check would pass before the late answer had a chance to overwrite the
  // product.
  await sandbox.answered();
  expect(app.state().productDetail.storeProduct.id).toBe(COFFEE);
});

test("a barcode opens the product's page, or only its information", async () => {
  const { ean } = sandbox.world.products.byId(COFFEE)!;
  app.dispatch(searchProductStore(ean));
  await app.shown(PAGE);
  await text('LEVE 3 PAGUE 2');

  // Leaves the shop first, since the second kind of scan shows its result without opening the
  // shop.
  jumpToFidelity();
  app.dispatch(searchProduct(ean));
  await app.shown('Informação do Produto');
  await text('Marca:');
  app.dispatch(searchProduct('0000000000000'));
  await vi.waitFor(() => expect(app.state().productDetail).toMatchObject({ error: true, loading: false }));
});
