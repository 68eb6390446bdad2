/*
 * Plays whole visits to the programme against a sandbox back-end: loading, retries, expired
 * tokens, outages, crash reports and the change from one member to the next. A test opens a visit,
 * makes the sandbox fail or delay chosen requests, and then looks at the route, the store, the
 * device's storage or the requests sent. The store and the clients are shared by the tests and
 * outlive a visit, so the member is cleared after each test.
 */
import { act } from '@testing-library/react';

import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { flushEvents } from '@/platform/vendors/sendToVendor';

import { visitPartner } from '../../test/partnerVisit';
import { useSandbox } from '../../test/sandbox';
import { publicApiClient } from './services/clients';
import { clearMember } from './services/member';
import { navigate } from './services/navigation';
import { partnerStorage } from './services/partnerStorage';
import { type BagItem, BagTypes } from './store/bag';
import { loadBalance } from './store/balance';
import { orbyStore } from './store/orbyStore';

const [ANA, BRUNO, JOAO] = ['52998224725', '11144477735', '82357014644'] as const;
const API = '/api/orby/app/v3/orby';

const sandbox = useSandbox();
const points = () => orbyStore.getState().balance;
const load = (member: string) => orbyStore.dispatch(loadBalance(member));

afterEach(async () => {
  // Comes first, so that clearing the member already runs without the test's mocks.
  vi.restoreAllMocks();
  await clearMember();
});

test('a visit loads configuration, features, points and the member', async () => {
  // The programme runs embedded here, so the switch needs the suffix to have an effect.
  sandbox.world.orby.features['affiliates-embedded'] = true;
  const visit = await visitPartner(sandbox);
  await vi.waitFor(() => expect(visit.now.config.productsUrl).toBe(`${sandbox.url}/api/image/produtos/`));
  expect(visit.now.config).toMatchObject({
    MGMEnabledEmb: true,
    rightNowChat: `${sandbox.url}/web/orby/ajuda?page=chat`,
  });
  expect(visit.now.getConfigByName('businessRules', 'MenuP2PEnabled')).toBe(true);
  expect((await visit.now.getBusinessMessages('Availability')).title).toBe('Voltamos já!');
  await expect(visit.now.getBusinessMessages('Unknown')).rejects.toThrow('Message not found');

  await vi.waitFor(() =>
    expect(orbyStore.getState().configFeatureReducer.configFeature).toMatchObject({
      multItens: true,
      affiliates: true,
      cripto: true,
    }),
  );
  // A successful load is also written to the device, ready to be restored at the next start.
  expect(JSON.parse((await partnerStorage.get('@configFeature'))!)).toMatchObject({ affiliates: true });

  load(ANA);
  await vi.waitFor(() =>
    expect(points()).toMatchObject({ balance: 12_345, balanceFormated: '12.345', loading: false }),
  );
  await act(() => visit.now.getUser());
  expect(visit.now.user).toMatchObject({ MemberNumber: ANA, ContactFirstName: 'Ana', Phone_c: '5511981427735' });
});

test('the next page retries a failed configuration request, and messages wait for it', async () => {
  sandbox.fail(`GET ${API}/config`, { status: 500, times: 1 });
  const visit = await visitPartner(sandbox);
  // The request for the features shows that the visit has started loading; the checks below then
  // see the configuration that applies while the real one is missing.
  await vi.waitFor(() => expect(sandbox.requests('v3/orby/config/features')).toHaveLength(1));
  expect(visit.now.config.appStores).toHaveLength(2);
  expect(visit.now.config.rightNowUrl).toBe('');
  act(() => navigate('Profile'));
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
  act(() => navigate('Home'));
  // One failed request and one retry. Going to Home after the success sends no third one, and
  // endsWith leaves out the requests for config/features.
  expect(sandbox.requests().filter((request) => request.endsWith('orby/config'))).toHaveLength(2);
});

test('members without a points account have 0 points; any other failure keeps the last balance', async () => {
  await visitPartner(sandbox, JOAO);
  load(JOAO);
  // The text "0" proves that the answer was handled, because a cleared balance is also 0 but has
  // an empty text.
  await vi.waitFor(() => expect(points()).toMatchObject({ balance: 0, balanceFormated: '0', error: false }));

  sandbox.world.orby.balances.set(JOAO, 800);
  load(JOAO);
  await vi.waitFor(() => expect(points().balance).toBe(800));
  // A 204 is a success without a body. The saga treats it as a failure, just like the 500, so the
  // 800 points stay.
  for (const fault of [{ status: 500 }, { status: 204 }]) {
    sandbox.fail(`GET ${API}/members/:cpf/pointBalances`, { ...fault, times: 1 });
    load(JOAO);
    // Needs no waiting: dispatch runs the reducer before it returns.
    expect(points().loading).toBe(true);
    await vi.waitFor(() => expect(points()).toMatchObject({ balance: 800, loading: false, error: true }));
  }
});

test('an expired token opens the error page once per visit', async () => {
  const visit = await visitPartner(sandbox);
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
  sandbox.world.accounts.expireTokens();
  // Both requests meet the expired token at the same time, and together they may open the error
  // page only once.
  const failures = await act(() => Promise.all([visit.now.getUser(), visit.now.getUser()]));
  // The error page shows the failure, not the caller.
  expect(failures.map((failure) => 'status' in failure)).toEqual([false, false]);
  expect(visit.route()?.name).toBe('ErrorStatus');
  act(() => navigate('Home'));
  await act(() => visit.now.getUser());
  // A further request in the same visit must not take the member away from Home again.
  expect(visit.route()?.name).toBe('Home');
});

test('an unavailable back-end opens the maintenance page, and the crash report has no personal data', async () => {
  crashReporter.start({ dsn: '', environment: 'test' });
  const visit = await visitPartner(sandbox);
  await vi.waitFor(() => expect(visit.now.config.productsUrl).not.toBe(''));
  // Starts from Home each time, so that a page opened by the previous status can't be mistaken for
  // a new one.
  const opened = async (status: number) => {
    act(() => navigate('Home'));
    sandbox.fail(`GET ${API}/members/:cpf`, { status, body: { Email_c: 'ana@example.com' }, times: 1 });
    await act(() => visit.now.getUser());
    return visit.route()?.name;
  };
  // These three leave the member on the page, while 502, 503 and 599 below lead to the maintenance
  // page.
  expect([await opened(500), await opened(504), await opened(406)]).toEqual(['Home', 'Home', 'Home']);
  expect([await opened(502), await opened(503), await opened(599)]).toEqual(Array(3).fill('Maintenance'));

  // Sends the waiting events, since the reports are read from what the sandbox received.
  await flushEvents();
  const reports = sandbox.events('sentry').map(({ payload }) => JSON.stringify(payload));
  // Six requests failed, but only three are reported, beginning with the 502.
  expect(reports).toHaveLength(3);
  // The member number in the path is replaced by an asterisk. The failed answers also carried an
  // e-mail address, which must not turn up in a report either.
  expect(reports[0]).toContain('"orby":{"status":502,"method":"GET","path":"members/*"}');
  expect(reports.join()).not.toMatch(new RegExp(`${ANA}|Bearer|example.com`));
});

test('a late response opens no page in the next visit', async () => {
  const first = await visitPartner(sandbox);
  sandbox.fail(`GET ${API}/members/:cpf`, { status: 503, delayMs: 50, times: 1 });
  // Not awaited on purpose: the answer takes 50 ms and has to arrive after the first visit is
  // left.
  const late = first.now.getUser();
  first.leave();
  const second = await visitPartner(sandbox);
  // Waits until the 503 has been handled while the second visit is open; otherwise the route would
  // be checked too early.
  await act(() => late);
  expect(second.route()?.name).toBe('Home');
});

test('the next customer sees neither bag nor points of the previous one', async () => {
  const visit = await visitPartner(sandbox);
  await act(() => visit.now.getTokenOCC());
  expect(publicApiClient.headers.Authorization).toBe(`Bearer ${visit.now.tokenOCC}`);
  const item = { commerceItemId: 'a' } as BagItem;
  orbyStore.dispatch({ type: BagTypes.LOAD_CART_SUCCESS, payload: { data: { items: [item], orbySaleAmount: 990 } } });
  load(ANA);
  await vi.waitFor(() => expect(points().balance).toBe(12_345));

  // The request is still running when the member leaves.
  sandbox.fail(`GET ${API}/members/:cpf/pointBalances`, { holdMs: 50 });
  load(ANA);
  visit.leave();
  await clearMember();
  // Clearing the member empties the bag and the points through the listener in orbyStore.
  expect(orbyStore.getState().bag).toMatchObject({ data: [], cartAmount: 0 });
  expect(publicApiClient.headers.Authorization).toBeUndefined();
  expect(await partnerStorage.get('@memberNumber')).toBeNull();
  // The held answer must have arrived before the points are checked, or the test would pass
  // without trying the late case.
  await sandbox.answered();
  // The late answer brings back neither the 12,345 points nor an error: watchLatest ends quietly
  // on MemberLeft.
  expect(points()).toEqual({ balance: 0, balanceFormated: '', loading: false, error: false });

  // The first request of the next member must already carry his own number.
  const numbers: unknown[] = [];
  // Catches just the first request, notes its header and fails it. Later requests reach the
  // sandbox again, so the list can't grow beyond one entry.
  vi.spyOn(globalThis, 'fetch').mockImplementationOnce((_, options) => {
    numbers.push(new Headers(options?.headers).get('MemberNumber'));
    return Promise.reject(new Error('offline'));
  });
  await visitPartner(sandbox, BRUNO);
  await vi.waitFor(() => expect(numbers).toEqual([BRUNO]));
});
