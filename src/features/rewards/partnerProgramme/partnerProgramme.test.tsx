/*
 * Tests the embedded partner programme inside the running app, against a sandboxed server. The
 * main concern is the session: the programme holds a token of its own, which must follow renewals
 * made by the app and trigger renewals itself. Further tests cover the back button, sheets hidden
 * under other pages, the timer of `useSessionToken` and the names of reported events. Balances
 * changed in the sandbox between visits reveal whether a request really succeeded.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react';

import { AnalyticsService } from '@/analytics/AnalyticsService';
import { emitter } from '@/core/emitter';
import { handleRefreshToken } from '@/core/http/refreshToken';
import { registerToken, SESSION_ENDED } from '@/core/http/token';
import { pushToContact, pushToOrby } from '@/core/navigation/fidelityStack';
import { keyValue } from '@/platform/storage/keyValue';
import { delay } from '@/utils/delay';

import '../../../../test/loadPartnerProgramme';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { reportEvent } from './reportEvent';
import { useSessionToken } from './useSessionToken';

const ANA = '52998224725';
const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Takes the last match, as several buttons may share a name. `findAllByRole` rejects when there is
 * none, so the result is never undefined.
 */
const press = async (name: string | RegExp) =>
  fireEvent.click((await screen.findAllByRole('button', { name })).at(-1)!);
/**
 * Imitates the browser's back button by firing its event, without changing the real history.
 */
const pressBack = () => act(() => void window.dispatchEvent(Object.assign(new Event('popstate'), { state: null })));

async function visitPrizes() {
  await press(/^Trocar orby/);
  // The loading page has a back button too, which would disappear before it is pressed.
  await screen.findByRole('heading', { name: 'Prêmios para trocar' });
  await press('Voltar');
}

test('an expired session is renewed before and during a visit to the programme', async () => {
  const { accounts, orby } = sandbox.world;
  await keyValue.setItem('@TOUR_EMBEDDED', 'true');
  const session = accounts.signIn(accounts.byCpf(ANA)!);
  accounts.expireTokens();
  // The expiry lies in the past, so the app can tell that the token is stale before a request is
  // refused.
  await registerToken(`Bearer ${session.access_token}`, session.refresh_token, '2020-01-01 00:00:00');
  await app.start();
  await app.shown('Início');
  act(() => pushToOrby());
  await screen.findByText('12.345 orby');

  // As after a request of the app: from now on the programme's old token is refused.
  await handleRefreshToken(
    () => {},
    () => {},
  );
  // The new balance can appear only if the programme has fetched it again, and so with a token
  // that is accepted.
  orby.balances.set(ANA, 700);
  await visitPrizes();
  await screen.findByText('700 orby');

  // Expired during the visit: the programme's own requests renew the session.
  accounts.expireTokens();
  // Differs from the 700 before, so an old balance left on screen can't pass for a fresh one.
  orby.balances.set(ANA, 800);
  await visitPrizes();
  await screen.findByText('800 orby');

  await press('Voltar');
  await app.shown('Início');
  // Makes sure that a number is stored, otherwise finding null afterwards would prove nothing.
  expect(await keyValue.getItem('@memberNumber')).toBe(ANA);
  emitter.emit(SESSION_ENDED);
  // The listener starts `clearMember` without awaiting it, so the removal is polled for.
  await vi.waitFor(async () => expect(await keyValue.getItem('@memberNumber')).toBeNull());
});

test('a loading screen shows while an expired session is renewed', async () => {
  const { accounts } = sandbox.world;
  await keyValue.setItem('@TOUR_EMBEDDED', 'true');
  const { access_token, refresh_token, expires_in } = accounts.signIn(accounts.byCpf(ANA)!);
  await registerToken(`Bearer ${access_token}`, refresh_token, expires_in);
  await app.start();
  await app.shown('Início');
  // Registers the same token again with a past expiry, only after the home is shown, so that the
  // renewal falls to the opening of the programme.
  await registerToken(`Bearer ${access_token}`, refresh_token, '2020-01-01 00:00:00');
  // Holds the renewal back for a second, during which `useSessionToken` returns undefined and the
  // loading screen can be observed.
  sandbox.fail('POST /api/ecommerce/:brand/user/refreshToken', { delayMs: 1000, times: 1 });
  act(() => pushToOrby());
  await vi.waitFor(() => expect(sandbox.requests('user/refreshToken')).toHaveLength(1));
  // Looked up without waiting, since it must be on screen while the renewal is still pending.
  screen.getByLabelText('Abrindo a Orby');
  screen.getByRole('button', { name: 'Sair da Orby' });
  await screen.findByText('12.345 orby');
});

test('a token that lives for weeks is read once', async () => {
  // 30 days are 2,592,000,000 ms, more than the 2,147,483,647 ms a timer can hold. Such a timer
  // would fire at once and read the storage in a loop; the hook prevents this by waiting a day at
  // most.
  await registerToken('Bearer x', 'y', 30 * 24 * 60 * 60);
  const read = vi.spyOn(keyValue, 'getItem');
  const { unmount } = renderHook(useSessionToken);
  await delay(100);
  unmount();
  // A few reads are allowed for; a loop would make far more within 100 ms.
  expect(read.mock.calls.filter(([key]) => key.endsWith('auth')).length).toBeLessThan(5);
  read.mockRestore();
});

test("a page above the programme hides its sheets, and the browser's back button closes that page only", async () => {
  const { accounts } = sandbox.world;
  await keyValue.setItem('@TOUR_EMBEDDED', 'true');
  const { access_token, refresh_token, expires_in } = accounts.signIn(accounts.byCpf(ANA)!);
  await registerToken(`Bearer ${access_token}`, refresh_token, expires_in);
  await app.start();
  await app.shown('Início');
  act(() => pushToOrby());
  // Each way to go back in the programme: the usual one, and that of a page with its own.
  for (const [open, title] of [
    [/^Trocar orby/, 'Prêmios para trocar'],
    [/^Explorar prêmios/, 'Explorar'],
  ] as const) {
    await press(open);
    await screen.findByRole('heading', { name: title });
    act(() => pushToContact());
    await screen.findByRole('heading', { name: 'Fale conosco' });
    // The first press back may close only the contact page. The programme listens to the same
    // event and must ignore it while covered.
    pressBack();
    await vi.waitFor(() => expect(screen.queryByRole('heading', { name: 'Fale conosco' })).toBeNull());
    screen.getByRole('heading', { name: title });
    // Now that the programme is on top again, the same event closes its own page.
    pressBack();
    await vi.waitFor(() => expect(screen.queryByRole('heading', { name: title })).toBeNull());
  }
  await press(/^Trocar orby/);
  await press('Ordenar');
  await screen.findByRole('dialog');
  act(() => pushToContact());
  await screen.findByRole('heading', { name: 'Fale conosco' });
  // The sheet was open when the contact page came on top; the programme learns through
  // `IsShownContext` that it lost the focus.
  expect(screen.queryByRole('dialog')).toBeNull();
});

test("the programme's events are reported with their fields under the app's names", () => {
  const dispatch = vi.spyOn(AnalyticsService, 'dispatchEvent').mockImplementation(() => {});
  const payload = (name: string) =>
    JSON.stringify({ events: [{ name, params: { pageName: '/orby-app/' } }], user_id: '1' });
  reportEvent('page_view', payload('page_view'));
  // This name merely contains a known one, "mv_extract_screen", and is reported under that. Of the
  // payload only the first event's `params` are passed on, so `user_id` is dropped.
  reportEvent('app_mv_extract_screen_2', payload('app_mv_extract_screen_2'));
  expect(dispatch.mock.calls).toEqual([
    ['page_view', { data: { pageName: '/orby-app/' } }],
    ['mv_extract_screen', { data: { pageName: '/orby-app/' } }],
  ]);
  dispatch.mockRestore();
});
