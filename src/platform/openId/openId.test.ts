/*
 * Checks that exchangeCode rejects with GrantRefused for a refused code, but with the abort error
 * for a late answer.
 */
import { useSandbox } from '../../../test/sandbox';
import { exchangeCode, GrantRefused } from './openId';

const TOKEN = '/api/orby-id/auth/realms/orby/protocol/openid-connect/token';
const sandbox = useSandbox();
const exchange = () =>
  exchangeCode(sandbox.url + TOKEN, 'mobile-orby', { code: 'old', verifier: 'v', redirectUri: 'https://app' });

test('the sign-in fails with an expired code and after the time limit', async () => {
  await expect(exchange()).rejects.toThrow(GrantRefused);

  const { timeout } = AbortSignal;
  // `timeout` was taken before the spy, so the mock still reaches the real function, with 100 ms
  // instead of 30 seconds.
  const patience = vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => timeout.call(AbortSignal, 100));
  sandbox.fail(`POST ${TOKEN}`, { delayMs: 2000 });
  await expect(exchange()).rejects.toThrow(/timeout|aborted/i);
  patience.mockRestore();
});
