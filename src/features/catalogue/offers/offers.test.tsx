/*
 * Tests the offer list through a real store with a sandboxed server: paging, retries, cleaning and
 * the change of shop. Each test dispatches loadOffers, waits for the fetching flag to fall and
 * then looks at the slice or at the requests sent. Loads are throttled, so a test lets time pass
 * between two of them.
 */
import { ecomCore } from '@/core/shop';
import { setCurrentEcom } from '@/core/shop/actions';
import { account } from '@/features/account';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { setDeliveryOption } from '@/features/checkout/deliveryOptions/actions';
import { store } from '@/features/stores/storeFinder';

import { offers } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { cleanData, loadOffers } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, ecomCore, deliveryOptions, store, offers]);
const slice = () => app.state().offers;
const arrived = () => vi.waitFor(() => expect(slice().isFetchingMoreOffers).toBe(false));
/**
 * Puts the requests for ofertas before those for promocoes, whatever the order in which they were
 * sent.
 */
const asked = () => sandbox.requests('ofertas').concat(sandbox.requests('promocoes'));
/**
 * With two pages in total, the first answer leaves the list open and the second completes it.
 */
const answers = (...ids: number[]) => ({
  status: 200,
  body: { content: { products: ids.map((id) => ({ id, name: 'Café' })), totalPages: 2, sideBarMenu: null } },
});
const path = 'GET /api/ecommerce/:brand/products/list/ofertas';

beforeEach(() => {
  // Only timeouts are faked, and their clock also advances by itself, so delays still end while a
  // test waits.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'], shouldAdvanceTime: true, advanceTimeDelta: 20 });
  onTestFinished(() => void vi.useRealTimers());
});
/**
 * Moves the clock past the throttle, so that the next load is not held back.
 */
const nextTurn = () => vi.advanceTimersByTimeAsync(2000);

test('offers come page by page to the end, each product once, and again after a failure', async () => {
  app.dispatch(loadOffers('/ofertas?ftr=c:preco:0-5:0:5&p=7', -1, 4, 'priceAsc'));
  await arrived();
  const prices = slice().offer.map(({ sellPrice }) => sellPrice ?? 0);
  expect(prices).toEqual(prices.toSorted((one, other) => one - other));
  // The prices are sorted by now, so the last is the highest, and it must be below the limit of 5
  // in the link.
  expect([prices.length, prices.at(-1)! < 5]).toEqual([4, true]);
  app.dispatch(cleanData());

  // The sandbox's fail also serves successful answers; here it gives fixed products once.
  sandbox.fail(path, { ...answers(1, 2), times: 1 });
  await nextTurn();
  app.dispatch(loadOffers());
  await arrived();
  expect(slice().hasLoadedAllOffers).toBe(false);

  const loadMore = async () => {
    await nextTurn();
    app.dispatch(loadOffers(null, slice().lastFetchedPageOffer, 10));
    await arrived();
  };
  sandbox.heal();
  sandbox.fail(path, { status: 503, times: 1 });
  await loadMore();
  // The failed page must not count: the last page stays 0, so the next attempt asks for page 1
  // again.
  expect(slice()).toMatchObject({ lastFetchedPageOffer: 0, hasLoadedAllOffers: false });
  sandbox.heal();
  // Product 2 comes again on the second page, so 1, 2 followed by 2, 3 must give 1, 2, 3.
  sandbox.fail(path, { ...answers(2, 3), times: 1 });
  await loadMore();
  expect(slice()).toMatchObject({ offer: [{ id: 1 }, { id: 2 }, { id: 3 }], hasLoadedAllOffers: true });
});

test('pages requested before a list was closed never join the next one', async () => {
  // The delay keeps the first request under way while the list is cleaned.
  sandbox.fail(path, { ...answers(1), delayMs: 200, times: 1 });
  app.dispatch(loadOffers());
  app.dispatch(cleanData());
  // Still throttled when the list is cleaned, so this request is never sent.
  app.dispatch(loadOffers(null, 0));
  app.dispatch(cleanData());
  // Two turns make 4000 ms, well over the delay of 200 ms, so a late page would have reached the
  // list by then.
  await nextTurn();
  await nextTurn();
  expect([slice().offer, asked().length]).toEqual([[], 1]);
});

test('the smaller shops have offers of their own, shop and go none', async () => {
  for (const shop of ['samehour', 'cozivo', 'shopgo'] as const) {
    app.dispatch(setCurrentEcom(shop));
    app.dispatch(setDeliveryOption({ name: 'Convencional', storeId: 101 }));
    app.dispatch(loadOffers());
    await arrived();
    await nextTurn();
  }
  // The sandbox saw samehour first, but asked lists ofertas before promocoes. The shopgo round
  // adds no request.
  expect(asked().map((request) => request.replace(/.*categoria/, ''))).toEqual([
    '/cozivo/botoes-app/ofertas',
    '/samehour/aplicativo/promocoes',
  ]);
});

test("a store's first page takes the place of what another store has left", async () => {
  app.dispatch(setCurrentEcom('samehour'));
  app.dispatch(setDeliveryOption({ name: 'Convencional', storeId: 101 }));
  // A page size of 100 takes in all the offers of this shop, so its first page already completes
  // the list.
  app.dispatch(loadOffers('', undefined, 100));
  await arrived();
  expect(slice().hasLoadedAllOffers).toBe(true);
  await nextTurn();
  app.dispatch(setCurrentEcom('ecom'));
  sandbox.fail(path, { ...answers(1, 2), times: 1 });
  // The list is still marked complete by the other shop; a request after page -1 must start over
  // and replace its products.
  app.dispatch(loadOffers(null, -1, 15, ''));
  await arrived();
  expect(slice()).toMatchObject({
    offer: [{ id: 1 }, { id: 2 }],
    lastFetchedPageOffer: 0,
    hasLoadedAllOffers: false,
  });
});
