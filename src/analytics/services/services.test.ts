/*
 * Checks the smaller analytics services against the sandbox: deferred campaign links, link and
 * push attribution, the remote switches and product views. Several tests run two phases in
 * sequence, first the case in which nothing may happen and then the one in which something must.
 * They clean up listeners, stored links and mocks, since these outlive a single test.
 */
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';
import { appsflyer } from '@/platform/appsflyer/appsflyer';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';
import { keyValue } from '@/platform/storage/keyValue';

import { useSandbox } from '../../../test/sandbox';
import { trackedEvents } from '../../../test/trackedEvents';
import { AppsFlyerService } from './AppsFlyerService';
import { FirebasePerformanceService } from './FirebasePerformanceService';
import { LinxEventsService } from './LinxEventsService';
import { SmartlookService } from './SmartlookService';

const sandbox = useSandbox();
const deferredLink = () => StorageService.getObject(ZOVStorageEnum.APPSFLYER_DEFERRED_DEEPLINK);

// Otherwise the mocked remote config would leave recording switched on for later tests.
afterEach(() => vi.restoreAllMocks());

test('only the first launch after a campaign stores its link', async () => {
  const told = vi.fn();
  // The service's listener is the one under test. `told` listens beside it and shows when
  // conversion data has arrived.
  const ends = [AppsFlyerService.onInstallConversionData(), appsflyer.onInstallConversionData(told)];
  const options = { devKey: '', appId: 'app', isDebug: false, onInstallConversionData: true };
  // `times` is the total number of calls to `told` so far, not the number for this launch.
  const launch = async (install: typeof sandbox.world.install, times: number) => {
    sandbox.world.install = install;
    appsflyer.start(options, () => {}, console.error);
    await vi.waitFor(() => expect(told).toHaveBeenCalledTimes(times), 4000);
  };
  // Removing this key makes the next start count as a first launch.
  await keyValue.removeItem('appsflyerLaunched');
  await launch({ af_status: 'Organic', af_dp: 'x://organic' }, 1);
  await keyValue.removeItem('appsflyerLaunched');
  // A campaign install without a link has nothing to store.
  await launch({ af_status: 'Non-organic' }, 2);
  expect(await deferredLink()).toBeNull();

  await keyValue.removeItem('appsflyerLaunched');
  await launch({ af_status: 'Non-organic', af_dp: 'x://campaign' }, 3);
  // Storing goes on after the listeners were called, so the link may appear a little later.
  await vi.waitFor(async () => expect(await deferredLink()).toEqual({ af_dp: 'x://campaign' }), 4000);
  // The key is still present, so this is a later launch: the count stays at 3 and the first link
  // is kept.
  await launch({ af_status: 'Non-organic', af_dp: 'x://later' }, 3);
  expect(await deferredLink()).toEqual({ af_dp: 'x://campaign' });
  ends.forEach((end) => end());
  await StorageService.remove(ZOVStorageEnum.APPSFLYER_DEFERRED_DEEPLINK);
});

test('a link that opened the app and a push campaign are attributed', async () => {
  const opened = vi.fn();
  const failed = vi.fn();
  const end = AppsFlyerService.onAppOpenAttribution(opened);
  AppsFlyerService.performOnAppAttribution();
  // This text is not a link, so it reaches `failed` and not the listener.
  AppsFlyerService.performOnAppAttribution('no link', undefined, failed);
  AppsFlyerService.performOnAppAttribution('https://go.example/x?af_dp=market%3A%2F%2Fhome&c=natal');
  end();
  expect(opened.mock.calls).toEqual([[{ data: { af_dp: 'market://home', c: 'natal' } }]]);
  expect(failed).toHaveBeenCalledOnce();

  AppsFlyerService.onPushRetargeting('natal');
  const events = await trackedEvents(sandbox, 'appsflyer');
  // The service adds `is_retargeting` to the campaign.
  expect(events.at(-1)).toEqual({
    event: 'pushNotification',
    payload: { af: { pid: 'push', c: 'natal', is_retargeting: true } },
  });
});

test('session recording and performance monitoring start only when switched on', async () => {
  // With the sandbox's default config the recorder stays off, and screen changes leave no trace
  // either.
  SmartlookService.init();
  SmartlookService.trackChangeScreen('a', 'b');
  await FirebasePerformanceService.init();
  expect(await trackedEvents(sandbox, 'smartlook')).toEqual([]);

  vi.spyOn(RemoteConfigService, 'getBoolean').mockReturnValue(true);
  vi.spyOn(RemoteConfigService, 'getJson').mockReturnValue({ enabled: true });
  SmartlookService.init();
  SmartlookService.trackChangeScreen('b', 'c');
  await FirebasePerformanceService.init();
  // The last two entries are the screen change; starting the recorder may have added others before
  // them.
  expect((await trackedEvents(sandbox, 'smartlook')).slice(-2)).toEqual([
    { event: 'navigation', payload: { name: 'b', viewState: 'exit' } },
    { event: 'navigation', payload: { name: 'c', viewState: 'enter' } },
  ]);
  // One entry for two calls of `init`: the first, while switched off, recorded none.
  expect(await trackedEvents(sandbox, 'firebase-performance')).toHaveLength(1);
});

test('a viewed product is reported to the search service', async () => {
  await new LinxEventsService().viewProductEvent({ sku: '7', pid: 7, user: { id: '0012' }, deviceId: 'd' });
  // The user id stays a text, which keeps its leading zeros.
  expect(sandbox.events('linx')[0]?.payload).toEqual({
    apiKey: 'sandbox',
    source: 'mobile-app',
    sku: '7',
    pid: 7,
    user: { id: '0012' },
    deviceId: 'd',
  });
});
