/*
 * Checks the back-end mostly from outside, over real HTTP and a real STOMP client, and then looks
 * into `sandbox.world` to see what happened inside. The tests share `sandbox`; the one about
 * separation starts a second back-end, and the one about start order calls `startFeatures` without
 * a server.
 */
import { request } from 'node:http';

import { Client } from '@stomp/stompjs';

import settings from '#settings';
import { SockJs } from '@/platform/SockJs';

import { useSandbox } from '../test/sandbox';
import { banners } from './pictures/banners.ts';
import { goods } from './pictures/goods.ts';
import type { Feature } from './routes.ts';
import { startSandbox } from './server.ts';
import { createWorld, startFeatures } from './world.ts';

const sandbox = useSandbox({ onLog: () => {} });
const status = async (path: string, init?: RequestInit) => (await fetch(sandbox.url + path, init)).status;
const json = { 'content-type': 'application/json' };

// The log entry has neither query nor body, because `answer` notes just the method and the path
// before the question mark.
test('what it cannot answer is refused, named without secrets, and ends nothing', async () => {
  expect(await status('/api/nothing?token=secret', { method: 'POST', headers: json, body: '{"a":1}' })).toBe(404);
  expect(sandbox.world.log).toEqual(['404 POST /api/nothing']);
  // The body is parsed before a missing route is reported, so broken JSON gives 400 whether or not
  // the path has a route.
  expect(await status('/api/vendors/x', { method: 'POST', headers: json, body: '{broken' })).toBe(400);
  // The last escape is cut short, so `decodeURIComponent` throws while the router reads the
  // parameters.
  expect(await status('/api/ecommerce/ru/addressByZipCode/%E0%A4%A')).toBe(400);
  // 11 MiB exceeds the limit of 10 MiB; the size is checked before the route is looked up.
  expect(await status('/api/vendors/x', { method: 'POST', body: 'x'.repeat(11 * 1024 * 1024) })).toBe(413);
  // An invalid URL, which only a raw client can send.
  const raw = new Promise((resolve) => {
    request({ port: new URL(sandbox.url).port, path: '//%' }, (response) => resolve(response.statusCode)).end();
  });
  // This is 404 and not 400, because the router decodes the parts of a matching route only, and
  // none matches here.
  expect(await raw).toBe(404);
  expect(await status('/api/static/settings_ru_sandbox.json')).toBe(200);
});

test('a feature starts after the one whose state it asks for', () => {
  const started: string[] = [];
  const links: Feature = (world) => {
    world.dynamicLinks = new Map();
    started.push('links');
    return {};
  };
  // The parameter reads `dynamicLinks` before the body runs, so a start that fails on this read
  // leaves no entry in `started`.
  const campaigns: Feature = ({ dynamicLinks }) => {
    started.push(`campaigns, ${dynamicLinks.size}`);
    return {};
  };
  startFeatures(createWorld({}), [campaigns, links]);
  expect(started).toEqual(['links', 'campaigns, 0']);
  expect(() => startFeatures(createWorld({}), [campaigns])).toThrow('dynamicLinks');
});

test('answers fail, come late or get lost as told, as often as told', async () => {
  const zip = '/api/ecommerce/ru/addressByZipCode/01310100';
  // The elements of the array below are awaited in turn: the first request uses up the single
  // failure, and the second gets the real response.
  sandbox.fail('GET /api/ecommerce/:brand/addressByZipCode/*', { status: 503, times: 1 });
  expect([await status(zip), await status(zip)]).toEqual([503, 200]);

  // Without `times` the delay stays in force until the faults are cleared. The check allows 5 ms
  // less than the 60 ms, since timers and `performance.now()` needn't agree exactly.
  sandbox.fail(zip, { delayMs: 60 });
  const start = performance.now();
  expect(await status(zip)).toBe(200);
  expect(performance.now() - start).toBeGreaterThan(55);
  sandbox.heal();

  // The request is carried out, but its response gets lost.
  sandbox.fail('/api/vendors/*', { drop: true });
  const event = JSON.stringify({ event: 'seen', payload: { id: 1 } });
  await expect(
    fetch(`${sandbox.url}/api/vendors/tracker`, { method: 'POST', headers: json, body: event }),
  ).rejects.toThrow();
  // The recorded event proves that the handler ran, although `fetch` was rejected.
  expect(sandbox.events('tracker')).toMatchObject([{ event: 'seen', payload: { id: 1 } }]);
});

test('the live channel reaches those who listen, until they stop', async () => {
  const heard: unknown[] = [];
  const client = new Client({
    webSocketFactory: () => new SockJs(`${sandbox.url}/api/stomp/websocket-sockjs`),
  });
  const connected = new Promise<void>((resolve) => (client.onConnect = () => resolve()));
  client.activate();
  await connected;
  const { live } = sandbox.world;
  const subscription = client.subscribe('/topic/ru-1001-7', ({ body }) => heard.push(JSON.parse(body)));
  client.subscribe('/topic/other', () => heard.push('other'));
  // `subscribe` doesn't wait for the server, so a message published before both topics are known
  // there could reach nobody.
  await vi.waitFor(() => expect(live.topics()).toHaveLength(2));

  expect(live.publish('/topic/ru-1001-7', { cart: 'alterado: é isso' })).toBe(1);
  // Exactly one entry also shows that the listener of the other topic heard nothing.
  await vi.waitFor(() => expect(heard).toEqual([{ cart: 'alterado: é isso' }]));
  subscription.unsubscribe();
  await vi.waitFor(() => expect(live.topics()).toEqual(['/topic/other']));
  await client.deactivate();
  // '/topic/other' was never unsubscribed: it has to vanish with its connection.
  await vi.waitFor(() => expect(live.topics()).toEqual([]));
});

test('every address that the app is given leads somewhere', async () => {
  const file = await (await fetch(settings.URL_SETTINGS)).text();
  const pages = Object.values(settings).filter((value) => `${value}`.startsWith(`${sandbox.url}/web`));
  // The pattern takes each address in the settings file up to the closing quote of its JSON
  // string.
  const addresses = [
    ...(file.match(/http[^"]+/g) ?? []),
    ...pages.map(String),
    ...Object.keys(goods).map((name) => `${settings.URL_IMAGE}/produtos/${name}.svg?im=Resize,width=200`),
    ...Object.keys(banners).map((name) => `${settings.URL_IMAGE}/banners/${name}.svg`),
    settings.URL_THEMES,
    settings.URL_REMOTE_CONFIG,
  ];
  // Guards against an empty filter result, with which the check of the pages would pass without
  // testing any.
  expect(pages.length).toBeGreaterThan(10);
  // Each result keeps its address, so a failure lists the broken ones.
  const answers = await Promise.all(addresses.map(async (address) => `${(await fetch(address)).status} ${address}`));
  expect(answers.filter((answer) => !answer.startsWith('200'))).toEqual([]);
});

test('two back-ends share nothing', async () => {
  // Port 0 lets the system choose a free port, so both can run at once.
  const other = await startSandbox(0, '', { brand: 'ke' });
  other.world.settings.isAppUnderMaintenance = true;
  other.world.accounts.customers.length = 0;
  const settings = await (await fetch(`${sandbox.url}/api/static/settings_ru_sandbox.json`)).json();
  expect(settings).toMatchObject({ isAppUnderMaintenance: false, faq_url: `${sandbox.url}/web/faq` });
  expect(sandbox.world.accounts.byCpf('529.982.247-25')).toBeDefined();
  await other.stop();
});

test('the map has a tile for every place, near and far', async () => {
  const tile = async (place: string) => (await fetch(`${sandbox.url}/api/map/${place}.svg`)).text();
  // The numbers are zoom, column and row. Zoom 4 has 16 columns, and a longitude of about -46.6
  // falls into column 5: (180 - 46.6) / 360 * 16 = 5.9.
  expect(await tile('4/5/9')).toContain('São Paulo');
  expect(await tile('16/24276/37167')).toMatch(/^<svg .*<path d="M/);
  // Columns at zoom 4 run from 0 to 15, so 16 lies off the map.
  expect(await status('/api/map/4/16/0.svg')).toBe(404);
});
