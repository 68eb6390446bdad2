import { useSandbox } from '../../../test/sandbox';
import { exchangeCode, GrantRefused } from './openId';

const TOKEN = '/api/orby-id/auth/realms/orby/protocol/openid-connect/token';
const sandbox = useSandbox();
const exchange = () =>
  exchangeCode(sandbox.url + TOKEN, 'mobile-orby', { code: 'old', verifier: 'v', redirectUri: 'https://app' });

test('a code that is no longer good is refused, and an answer that never comes ends the sign-in', async () => {
  await expect(exchange()).rejects.toThrow(GrantRefused);

  const { timeout } = AbortSignal;
  const patience = vi.spyOn(AbortSignal, 'timeout').mockImplementation(() => timeout.call(AbortSignal, 100));
  sandbox.fail(`POST ${TOKEN}`, { delayMs: 2000 });
  await expect(exchange()).rejects.toThrow(/timeout|aborted/i);
  patience.mockRestore();
});
