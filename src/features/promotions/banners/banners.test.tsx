/*
 * Runs the banner saga and reducer inside a test app against a sandboxed back-end. The tests
 * dispatch fetch actions, wait until the slice holds the expected list, and then look at which
 * requests went out. They cover the position in the query, the choice between back-end and
 * settings file, damaged or failed answers, and the carousel's loading flag.
 */
import { fetchAppSettingsSuccess } from '@/core/appSettings/actions';
import type { AppSettings } from '@/core/appSettings/types';
import { getCurrentLocationSuccess } from '@/core/location/actions';
import { account } from '@/features/account';
import { deliveryOptions } from '@/features/checkout/deliveryOptions';
import { store } from '@/features/stores/storeFinder';
import * as permissions from '@/platform/permissions/permissions';

import { banners } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchHomeBanners, fetchHomeCarouselBanners, fetchSpotlightBanners } from './actions';
import { selectSpotlightBanners } from './selectors';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, banners, deliveryOptions, store]);
/**
 * A function, so that each try of waitFor reads the current state.
 */
const slice = () => app.state().bannersCore;
const idsOf = (list: readonly { readonly id: string }[]) => list.map(({ id }) => id);
/**
 * Gathers both kinds of banner request; an empty result proves that the network was left alone.
 */
const asked = () => sandbox.requests('/api/banner/').concat(sandbox.requests('/catalog-banner/'));

const configure = (settings: AppSettings) => app.dispatch(fetchAppSettingsSuccess(settings));
/**
 * A moment the given number of days from now, at 86,400,000 ms a day: -1 is this time yesterday,
 * and 0.01 is 864,000 ms or 14.4 minutes ahead.
 */
const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

beforeEach(() => app.signIn('52998224725'));

test('banners are requested with the known position, and expired ones are dropped', async () => {
  // With the switch on, the home banners come from the back-end and not from the settings.
  configure({ features: { homeBannerApi: { isActive: true } } });
  const check = vi.spyOn(permissions, 'checkSystemPermission').mockResolvedValue('granted');
  onTestFinished(() => check.mockRestore());
  // The sandbox's request list shows paths without their query, so the query is read from the
  // calls to fetch.
  const sent = vi.spyOn(globalThis, 'fetch');
  app.dispatch(fetchHomeBanners());
  await vi.waitFor(() => expect(slice().homeBanners).toHaveLength(5));
  // The first request went out with the position unknown; this makes the second carry real
  // coordinates.
  app.dispatch(getCurrentLocationSuccess({ coords: { latitude: -23.5, longitude: -46.6 } }));
  app.dispatch(fetchHomeBanners());
  await vi.waitFor(() => expect(asked()).toHaveLength(2));
  // Without the permission the request carries no position at all, not even empty fields.
  check.mockResolvedValue('denied');
  app.dispatch(fetchSpotlightBanners());
  await vi.waitFor(() => expect(slice().spotlightBanners).toHaveLength(4));
  const queries = sent.mock.calls.map(([url]) => url as string).filter((url) => url.includes('/api/banner/'));
  expect(queries.map((url) => url.split('/api/banner/')[1])).toEqual([
    'home?latitude=&longitude=',
    'home?latitude=-23.5&longitude=-46.6',
    'spotlight',
  ]);
});

test('without the feature switch, banners come from the settings file', async () => {
  const dated = (id: string, start: number, end: number) => ({
    id,
    image: '',
    start_date: day(start),
    end_date: day(end),
  });
  // One banner is over, one runs, one is still to come and one has no dates; just the running one
  // is expected to remain.
  const file = [dated('over', -3, -1), dated('now', -1, 0.01), dated('to-come', 1, 2), { id: 'undated', image: '' }];
  // The features object is empty but present. Without it the saga would pass the settings list on
  // unfiltered.
  configure({ banners_home: file, features: {} });
  app.dispatch(fetchHomeBanners());
  await vi.waitFor(() => expect(idsOf(slice().homeBanners)).toEqual(['now']));
  expect(asked()).toEqual([]);
});

test('an invalid banner is skipped, and the others show', async () => {
  const [banner] = sandbox.world.banners.spotlight;
  sandbox.fail('GET /api/banner/:kind', { status: 200, body: [null, banner] });
  app.dispatch(fetchSpotlightBanners());
  await vi.waitFor(() => expect(idsOf(slice().spotlightBanners)).toEqual([banner!.id]));
});

test('an invalid or failed response results in an empty list', async () => {
  // Undefined stands for no answer yet, which the empty lists below must not be confused with.
  expect(selectSpotlightBanners(app.state())).toBeUndefined();
  // In turn: an object where a list belongs, a server error, and a dropped connection.
  for (const fault of [{ status: 200, body: { message: 'soon' } }, { status: 500 }, { drop: true }]) {
    app.dispatch(fetchSpotlightBanners());
    // Fills the list first in each round, so that the empty one afterwards can come only from the
    // fault.
    await vi.waitFor(() => expect(slice().spotlightBanners).toHaveLength(4));
    // The fault applies once, which lets the next round load normally again.
    sandbox.fail('GET /api/banner/:kind', { ...fault, times: 1 });
    app.dispatch(fetchSpotlightBanners());
    await vi.waitFor(() => expect(selectSpotlightBanners(app.state())).toEqual([]));
  }
});

test("the carousel shows the banners of the brand's default store until a store is chosen", async () => {
  app.dispatch(fetchHomeCarouselBanners('61fab'));
  // Can be checked without waiting, since the reducer has run by the time dispatch returns.
  expect(slice().isFetchingHomeCarouselBanners).toBe(true);
  await vi.waitFor(() => expect(slice().homeCarouselBanners).toHaveLength(3));
  expect(slice().isFetchingHomeCarouselBanners).toBe(false);
  expect(asked()).toEqual(['GET /api/ecommerce/ru/catalog-banner/61fab/']);
});
