import settings from '#settings';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import {
  afterDeliveryOptionDeepLink,
  beforeDeliveryOptionDeepLink,
  continueWithDeepLink,
  redirectDeepLink,
} from '@/core/links/actions';
import { isBrandLink } from '@/core/navigation/addresses';
import { pushToStore } from '@/core/navigation/ecomStack';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { pushToLoading, removeStackLoading, replaceToLoading, rootRoutes } from '@/core/navigation/rootNavigation';
import { SentryService } from '@/core/reporting/SentryService';
import { StorageService } from '@/core/storage/StorageService';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';

const { APPSFLYER_DEFERRED_DEEPLINK } = ZOVStorageEnum;
const sandbox = useSandbox();
const app = testApp(sandbox);
const site = `https://${settings.URL_SITE}`;
const openLink = (path: string) => app.dispatch(redirectDeepLink(site + path));
/** Returns type and payload of the actions that ask the shop for products. */
const getShopRequests = () =>
  app.actions
    .filter(({ type }) => /^(PRODUCTS?|SPECIAL_PRODUCTS)\./.test(type))
    .map((action) => [action.type.split('.')[1], (action as { payload?: unknown }).payload]);
const OPEN_PRODUCT = 'ACTION_SEARCH_PRODUCT_BY_ID';
/** Returns the requests for product pages. */
const getOpenedProducts = () => getShopRequests().filter(([type]) => type === OPEN_PRODUCT);
const product = (productId: number) => [OPEN_PRODUCT, expect.objectContaining({ productId })];

test("accepts only links to the brand's own host", () => {
  expect([site, `${site}/produto/1`].filter(isBrandLink)).toHaveLength(2);
  const others = [`https://evil.test/${settings.URL_SITE}`, `${site}.evil.test`, 'javascript:alert(1)', '%'];
  expect(others.filter(isBrandLink)).toEqual([]);
});

test('a private link opens after the sign-in, unless a newer one replaced it', async () => {
  await app.start();
  openLink('/login');
  await app.shown('autenticacao:login:cpf');
  openLink('/meus-premios');
  await vi.waitFor(() => expect(app.toasts).toHaveLength(1));
  openLink('/carteira-virtual');
  await vi.waitFor(() => expect(app.toasts).toEqual(Array(2).fill('deep-link:error:not-logged-user')));
  expect(app.screen()).toBe('autenticacao:login:cpf');

  await app.signIn();
  replaceToLoading();
  await app.shown('Carteira Digital');
});

test("the loading screen of a deep link doesn't replace the one that starts the app", async () => {
  await app.start();
  replaceToLoading();
  pushToLoading();
  removeStackLoading();
  expect(rootRoutes().map(({ name, params }) => [name, params])).toEqual([['loadingStack', {}]]);
});

test('opens the link of the campaign that led to the installation, once', async () => {
  const link = { af_dp: `${settings.APPSFLYER_ONELINK_BASE_URL}fale-conosco` };
  await StorageService.setObject(APPSFLYER_DEFERRED_DEEPLINK, link);
  await app.signIn();
  await app.start();
  await app.shown('Fale Conosco');
  expect(await StorageService.getObject(APPSFLYER_DEFERRED_DEEPLINK)).toBeNull();
});

test('malformed and foreign links are reported without their secrets and open nothing', async () => {
  const report = vi.spyOn(SentryService, 'captureExceptionWithContext').mockImplementation(() => {});
  await app.signIn();
  await app.start();
  await app.shown('Início');
  const bad = ['/alterar-senha?token=SECRET', '/__proto__/x', '/constructor', '/%/%E0?a=%', `/${'a/'.repeat(50_000)}`];
  for (const link of [...bad.map((path) => site + path), 'javascript:alert(1)', '////']) {
    report.mockClear();
    app.dispatch(redirectDeepLink(link));
    await vi.waitFor(() => expect(report).toHaveBeenCalledTimes(1));
    const reported = JSON.stringify(report.mock.calls);
    expect(reported).not.toContain('SECRET');
    expect(reported.length).toBeLessThan(200);
  }
  expect([app.screen(), app.toasts]).toEqual(['Início', []]);

  for (let i = 0; i < 3000; i++) openLink(`/meus-premios/${i}`);
  openLink('/fale-conosco');
  await app.shown('Fale Conosco');
  report.mockRestore();
});

test('a shop link opens once the delivery is chosen', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  openLink('/produto/123?utm=x');
  await app.shown('ecommerce:modo-entrega');
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.selected).toBeTruthy());
  // This is reported by another shop's home.
  app.dispatch(continueWithDeepLink());
  expect(getOpenedProducts()).toEqual([]);
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await vi.waitFor(() => expect(getOpenedProducts()).toEqual([product(123)]));

  // The shop's home is already mounted and won't report again.
  pushToStore();
  app.dispatch(beforeDeliveryOptionDeepLink());
  openLink('/produto/7');
  await vi.waitFor(() => expect(getOpenedProducts()).toEqual([product(123), product(7)]));

  // A return to the loyalty home closes the shop's screens, such as that of a Pix code.
  app.dispatch(afterDeliveryOptionDeepLink());
  replaceToHome();
  openLink('/produto/5001');
  await app.shown('ecommerce:produto');
  app.dispatch(beforeDeliveryOptionDeepLink());

  // A newer link replaces one that is still waiting.
  replaceToHome();
  openLink('/produto/8');
  await app.shown('ecommerce:modo-entrega');
  openLink('/fale-conosco');
  await app.shown('Fale Conosco');
  app.dispatch(continueWithDeepLink());
  expect(getOpenedProducts()).toEqual([product(123), product(7), product(5001)]);
});

test('after a look at another shop a product opens once the delivery is confirmed again', async () => {
  const confirmDelivery = async () => {
    await app.shown('ecommerce:modo-entrega');
    await vi.waitFor(() => expect(app.state().deliveryOptions.lastFetchDepartment).toBe('ecom'));
    await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.selected).toBeTruthy());
    app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  };
  await app.signIn();
  await app.start();
  openLink('/ecom/produto/7');
  await confirmDelivery();
  await vi.waitFor(() => expect(getOpenedProducts()).toEqual([product(7)]));

  app.dispatch(afterDeliveryOptionDeepLink());
  openLink('/adega/produto/8001');
  await vi.waitFor(() => expect(app.state().deliveryOptions.lastFetchDepartment).toBe('adega'));
  openLink('/ecom/produto/8');
  await confirmDelivery();
  await vi.waitFor(() => expect(getOpenedProducts()).toEqual([product(7), product(8)]));
  await app.shown('ecommerce:produto');
});

test('a shop link leaves an order that another link has opened', async () => {
  await app.signIn();
  await app.start();
  const [order] = sandbox.world.orders.all;
  openLink(`/user/pedidos/detalhes/${order!.baseId}`);
  await app.shown('ecommerce:historico:detalhe-compra');
  openLink('/produto/123');
  await app.shown('ecommerce:modo-entrega');
});

test('a shop link leads to the delivery again if the cart could not be created', async () => {
  await app.signIn();
  await app.start();
  openLink('/produto/123');
  await app.shown('ecommerce:modo-entrega');
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.selected).toBeTruthy());
  sandbox.fail('POST /api/ecommerce/:brand/v2/baskets/ecom/create', { status: 503, times: 1 });
  app.dispatch(afterDeliveryOptionDeepLink());
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await vi.waitFor(() => expect(app.toasts).toEqual(['error:connection']));
  replaceToHome();
  openLink('/produto/7');
  await app.shown('ecommerce:modo-entrega');
});

const search = { quantity: 10, cleanLastResults: true, isSearchByCategory: true };
test.each([
  [
    '/categoria/bebidas/vinhos?ordem=1',
    ['CLEAN_PAGED_PRODUCTS_DATA', undefined],
    ['FETCH_PAGED_PRODUCTS', { categoryLink: '/bebidas/vinhos?ordem=1' }],
  ],
  ['/especial/natal', ['FETCH_S3', { category: 'natal' }]],
  [
    '/adega/secoes/vinhos/Ros%C3%A9s?x=1',
    ['FETCH_PRODUCTS', expect.objectContaining({ searchTerm: 'Rosés', ...search })],
  ],
  ['/adega/especial/natal', ['FETCH_S3_ADEGA', { category: 'natal' }]],
])('%s opens immediately if the delivery is already chosen', async (path, ...wanted) => {
  await app.signIn();
  await app.start();
  app.dispatch(afterDeliveryOptionDeepLink());
  openLink(path);
  // The shop dispatches more actions afterwards.
  await vi.waitFor(() => expect(getShopRequests().slice(0, wanted.length)).toEqual(wanted));
});

test('shows an error for a product link without a product id', async () => {
  await app.signIn();
  await app.start();
  app.dispatch(afterDeliveryOptionDeepLink());
  openLink('/produto/cafe');
  await vi.waitFor(() => expect(app.toasts).toEqual(['unexpected:error']));
});
