/*
 * Drives the coin pages through a partner visit against a sandboxed back-end, from the welcome
 * page to the result of an order. Tests start with `open` or, past the terms, with `openCoins`,
 * act through roles and labels, and then check the route, the sandbox's balances and the requests
 * it recorded. `sandbox` and `visit` are shared by all helpers: `open` must assign `visit` before
 * `shown` can read a route, and `afterEach` leaves the latest visit.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import '@/platform/backButton/backButton';

import { visitPartner } from '../../../test/partnerVisit';
import { useSandbox } from '../../../test/sandbox';
import { clearMember } from '../services/member';
import { navigate } from '../services/navigation';
import { partnerStorage, zovoZiveAgreeTermsOfUseKey } from '../services/partnerStorage';
import { ErrorStatusPage } from '../status/ErrorStatusPage';
import { ConversionDonePage, ConversionFailedPage } from './ConversionResultPages';
import { ZovoZiveConversionPage } from './ZovoZiveConversionPage';
import { ZovoZiveHomePage } from './ZovoZiveHomePage';
import { ZovoZiveTermsOfUsePage } from './ZovoZiveTermsOfUsePage';
import { ZovoZiveWelcomePage } from './ZovoZiveWelcomePage';

/**
 * Keys of two members in the sandbox's balances and agreements. ANA starts with 12,345 points,
 * since converting 10,000 leaves 2,345.
 */
const [ANA, BRUNO] = ['52998224725', '11144477735'];
const API = '/api/orby-coin/crypto/v1/api/v1';
/**
 * Used both to make the next order fail and to count the orders sent, so both refer to the same
 * endpoint.
 */
const ORDER = `POST ${API}/orders`;
/**
 * `as const` keeps the key's prefix in the type instead of widening it to `string`.
 */
const keyOf = (member: string) => `${zovoZiveAgreeTermsOfUseKey}${member}` as const;

const sandbox = useSandbox();
let visit: Awaited<ReturnType<typeof visitPartner>>;
/**
 * A function, so that each call reads the sandbox's current world and not one captured when the
 * module loaded.
 */
const coins = () => sandbox.world.orby.coins;
const points = (member = ANA) => sandbox.world.orby.balances.get(member);
const button = (name: string | RegExp) => screen.findByRole('button', { name });
/**
 * Waits for the button to appear, so it can directly follow a step that changes the page.
 */
const press = async (name: string | RegExp) => void fireEvent.click(await button(name));
const shown = (route: string) => vi.waitFor(() => expect(visit.route()?.name).toBe(route));
const type = async (label: RegExp, text: string) =>
  void fireEvent.change(await screen.findByLabelText(label), { target: { value: text } });

async function open(member = ANA) {
  visit = await visitPartner(sandbox, member, {
    ZovoZiveWelcome: ZovoZiveWelcomePage,
    ZovoZiveTermsOfUse: ZovoZiveTermsOfUsePage,
    ZovoZiveHome: ZovoZiveHomePage,
    ZovoZiveConversion: ZovoZiveConversionPage,
    ZovoZiveConversionSucess: ConversionDonePage,
    ZovoZiveConversionFail: ConversionFailedPage,
    ErrorStatus: ErrorStatusPage,
    // Renders nothing, because the tests only check that this route is reached.
    Extract: () => null,
  });
  act(() => navigate('ZovoZiveWelcome'));
}
/** Opens the coins as a member who has accepted the terms before. */
async function openCoins(member = ANA) {
  // Acceptance is stored on the device and in the back-end, and 3 is what the first test finds
  // there after accepting by hand. Both must be in place before `open`, so that the welcome page
  // moves on to the coins by itself.
  await partnerStorage.set(keyOf(member), member);
  coins().agreements.set(member, 3);
  await open(member);
  await shown('ZovoZiveHome');
}
/**
 * Leaves the form ready to confirm. The wait matters because a click on a button that is still
 * disabled would place no order.
 */
async function openConversion(amount: string) {
  await press('Converter');
  await type(/^Orby/, amount);
  await vi.waitFor(async () => expect((await button('Confirmar')).getAttribute('aria-disabled')).not.toBe('true'));
}
afterEach(async () => {
  visit.leave();
  await clearMember();
});

test('asks each member on a device once for the terms', async () => {
  await open();
  expect((await button('Começar agora')).getAttribute('aria-disabled')).toBe('true');
  // Only the first acceptance fails, so the first round of the loop returns with the box unchecked
  // and the second with it checked.
  sandbox.fail(`POST ${API}/agreements`, { status: 500, times: 1 });
  for (const isAccepted of ['false', 'true']) {
    fireEvent.click(await screen.findByRole('checkbox'));
    await screen.findByText(/^1\. O Zovozive/);
    await press('Li e estou de acordo');
    await vi.waitFor(() => expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe(isAccepted));
  }
  expect(coins().agreements.get(ANA)).toBe(3);
  await press('Começar agora');
  await shown('ZovoZiveHome');
  // "Back" leads home: the welcome page would only open the coins again.
  await press('Voltar');
  await shown('Home');

  // The same member now skips the welcome page. BRUNO, on the same device and without clearing the
  // storage, must still be asked, which shows that acceptance is kept per member.
  act(() => navigate('ZovoZiveWelcome'));
  await shown('ZovoZiveHome');
  visit.leave();
  await open(BRUNO);
  await button('Começar agora');
  expect(visit.route()?.name).toBe('ZovoZiveWelcome');
});

test('allows going back while the terms are loading', async () => {
  await open();
  // The delay keeps the terms on their way while "back" is pressed. Waiting for the recorded
  // request proves that loading has begun.
  sandbox.fail(`GET ${API}/agreements/terms/latest`, { delayMs: 500, times: 1 });
  fireEvent.click(await screen.findByRole('checkbox'));
  await vi.waitFor(() => expect(sandbox.requests('terms/latest')).toHaveLength(1));
  fireEvent.click(screen.getByRole('button', { name: 'Voltar' }));
  await shown('ZovoZiveWelcome');
});

// The fee of 150 leaves 9,850 points, worth R$ 98,50, which buy 32,833 coins at R$ 300,000 for a
// hundred million. On the way back, 2 % of 32,833 is 657, and the other 32,176 coins bring 9,653
// points, so the balance ends at 2,345 + 9,653 = 11,998.
test('converts points to coins once, and back', async () => {
  await openCoins();
  await openConversion('10000');
  expect(screen.getByText('Valor da conversão = 9.850 pts + Taxa 150 pts')).toBeTruthy();
  expect(screen.getByText('QUON 32.833')).toBeTruthy();
  const confirm = await button('Confirmar');
  // Two clicks with no wait between them: the second comes before the first order is answered and
  // must not send another.
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  await screen.findByText(/converter 10\.000 orby\s+em 32\.833 Dididirid/);
  expect(sandbox.requests(ORDER)).toHaveLength(1);
  expect([points(), coins().balances.get(ANA)]).toEqual([2345, 32_833]);

  await press('Visualizar meu saldo');
  await screen.findByText('2.345 pts');
  // The balance of coins stays hidden until the member asks for it.
  expect(screen.queryByText('32.833')).toBeNull();
  await press('Mostrar saldo');
  await screen.findByText('32.833');
  await screen.findByText('R$ 98,50');

  await press('Converter');
  fireEvent.click(await screen.findByRole('radio', { name: /32\.833 QUON disponíveis/ }));
  await type(/^Zovozive/, '32833');
  await vi.waitFor(() => expect(screen.getByText('9.653 pts')).toBeTruthy());
  await press('Confirmar');
  await screen.findByText(/converter 32\.833 Dididirid\s+em 9\.653 orby/);
  expect([points(), coins().balances.get(ANA)]).toEqual([11_998, 0]);
});

// In these three cases the order may have gone through, so a retry could convert twice. The member
// is sent to the statement instead, and the count of one request also rules out a silent resend.
test.each([
  ['that got lost', { drop: true }],
  ['of a back-end in trouble', { status: 504 }],
  ['of an outage', { status: 503 }],
])('offers no retry after a response %s', async (_, fault) => {
  await openCoins();
  await openConversion('1000');
  sandbox.fail(ORDER, { ...fault, times: 1 });
  await press('Confirmar');
  await screen.findByText('Não sabemos se a conversão foi concluída');
  expect(screen.queryByRole('button', { name: /confirmar|tentar/i })).toBeNull();
  await press('Ver histórico de atividades');
  await shown('Extract');
  expect(sandbox.requests(ORDER)).toHaveLength(1);
});

// A refusal means that nothing was converted, so trying again is fine. From 2,000 points the fee
// takes 30, and 1,970 bring 6,566.67 coins, shown as 6.567.
test('offers a retry with the same amount after a refusal, and accepts any successful response', async () => {
  await openCoins();
  await openConversion('2000');
  sandbox.fail(ORDER, { status: 422, times: 1 });
  await press('Confirmar');
  await press('Tentar Novamente');
  await vi.waitFor(() => expect(screen.getByLabelText<HTMLInputElement>(/^Orby/).value).toBe('2.000'));
  await screen.findByText('QUON 6.567');
  // An empty body with status 200 still counts as done, although it says nothing about the order.
  sandbox.fail(ORDER, { status: 200, body: {}, times: 1 });
  await press('Confirmar');
  await shown('ZovoZiveConversionSucess');
});

test('explains what is missing for a conversion, and validates on blur', async () => {
  await openCoins(BRUNO);
  await screen.findByText(/^Alcance 1\.000 orby/);
  await press('Mostrar saldo');
  expect(screen.getAllByText('---')).toHaveLength(2);
  expect(screen.queryByRole('button', { name: 'Converter' })).toBeNull();
  // Must come before the next `openCoins`, which overwrites `visit`; `afterEach` would then leave
  // only the second one.
  visit.leave();

  await openCoins();
  await press('Converter');
  await type(/^Orby/, '999');
  // No message while typing, as an unfinished amount is often below the limit. It appears once the
  // field loses focus.
  expect(screen.queryByText('Limite mínimo de 1.000 orby')).toBeNull();
  fireEvent.blur(screen.getByLabelText(/^Orby/));
  await screen.findByText('Limite mínimo de 1.000 orby');
});
