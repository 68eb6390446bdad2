/*
 * Tests how the home's page is loaded, using the Redux state and the sandbox's requests without
 * rendering a screen. The tests dispatch `fetchPage`, wait for the loading state to end, then
 * compare the page's component kinds or the requested paths. They cover caching, the fallback to
 * the built-in page, malformed content, a shop without a page and the choice of price region. Each
 * begins with store 501 and the remote flags off.
 */
import settings from '#settings';
import { mountBannerImpression } from '@/analytics/mappers/banners';
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { cart } from '@/features/checkout/cart';
import { updateShowCase } from '@/features/checkout/cart/showCase/actions';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { store } from '@/features/stores/storeFinder';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

import { storeHome } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchPage } from './cms/actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [ecomCore, deliveryOptions, store, cart, storeHome]);
const serveFrom = (storeId: number, name = 'Convencional') => app.dispatch(setDeliveryOption({ name, storeId }));
/**
 * The last segment of the path tells for which store or price region the page was requested, such
 * as '501' or 'SP2'.
 */
const pages = () => sandbox.requests('/catalog-page/').map((request) => request.split('/').slice(-1)[0]);
const openHome = async () => {
  app.dispatch(fetchPage());
  // The loading state must already be set when `dispatch` returns. Otherwise this wait would
  // succeed before the load had begun.
  await vi.waitFor(() => expect(app.state().cms.isLoading).toBe(false));
};
/**
 * Takes the kind of the first component in each section, which is enough to tell the built-in page
 * from a loaded one.
 */
const kinds = () => app.state().cms.ecom.page.structure?.content?.flatMap(({ content }) => content?.[0]?.component);
/**
 * The page that the state holds before any load, in display order.
 */
const builtIn = ['actionButton', 'guidedPurchase', 'categoryCards', 'subcategoryList'];
/**
 * Gives the same answer for every boolean flag of the remote configuration, not just for one about
 * regions.
 */
const withRegions = (isActive: boolean) => vi.spyOn(RemoteConfigService, 'getBoolean').mockReturnValue(isActive);

beforeEach(() => {
  withRegions(false);
  serveFrom(501);
});
// Restores the spies even when a test fails halfway, so a mocked clock can't leak into the next
// test.
afterEach(() => void vi.restoreAllMocks());

test('a page is requested once, until it expires or the store changes', async () => {
  expect(kinds()).toEqual(builtIn);
  await openHome();
  expect(kinds()).toContain('slide-banner');
  // Another delivery option of the same store keeps the cached page, so still only one request is
  // expected.
  serveFrom(501, 'Expressa');
  await openHome();
  expect(pages()).toEqual(['501']);
  serveFrom(101);
  await openHome();
  expect(pages()).toEqual(['501', '101']);

  const now = Date.now();
  // The lifetime is in minutes, hence the factor 60,000, and the extra second passes the limit. A
  // lifetime of 10 would put the clock 601,000 ms ahead.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(now + settings.CMS_PAGE_TTL * 60_000 + 1000);
  await openHome();
  expect(pages()).toHaveLength(3);
  clock.mockRestore();
});

test.each([
  ['a failure', { status: 500 }],
  ['an empty answer', { status: 204 }],
  ['a page without sections', { status: 200, body: { id: settings.CMS_PAGE_ECOM_ID, structure: { content: [] } } }],
])('%s keeps the built-in page, and the next visit retries', async (_, fault) => {
  // `times: 1` limits the fault to the first request, so the second visit gets the regular page.
  sandbox.fail('GET /api/ecommerce/:brand/catalog-page/:page/*', { ...fault, times: 1 });
  await openHome();
  expect(kinds()).toEqual(builtIn);
  await openHome();
  expect(kinds()).toContain('slide-banner');
});

test('invalid parts of a page affect neither the rest nor its report', async () => {
  const section = (...content: readonly unknown[]) => ({ blocktype: 'section', content });
  const banners = { component: 'super-banner', attributes: { blocktype: 'banner', data: [null, { name: 'Pet' }] } };
  // Each entry is malformed in another way. Only the last section holds a usable component, and
  // even that one follows a null and has a null among its banners.
  const content = [
    null,
    { blocktype: 'section', content: 'x' },
    section(null, { component: 7 }),
    section(null, banners),
  ];
  const body = { id: settings.CMS_PAGE_ECOM_ID, structure: { content } };
  sandbox.fail('GET /api/ecommerce/:brand/catalog-page/:page/*', { status: 200, body });
  await openHome();
  expect(kinds()).toEqual(['super-banner']);
  expect(mountBannerImpression(app.state().cms.ecom.page.structure!.content!)).toMatch(/^pet-/);
});

test('shop and go requests no page, and the loading state ends', async () => {
  app.dispatch(setCurrentEcom('shopgo'));
  // That this call returns at all shows that the loading state ends.
  await openHome();
  expect(pages()).toEqual([]);
});

test("with managed orders, the cart's main price region determines the page", async () => {
  const regions = (main: string) => ({
    showcase: ['SP1', 'SP2'].map((priceRegionCode) => ({ priceRegionCode, mainRegion: priceRegionCode === main })),
    unreachableAddress: false,
  });
  app.dispatch(updateShowCase(regions('SP2')));
  // With the flag off the showcase isn't stored, so its regions can't influence the page.
  expect(app.state().showCase.showcase).toEqual([]);

  withRegions(true);
  await openHome();
  for (const main of ['SP2', 'SP1']) {
    app.dispatch(updateShowCase(regions(main)));
    // An update without a showcase must not lose the region: the request that follows still
    // carries it.
    app.dispatch(updateShowCase(undefined));
    await openHome();
  }
  // The first load came before any region was stored, so it used the store's number.
  expect(pages()).toEqual(['501', 'SP2', 'SP1']);
});
