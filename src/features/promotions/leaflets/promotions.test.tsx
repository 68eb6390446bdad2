/*
 * Tests the leaflet slice through the store, without a screen: each load dispatches the fetch and
 * waits for the flag to fall, then the slice and the requests sent are checked.
 */
import { AUTHORIZATION_NAME } from '@/core/http/HttpClient';
import { account } from '@/features/account';

import { promotions } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { fetchBanners } from './actions';

const FILE = 'GET /api/static/promocoes_sandbox_ru.json';
const sandbox = useSandbox();
const app = testApp(sandbox, [account, promotions]);
const slice = () => app.state().promotions;

/**
 * The flag rises synchronously on dispatch. Checking that first keeps the wait from passing before
 * the request has begun.
 */
async function load() {
  app.dispatch(fetchBanners());
  expect(slice().isLoadingBanners).toBe(true);
  await vi.waitFor(() => expect(slice().isLoadingBanners).toBe(false));
}

test('the leaflet is fetched without cache and token, and stays when a request fails', async () => {
  await app.signIn('52998224725');
  const sent = vi.spyOn(globalThis, 'fetch');
  await load();
  await load();
  const calls = sent.mock.calls.filter(([url]) => (url as string).includes('promocoes'));
  // Two loads must give two different addresses, which the timestamp in the query provides.
  expect(new Set(calls.map(([url]) => url)).size).toBe(2);
  expect(calls[0]![0]).toMatch(/\?\d+$/);
  expect(new Headers(calls[0]![1]?.headers).get(AUTHORIZATION_NAME) || null).toBeNull();
  expect(slice().banners).toHaveLength(3);
  // The three pages loaded before must survive this failed request.
  sandbox.fail(FILE);
  await load();
  expect(slice().banners).toHaveLength(3);
});

test("only current pages of the leaflet show, and missing dates don't limit them", async () => {
  // Fractions work too: 0.01 days are 864 seconds, so those limits lie about 14 minutes from now.
  const at = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  // Today's date in the phone's time zone.
  const today = new Date(Date.now() - new Date().getTimezoneOffset() * 60_000).toISOString().slice(0, 10);
  const body = [
    { image: 'always' },
    { image: 'today', startDate: today, endDate: today },
    { image: 'until soon', start_date: at(-1), end_date: at(0.01) },
    { image: 'over', end_date: at(-0.01) },
    { image: 'ended yesterday', endDate: '2020-01-01' },
    { image: 'begins soon', start_date: at(0.01) },
    { image: 'no date', start_date: 'amanhã' },
  ];
  // Here `fail` serves the pages above as a normal answer with status 200.
  sandbox.fail(FILE, { status: 200, body });
  await load();
  expect(slice().banners.map(({ image }) => image)).toEqual(['always', 'today', 'until soon']);
});
