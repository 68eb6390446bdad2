/*
 * Checks how another code is requested when the programme's own app runs without a host. The
 * mocked environment sets isAlone, and a session is stored before the visit opens. The test then
 * goes from Mfa to ResendCode and reads the body of the resulting fraud request.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { forgetMember } from '../services/member';
import { navigate } from '../services/navigation';
import { keepSession } from '../services/session';
import { MfaPage } from './MfaPage';
import { ResendCodePage } from './ResendCodePage';

// Vitest hoists this call above the imports, so the modules see the changed flag when they load.
// The other exports keep their original values.
vi.mock('../config/environments', async (original) => ({ ...(await original<object>()), isAlone: true }));

const ANA = '52998224725';
const sandbox = useSandbox();
afterEach(forgetMember);

test('in the programme’s own app another code is asked for as that app does it', async () => {
  const { accounts } = sandbox.world;
  // Only the middle part of the token is filled, as that is where a JWT carries its claims.
  const claims = `.${btoa(JSON.stringify({ preferred_username: ANA }))}.`;
  const { access_token, refresh_token } = accounts.signIn(accounts.byCpf(ANA)!, claims);
  await keepSession({ accessToken: access_token, refreshToken: refresh_token });
  const visit = await visitPartner(sandbox, ANA, { Mfa: MfaPage, ResendCode: ResendCodePage });
  const send = vi.spyOn(globalThis, 'fetch');
  const now = Date.now();
  act(() => navigate('Mfa', { fraudInfo: { fraudValidationOrigin: 'p2p', token: 'T', transactionID: 'X' } }));
  await screen.findByText('01:00 para solicitar outro código');
  // The countdown starts at 01:00, so a clock 62 seconds ahead ends it at once. The longer timeout
  // gives the page time to read the clock again.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(now + 62_000);
  fireEvent.click(await screen.findByRole('button', { name: 'Reenviar código' }, { timeout: 3000 }));
  clock.mockRestore();
  await vi.waitFor(() => expect(visit.route()?.name).toBe('ResendCode'));
  fireEvent.click((await screen.findAllByRole('button', { name: 'Reenviar código' })).at(-1)!);
  // Yields undefined until the request has been made, which lets waitFor poll it.
  const asked = () =>
    send.mock.calls.find(([url]) => typeof url === 'string' && url.endsWith('fraud/analyse'))?.[1]?.body as string;
  await vi.waitFor(() => expect(asked()).toBeDefined());
  expect(JSON.parse(asked())).toMatchObject({ IntegrationContext: 'APP_P2P', UpdateMember: false });
  visit.leave();
});
