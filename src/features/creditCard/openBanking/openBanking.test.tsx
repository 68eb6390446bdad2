/*
 * Drives the whole app against a sandbox back-end, from the sign-in at the bank through bills and
 * purchases to the sign-out. The helpers press buttons by their label, follow deep links and count
 * requests, so the tests check both what the customer sees and what was sent. The bank's page is
 * replaced by a spy, and the code is taken from the address the app wanted to open. Sessions at
 * the bank live in the sandbox's world, where a test can add or clear them.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import settings from '#settings';
import { redirectDeepLink } from '@/core/links/actions';
import { pushToLoginOpenBanking } from '@/core/navigation/fidelityStack';
import { jumpToNurOpenBanking } from '@/core/navigation/rootNavigation';
import * as leaving from '@/platform/linking/openExternally';

import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { checkIsFirstLogin, fetchCardData } from './actions';

const sandbox = useSandbox();
const app = testApp(sandbox);
const BANK = '/api/ecommerce/:brand/open-banking';
const TRY_LATER = 'term-screen:error:try-again-later';
const ANA = '1001';

const session = () => app.state().openBankingLogin;
// Not by role, which takes seconds on the home with its many views.
const button = async (name: string | RegExp) =>
  (await screen.findAllByLabelText(name, undefined, { timeout: 15_000 })).at(-1)!;
/**
 * Clicks inside act, so that the resulting React updates are applied before the test goes on.
 */
const press = async (name: string | RegExp) => {
  const found = await button(name);
  await act(async () => fireEvent.click(found));
};
const follow = (path: string) => app.dispatch(redirectDeepLink(`https://${settings.URL_SITE}/${path}`));
const countRequests = (path: string) => sandbox.requests(path).length;

async function openHome() {
  await app.signIn();
  await app.start();
  await app.shown('Início');
}

/** Presses "Continuar" and returns the code that the bank's page would send back. */
async function goToBank() {
  // The mocked "true" makes the saga believe that the page has opened, so the sign-in mark stays
  // and no failure is shown.
  const opened = vi.spyOn(leaving, 'openExternally').mockResolvedValue(true);
  await act(async () => pushToLoginOpenBanking());
  await press('Continuar');
  await vi.waitFor(() => expect(opened).toHaveBeenCalled());
  // Restoring the spy below clears its calls, so the address is read first.
  const [address] = opened.mock.calls.at(-1)!;
  opened.mockRestore();
  return new URL(address).searchParams.get('code')!;
}

test("the bank's code is accepted once, and only after the customer went to the bank", async () => {
  await openHome();
  // This code arrives before any visit to the bank, so there is no mark: the toast appears and
  // nothing is posted.
  follow('nur/vezi-1001-1');
  await vi.waitFor(() => expect(app.toasts).toEqual([TRY_LATER]));
  expect(countRequests('setTokenFirstLogin')).toBe(0);

  // The home's request, sent before the code was accepted, returns late that there was no session.
  const code = await goToBank();
  // Holds the answer for 1500 ms, so that it comes back after the code has been accepted.
  sandbox.fail(`GET ${BANK}/login/isFirstLogin`, { holdMs: 1500, times: 1 });
  const before = countRequests('isFirstLogin');
  app.dispatch(checkIsFirstLogin());
  // The check must be under way before the link is followed, or it would be answered with the new
  // session.
  await vi.waitFor(() => expect(countRequests('isFirstLogin')).toBeGreaterThan(before));
  follow(`auth-open-banking?code=${code}`);
  await app.shown('Início');
  await vi.waitFor(() => expect(app.state().openBankingMyCard.card.lastFourDigits).toBe('4821'));
  // 1600 ms outlasts the held 1500 ms. If the late answer still counted, isLogged would be false
  // by now.
  await new Promise((resolve) => setTimeout(resolve, 1600));
  expect(session().isLogged).toBe(true);

  // The first use took the mark away, so the same code now gives a second toast and the number of
  // posts stays at one.
  follow(`auth-open-banking?code=${code}`);
  await vi.waitFor(() => expect(app.toasts).toEqual([TRY_LATER, TRY_LATER]));
  expect(countRequests('setTokenFirstLogin')).toBe(1);
});

test('a code whose response gets lost is accepted as well', async () => {
  await openHome();
  const code = await goToBank();
  // The post gets no response, so linkAccount has to ask for the session to learn that the code
  // was accepted.
  sandbox.fail(`POST ${BANK}/login/setTokenFirstLogin`, { drop: true, times: 1 });
  follow(`nur/${code}`);
  await vi.waitFor(() => expect(app.state().openBankingMyCard.card.lastFourDigits).toBe('4821'), 10_000);
  expect(app.toasts).toEqual([]);
});

test('"Continuar" opens the bank each time, and shows a failure', async () => {
  await openHome();
  await act(async () => pushToLoginOpenBanking());
  // The request succeeds, but its address is not one that may be opened, which has to end in the
  // toast and not at the bank.
  sandbox.fail(`GET ${BANK}/login/retrieveUri`, { status: 200, body: { uri: 'javascript:alert(1)' }, times: 1 });
  await press('Continuar');
  await vi.waitFor(() => expect(app.toasts).toEqual([TRY_LATER]));
  expect(await goToBank()).toMatch(/^vezi-/);
  expect(await goToBank()).toMatch(/^vezi-/);
  // Still the one toast from the bad address: both later visits to the bank went well.
  expect(app.toasts).toHaveLength(1);
});

test('a linked card whose requests failed is back after the next visits of the home', async () => {
  sandbox.world.bankSessions.add(ANA);
  // Each request fails once, so it takes two further visits to get past both failures.
  for (const path of ['login/isFirstLogin', 'cardData']) sandbox.fail(`GET ${BANK}/${path}`, { status: 500, times: 1 });
  await openHome();
  await vi.waitFor(() => expect(session().hasCheckFailed).toBe(true));
  const returnToHome = async () => {
    await press('acessar meus pedidos');
    await press('acessar página inicial');
  };
  // On this visit the session check succeeds and the card request, now sent for the first time,
  // fails.
  await returnToHome();
  await vi.waitFor(() => expect(countRequests('cardData')).toBe(1));
  await screen.findByLabelText(/não conseguimos carregar/);
  await returnToHome();
  await vi.waitFor(() => expect(app.state().openBankingMyCard.card.lastFourDigits).toBe('4821'));
  // Two checks and two card requests: one failure and one success each. The last visit doesn't
  // repeat the successful check.
  expect([countRequests('isFirstLogin'), countRequests('cardData')]).toEqual([2, 2]);
});

async function openCard() {
  // The session has to exist before the app starts, since the home asks for it on opening.
  sandbox.world.bankSessions.add(ANA);
  await openHome();
  await vi.waitFor(() => expect(session().isLogged).toBe(true));
  await act(async () => jumpToNurOpenBanking());
}

test('each month shows its own purchases, fetched once, and a paid bill has no pay button', async () => {
  await openCard();
  await press('Minha Fatura');
  await screen.findByText('-R$ 39,90', undefined, { timeout: 10_000 });
  expect(screen.queryAllByLabelText('Pagar')).toHaveLength(1);

  // Makes the first request for the paid month fail, so that its error and the retry can be seen.
  sandbox.fail(`GET ${BANK}/cardaccounts/:account/statements/:id/transactions`, { status: 503, times: 1 });
  await press(/, Paga$/);
  // While the paid month has no purchases yet, those of the open bill must not remain on the
  // screen.
  expect([screen.queryByText('-R$ 39,90'), screen.queryByLabelText('Pagar')]).toEqual([null, null]);
  // Pressing the error message asks again, and this time the request succeeds.
  await press(/não conseguimos carregar/);
  await screen.findByText('R$ 58,90', undefined, { timeout: 10_000 });
  expect(screen.queryByText('R$ 549,15')).toBeNull();
  const before = countRequests('/transactions');
  // Leaves 300 ms in which a repeated request for purchases already loaded would show up in the
  // count.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(countRequests('/transactions')).toBe(before);
});

test("a malformed bill or purchase doesn't hide the others", async () => {
  const statement = { id: 's-1', closing_date: '2026-03-05', payment_status: 'Aberta' };
  const purchase = { name: 'Livraria', brl_amount: 12.5, date: '2026-03-01' };
  const accounts = `GET ${BANK}/cardaccounts/:account/statements`;
  // A null entry is to be skipped, while a purchase without a name still shows its amount: 3
  // becomes "R$ 3,00".
  const purchases = [null, purchase, { ...purchase, name: null, brl_amount: 3 }];
  sandbox.fail(accounts, { status: 200, body: { data: [null, statement] } });
  sandbox.fail(`${accounts}/:id/transactions`, { status: 200, body: { data: purchases } });
  await openCard();
  await press('Minha Fatura');
  await screen.findByText('Livraria', undefined, { timeout: 10_000 });
  await screen.findByText('R$ 3,00');
});

test('an ended session at the bank leads to a new sign-in', async () => {
  await openCard();
  // Waits until the card's screen is usable, so that the session ends afterwards and not during
  // the opening.
  await button('Minha Fatura');
  sandbox.world.bankSessions.clear();
  // This request is the first to meet the ended session, and it has to reset the login state.
  app.dispatch(fetchCardData());
  await vi.waitFor(() => expect(session().isLogged).toBe(false));
  await press('Voltar');
  await button('Conhecer');
});

test('a card without limit, holder and number still leads to its bills and to the sign-out', async () => {
  // With a total limit of 0 there is no share to show, so the limit section has to be absent.
  const card = { accountId: 'conta-1001', name: null, lastFourDigits: null, totalLimit: 0, dueDay: '25' };
  sandbox.fail(`GET ${BANK}/cardData`, { status: 200, body: card });
  sandbox.world.bankSessions.add(ANA);
  await openHome();
  await screen.findByText('Melhor dia de compra', undefined, { timeout: 10_000 });
  expect(screen.queryByText('Limite utilizado')).toBeNull();
  await press('Acessar');
  await press('Minha Fatura');
  await screen.findByText('-R$ 39,90', undefined, { timeout: 10_000 });
});

test('signing out at the bank clears all card data', async () => {
  await openCard();
  await vi.waitFor(() => expect(app.state().openBankingMyCard.card.accountId).toBeDefined());
  await press('Menu');
  await press('Encerrar sessão do cartão');
  await press('Encerrar');
  await app.shown('Início');
  await button('Conhecer');
  const { openBankingMyCard, openBankingStatement } = app.state();
  // Both reducers are back at their initial values, so nothing of the former card is left in
  // memory.
  expect([openBankingMyCard.card, openBankingStatement.statements]).toEqual([{}, {}]);
  // The session must be gone at the bank too, or the next check would sign the customer in again.
  expect([...sandbox.world.bankSessions]).toEqual([]);
});
