import settings from '#settings';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import {
  afterDeliveryOptionDeepLink,
  beforeDeliveryOptionDeepLink,
  continueWithDeepLink,
  redirectDeepLink,
} from '@/core/links/actions';
import { pushToStore } from '@/core/navigation/ecomStack';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { pushToLoading, removeStackLoading, replaceToLoading, rootRoutes } from '@/core/navigation/rootNavigation';
import { SentryService } from '@/core/reporting/SentryService';
import { StorageService } from '@/core/storage/StorageService';
import { confirmDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { isBrandLink } from '@/features/home/links/DeepLinkService';

import { useSandbox } from '../../../test/sandbox';
import { testApp } from '../../../test/testApp';

const { APPSFLYER_DEFERRED_DEEPLINK } = ZOVStorageEnum;
const sandbox = useSandbox();
const app = testApp(sandbox);
const site = `https://${settings.URL_SITE}`;
const follow = (path: string) => app.dispatch(redirectDeepLink(site + path));
/** Type and payload of the actions that ask the shop for products. */
const asked = () =>
  app.actions
    .filter(({ type }) => /^(PRODUCTS?|SPECIAL_PRODUCTS)\./.test(type))
    .map((action) => [action.type.split('.')[1], (action as { payload?: unknown }).payload]);
const OPEN_PRODUCT = 'ACTION_SEARCH_PRODUCT_BY_ID';
/** The product pages that links opened. */
const opened = () => asked().filter(([type]) => type === OPEN_PRODUCT);
const product = (productId: number) => [OPEN_PRODUCT, expect.objectContaining({ productId })];

test('only links to the host of the brand are taken from the system', () => {
  expect([site, `${site}/produto/1`].filter(isBrandLink)).toHaveLength(2);
  const others = [`https://evil.test/${settings.URL_SITE}`, `${site}.evil.test`, 'javascript:alert(1)', '%'];
  expect(others.filter(isBrandLink)).toEqual([]);
});

test('a private link waits for the sign-in, unless a newer one comes', async () => {
  await app.start();
  follow('/login');
  await app.shown('autenticacao:login:cpf');
  follow('/meus-premios');
  await vi.waitFor(() => expect(app.toasts).toHaveLength(1));
  follow('/carteira-virtual');
  await vi.waitFor(() => expect(app.toasts).toEqual(Array(2).fill('deep-link:error:not-logged-user')));
  expect(app.screen()).toBe('autenticacao:login:cpf');

  await app.signIn();
  replaceToLoading();
  await app.shown('Carteira Digital');
});

test('what covers the app while a link opens never hides that it starts', async () => {
  await app.start();
  replaceToLoading();
  pushToLoading();
  removeStackLoading();
  expect(rootRoutes().map(({ name, params }) => [name, params])).toEqual([['loadingStack', {}]]);
});

test('the campaign that brought the customer opens its link once', async () => {
  const link = { af_dp: `${settings.APPSFLYER_ONELINK_BASE_URL}fale-conosco` };
  await StorageService.setObject(APPSFLYER_DEFERRED_DEEPLINK, link);
  await app.signIn();
  await app.start();
  await app.shown('Fale Conosco');
  expect(await StorageService.getObject(APPSFLYER_DEFERRED_DEEPLINK)).toBeNull();
});

test('no link breaks the app, tells its secrets or opens what it should not', async () => {
  const report = vi.spyOn(SentryService, 'captureExceptionWithContext').mockImplementation(() => {});
  await app.signIn();
  await app.start();
  await app.shown('Início');
  const bad = ['/alterar-senha?token=SECRET', '/__proto__/x', '/constructor', '/%/%E0?a=%', `/${'a/'.repeat(50_000)}`];
  for (const link of [...bad.map((path) => site + path), 'javascript:alert(1)', '////']) {
    report.mockClear();
    app.dispatch(redirectDeepLink(link));
    await vi.waitFor(() => expect(report).toHaveBeenCalledTimes(1));
    const told = JSON.stringify(report.mock.calls);
    expect(told).not.toContain('SECRET');
    expect(told.length).toBeLessThan(200);
  }
  expect([app.screen(), app.toasts]).toEqual(['Início', []]);

  for (let i = 0; i < 3000; i++) follow(`/meus-premios/${i}`);
  follow('/fale-conosco');
  await app.shown('Fale Conosco');
  report.mockRestore();
});

test('a shop link waits until the shop is there, and then opens what it names', async () => {
  await app.signIn();
  await app.start();
  await app.shown('Início');
  follow('/produto/123?utm=x');
  await app.shown('ecommerce:modo-entrega');
  await vi.waitFor(() => expect(app.state().deliveryOptionsSelect.selected).toBeTruthy());
  // This is reported by another shop's home.
  app.dispatch(continueWithDeepLink());
  expect(opened()).toEqual([]);
  app.dispatch(confirmDeliveryOption({ option: app.state().deliveryOptionsSelect.selected! }));
  await vi.waitFor(() => expect(opened()).toEqual([product(123)]));

  // The shop's home is already mounted and won't report again.
  pushToStore();
  app.dispatch(beforeDeliveryOptionDeepLink());
  follow('/produto/7');
  await vi.waitFor(() => expect(opened()).toEqual([product(123), product(7)]));

  // A newer link replaces one that is still waiting.
  replaceToHome();
  follow('/produto/8');
  await app.shown('ecommerce:modo-entrega');
  follow('/fale-conosco');
  await app.shown('Fale Conosco');
  app.dispatch(continueWithDeepLink());
  expect(opened()).toEqual([product(123), product(7)]);
});

test('a shop link leaves an order that another link has opened', async () => {
  await app.signIn();
  await app.start();
  const [order] = sandbox.world.orders.all;
  follow(`/user/pedidos/detalhes/${order!.baseId}`);
  await app.shown('ecommerce:historico:detalhe-compra');
  follow('/produto/123');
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
  ['/adega/secoes/vinhos/tintos?x=1', ['FETCH_PRODUCTS', expect.objectContaining({ searchTerm: 'tintos', ...search })]],
  ['/adega/especial/natal', ['FETCH_S3_ADEGA', { category: 'natal' }]],
])('with the delivery chosen, %s opens at once', async (path, ...wanted) => {
  await app.signIn();
  await app.start();
  app.dispatch(afterDeliveryOptionDeepLink());
  follow(path);
  // The shop dispatches more actions afterwards.
  await vi.waitFor(() => expect(asked().slice(0, wanted.length)).toEqual(wanted));
});

test('a product link without a product says that it failed', async () => {
  await app.signIn();
  await app.start();
  app.dispatch(afterDeliveryOptionDeepLink());
  follow('/produto/cafe');
  await vi.waitFor(() => expect(app.toasts).toEqual(['unexpected:error']));
});
