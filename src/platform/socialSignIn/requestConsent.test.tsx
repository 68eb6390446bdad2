/*
 * Tests the popup flow with a stubbed `open`, whose window is already at the return page, so the
 * first look at its address ends the wait.
 */
import { requestConsent } from './requestConsent';

/** Simulates a popup that returns with this query; "$" stands for the `state` it was opened with. */
function answerWith(answer: string) {
  // Takes `redirect_uri` and `state` from the requested address, because the state is random for
  // each request.
  vi.stubGlobal('open', (address: string) => {
    const asked = new URL(address).searchParams;
    const href = `${asked.get('redirect_uri')}?${answer.replace('$', asked.get('state')!)}`;
    return { closed: false, location: { href }, close() {} };
  });
}
afterEach(() => vi.unstubAllGlobals());

test('accepts only the response to its own request', async () => {
  const ask = () => requestConsent('https://provider.test/oauth', 'client');
  answerWith('code=abc&state=$');
  expect(await ask()).toBe('abc');
  answerWith('code=abc&state=other');
  await expect(ask()).rejects.toThrow('state_mismatch');
  // The state is compared before the error is read, so a refusal must repeat it to be reported as
  // such.
  answerWith('error=access_denied&state=$');
  await expect(ask()).rejects.toThrow('access_denied');
  vi.stubGlobal('open', () => null);
  await expect(ask()).rejects.toThrow('blocked');
});
