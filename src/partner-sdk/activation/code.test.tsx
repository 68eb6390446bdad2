/*
 * Runs the verification by code through the real pages against a sandbox. A test asks for a
 * change, reads the code from the sandbox's messages, types it in and checks both the route
 * reached and the stored member. Each test gets a fresh visit that has loaded its user and stands
 * on `Profile`, the page to which a finished or failed change returns.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { navigate, resetTo } from '../services/navigation';
import { ErrorStatusPage } from '../status/ErrorStatusPage';
import { GenericErrorPage } from '../status/GenericErrorPage';
import { MfaPage } from './MfaPage';
import { ResendCodePage } from './ResendCodePage';

const ANA = '52998224725';
const API = '/api/orby/app/v3/orby';

const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;

const member = () => sandbox.world.orby.members.get(ANA)!;
/**
 * Reads the newest message at the moment of the call, so a test must first wait for the message it
 * means.
 */
const lastCode = () => sandbox.messages().at(-1)!.code!;
const press = async (name: string) => void fireEvent.click(await screen.findByRole('button', { name }));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
const field = () => screen.findByLabelText<HTMLInputElement>('Código de 6 dígitos');
async function type(code: string) {
  fireEvent.change(await field(), { target: { value: code } });
  await press('Validar e continuar');
}
/** Moves the clock, as if the member had been in another app for a minute. */
async function skipAMinute() {
  // The countdown starts at 60 seconds and the link needs a negative value, so a minute alone
  // would end at 0; 61 seconds give -1.
  const now = Date.now();
  // Only `Date.now` is replaced. Timers keep running, so the page can notice the new time at its
  // next tick, within the three seconds allowed below.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(now + 61_000);
  await screen.findByRole('button', { name: 'Reenviar código' }, { timeout: 3000 });
  clock.mockRestore();
}

beforeEach(async () => {
  visit = await visitPartner(sandbox, ANA, {
    Mfa: MfaPage,
    ResendCode: ResendCodePage,
    ErrorStatus: ErrorStatusPage,
    GenericError: GenericErrorPage,
    // Empty pages are enough for routes where a test only checks the arrival.
    HomePage: () => null,
    Address: () => null,
  });
  await act(() => visit.now.getUser());
  act(() => navigate('Profile'));
});
afterEach(() => visit.leave());

test('saves a new e-mail address only with the right code', async () => {
  await act(() => visit.now.updateUser(undefined, 'ana@nova.example'));
  const button = await screen.findByRole('button', { name: 'Validar e continuar' });
  // The letter is dropped, which leaves five digits, one short of a full code, so the button stays
  // disabled.
  fireEvent.change(await field(), { target: { value: '12a345' } });
  expect([(await field()).value, button.getAttribute('aria-disabled')]).toEqual(['12345', 'true']);

  // Picks a code that is certain to be wrong, even if the one sent happens to be `000000`.
  await type(lastCode() === '000000' ? '000001' : '000000');
  await screen.findByText('Código inválido, tente novamente.');
  // A wrong code empties the field but doesn't end the operation: the right one is accepted
  // straight afterwards.
  expect((await field()).value).toBe('');
  await type(lastCode());
  await shown('Profile');
  expect(member().Email_c).toBe('ana@nova.example');
});

test('requires a second code for a new phone number', async () => {
  await act(() => visit.now.updateUser(undefined, undefined, '11900001111'));
  await type(lastCode());
  // Without this wait `lastCode` could still return the first code. The second one goes to the new
  // number, with 55 in front.
  await vi.waitFor(() => expect(sandbox.messages().at(-1)!.to).toBe('5511900001111'));
  // The emptied field shows that the page has moved on to the second code; typing sooner could be
  // wiped out.
  await vi.waitFor(async () => expect((await field()).value).toBe(''));
  await type(lastCode());
  await shown('Profile');
  expect(member().Phone_c).toBe('5511900001111');
});

test('sends another code until the limit is reached', async () => {
  await act(() => visit.now.updateUser(undefined, 'ana@nova.example'));
  await screen.findByText('01:00 para solicitar outro código');
  expect(screen.queryByRole('button', { name: 'Reenviar código' })).toBeNull();
  // `sent` is the expected total of messages: the change itself sends the first, and three repeats
  // bring it to 2, 3 and 4.
  for (const sent of [2, 3, 4]) {
    await skipAMinute();
    await press('Reenviar código');
    await shown('ResendCode');
    fireEvent.click(await screen.findByRole('radio', { name: 'Ligação para: (**) * ****-7735' }));
    await screen.findByText(/anotar ou memorizar/);
    // The page underneath has a button with the same name, so the last match is taken, the one on
    // the page on top.
    fireEvent.click(screen.getAllByRole('button', { name: 'Reenviar código' }).at(-1)!);
    await vi.waitFor(() => expect(sandbox.messages()).toHaveLength(sent));
    await shown('Mfa');
    await field();
  }
  await skipAMinute();
  await press('Reenviar código');
  await shown('ResendCode');
  fireEvent.click((await screen.findAllByRole('button', { name: 'Reenviar código' })).at(-1)!);
  await shown('ErrorStatus');
  // Three requests for four attempts to resend: the last is stopped by the limit before it reaches
  // the service.
  expect(sandbox.requests('fraud/analyse')).toHaveLength(3);
  await press('Entendi');
  await shown('HomePage');
}, 20_000);

test('accepts the previous code if a new one can’t be sent', async () => {
  await act(() => visit.now.updateUser(undefined, 'ana@nova.example'));
  // Drops the connection once, so the resend fails and no new message arrives. `lastCode` below
  // therefore still returns the first code.
  sandbox.fail(`POST ${API}/fraud/analyse`, { drop: true, times: 1 });
  await skipAMinute();
  await press('Reenviar código');
  await shown('ResendCode');
  fireEvent.click((await screen.findAllByRole('button', { name: 'Reenviar código' })).at(-1)!);
  await shown('ErrorStatus');
  await press('Entendi');
  await shown('Mfa');
  await type(lastCode());
  await shown('Profile');
});

test('shows the failure of a change, and returns to its page', async () => {
  await act(() => visit.now.updateUser(undefined, 'ana@nova.example'));
  // Fails the change itself and not the sending of the code, so the error appears only after a
  // correct code was typed.
  sandbox.fail(`POST ${API}/members/:cpf/:party`, { status: 500, times: 1 });
  await type(lastCode());
  await screen.findByText('Não foi possível alterar esta informação. Tente novamente zure tarde.');
  // Despite its text, the button leads back to `Profile`, where the change can be started again.
  await press('Tentar novamente');
  await shown('Profile');
});

test('verifies the device if no operation is waiting', async () => {
  // Opens the page without a change waiting, so it has to request a code by itself.
  act(() => resetTo('Mfa'));
  await vi.waitFor(() => expect(sandbox.messages()).toHaveLength(1));
  await vi.waitFor(() => expect(sandbox.requests('fraud/analyse')).toHaveLength(1));
  // Waits until the sandbox has answered, not merely received, the request, so the code isn't
  // typed while the page is still starting the verification.
  await sandbox.answered();
  await type(lastCode());
  await shown('Home');
});
