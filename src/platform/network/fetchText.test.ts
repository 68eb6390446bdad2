/*
 * Checks how fetchText words its failures and how it limits the keepalive bodies running at once.
 * Faults are set on the sandbox before the request is sent, and a spy on the global fetch shows
 * which requests got the flag.
 */
import { useSandbox } from '../../../test/sandbox';
import { fetchText } from './fetchText';

const sandbox = useSandbox();
const PATH = '/api/ecommerce/:brand/client';
const send = (body?: string, timeoutMs = 5000) =>
  fetchText(`${sandbox.url}/api/ecommerce/ru/client`, { method: body ? 'POST' : 'GET', headers: {}, body }, timeoutMs);

afterEach(() => vi.restoreAllMocks());

test.each([
  ['a late response', { delayMs: 500 }, 'timeout of 100ms exceeded'],
  ['a lost connection', { drop: true }, 'Network Error'],
  ["a captive portal's page", { status: 200, body: '\n<!DOCTYPE html>' }, 'Network Error'],
])('%s rejects', async (_, fault, message) => {
  sandbox.fail(PATH, fault);
  await expect(send(undefined, 100)).rejects.toThrow(message);
});

test('however many changes wait for a response, their bodies stay below the limit of browsers', async () => {
  const sent = vi.spyOn(globalThis, 'fetch');
  const keptBytes = () =>
    sent.mock.calls
      .filter(([, options]) => options?.keepalive)
      .reduce((sum, [, options]) => sum + new TextEncoder().encode(options?.body as string).length, 0);
  sandbox.fail(PATH, { status: 200, delayMs: 50 });
  // Each body has 2000 characters but 5000 bytes, as ç takes two bytes and € three. Ten of them
  // use up the 20,000 characters, so 50,000 bytes are kept and the other ten requests go without
  // keepalive.
  await Promise.all(Array.from({ length: 20 }, () => send('ç€'.repeat(1000))));
  expect(keptBytes()).toBeGreaterThan(20_000);
  expect(keptBytes()).toBeLessThan(65_536);

  // Their responses free the room.
  sent.mockClear();
  await send('ç€');
  expect(keptBytes()).toBe(5);
});
