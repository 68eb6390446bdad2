/*
 * Drives the wallet's prize page through the running app: each test starts signed in and on the
 * wallet, opens a prize by navigation and acts through roles and texts. The sandbox answers the
 * requests, and tests use it to set balances, make requests fail and look up what was sent. The
 * app helper records actions, toasts and alerts for the final checks.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';

import { jumpToFidelity, pushToDigitalWallet, pushToMGMCreateAndShare } from '@/core/navigation/fidelityStack';
import { jumpToWallet, pushToWalletPrizeDetail } from '@/core/navigation/walletStack';

import { leaveHomeEmpty } from '../../../../test/leaveHomeEmpty';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { ACTION_PRIZE_REDEEM_WALLET, redeemPrizeWallet } from '../prizeRedeem/actions';

/**
 * Key under which the sandbox holds the points of the customer who signs in.
 */
const ANA = '52998224725';
const GRAPHQL = 'POST /api/my-prizes/graphql';
const BALANCE = 'GET /api/orby/app/v3/orby/members/:cpf/pointBalances/';
const PAGE = 'Detalhe do Premio Carteira';
const WALLET = 'Carteira Digital';
const LIMIT = { timeout: 15_000 };

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Several buttons may share a name; the last one in the tree is used.
 */
const button = async (name: string | RegExp) => (await screen.findAllByRole('button', { name }, LIMIT)).at(-1)!;
const press = async (name: string | RegExp) => fireEvent.click(await button(name));
const seeText = (text: string | RegExp) => screen.findAllByText(text, undefined, LIMIT);
const isDisabled = async (name: string) => (await button(name)).getAttribute('aria-disabled') === 'true';
/**
 * Looks the button up anew on each try, so it doesn't matter if a render replaces the element.
 */
const untilEnabled = (name: string) => vi.waitFor(async () => expect(await isDisabled(name)).toBe(false), LIMIT);
/**
 * Redeem actions dispatched so far, to check both their payload and that a press dispatched none.
 */
const redeems = () => app.actions.filter(({ type }) => type === ACTION_PRIZE_REDEEM_WALLET);

/**
 * Resolves when the page is shown, which doesn't mean that the prize has loaded. Tests therefore
 * wait for a button or a text of the loaded prize next.
 */
function open(type: string, id: string) {
  act(() => pushToWalletPrizeDetail(id, type));
  return app.shown(PAGE);
}

// The wallet is opened from the home screen before each test, so that a prize's page has a wallet
// to go back to.
beforeEach(async () => {
  leaveHomeEmpty(sandbox.world);
  await app.signIn();
  await app.start();
  await app.shown('Início');
  act(() => pushToDigitalWallet());
  await app.shown(WALLET);
});

test('the quantity is limited by the points, and some prizes ask for a phone number', async () => {
  // Two of this prize cost 1,800, so one costs 900. The 2,000 points cover two but not three,
  // which would cost 2,700.
  sandbox.world.orby.balances.set(ANA, 2000);
  await open('service', 'w-306');
  await untilEnabled('Resgatar novamente');
  await press('Resgatar novamente');
  await seeText('Você tem: 2.000 estrelas');
  // The quantity starts at one and must not drop below it: after this press, a single Adicionar
  // leads to two.
  await press('Retirar');
  await press('Adicionar');
  await seeText('1.800 estrelas');
  expect(await isDisabled('Resgatar')).toBe(false);
  await press('Adicionar');
  await seeText('Saldo de estrelas insuficiente para resgate');
  expect(await isDisabled('Resgatar')).toBe(true);
  // Back from three to two, which the points cover again.
  await press('Retirar');
  await press('Resgatar');

  const phone = await screen.findByRole('textbox', { name: /Qual é o seu número de celular/ }, LIMIT);
  expect(await isDisabled('Resgatar')).toBe(true);
  fireEvent.change(phone, { target: { value: '11981234567' } });
  // The first Resgatar led to the question for the phone number and must not have redeemed
  // anything yet.
  expect(redeems()).toEqual([]);
  await untilEnabled('Resgatar');
  await press('Resgatar');
  // The number was typed as bare digits but is sent formatted. The email comes from the customer's
  // account.
  const userUpdatedData = { cellPhone: '(11) 98123-4567', email: 'ana.moreira@example.com' };
  expect(redeems()).toEqual([redeemPrizeWallet(userUpdatedData, 2)]);
  await app.shown(WALLET);
  // 2,000 minus two times 900.
  expect(sandbox.world.orby.balances.get(ANA)).toBe(200);
});

test.each([
  ['service', 'w-301', 'Resgatar novamente', 'Quantos prêmios deseja resgatar?'],
  ['product', 'w-303', 'Cancelar', 'Por favor, indique o motivo:'],
])('a screen opened by a link is not covered by the sheets of a %s', async (type, id, name, question) => {
  await open(type, id);
  await untilEnabled(name);
  await press(name);
  await seeText(question);
  // Pushes another screen while the sheet is still open, as a link would.
  act(() => pushToMGMCreateAndShare());
  await app.shown('Convide e Ganhe Home');
  await vi.waitFor(() => expect(screen.queryByText(question)).toBeNull());
});

test("a prize can't be redeemed until the balance is known", async () => {
  // Set before the page opens, because the balance is fetched as soon as the page has the focus.
  sandbox.fail(BALANCE, { status: 503 });
  await open('service', 'w-301');
  expect(await isDisabled('Resgatar novamente')).toBe(true);
  // The failure must reach the store before the sandbox heals, since the retry link depends on
  // this flag.
  await vi.waitFor(() => expect(app.state().prize.errorFetchingOrbyBalance).toBe(true), LIMIT);
  sandbox.heal();
  fireEvent.click(await screen.findByRole('link', { name: 'Tente novamente' }, LIMIT));
  await untilEnabled('Resgatar novamente');
});

test('a cancellation needs a reason, which "Não" clears', async () => {
  await open('product', 'w-303');
  await press('Cancelar');
  const dialog = () => screen.findByRole('dialog', undefined, LIMIT);
  // Confirming without a reason must leave the dialog open, so the reasons can still be found
  // afterwards.
  await press('Sim');
  const reason = () => screen.findByRole('radio', { name: 'Resgatei por engano' }, LIMIT);
  fireEvent.click(await reason());
  expect((await reason()).getAttribute('aria-checked')).toBe('true');
  fireEvent.click(within(await dialog()).getByRole('button', { name: 'Não' }));
  await press('Cancelar');
  expect((await reason()).getAttribute('aria-checked')).toBe('false');
  // Neither the Sim without a reason nor the Não may have sent a request.
  expect(sandbox.requests('activation')).toEqual([]);
  fireEvent.click(await reason());
  await press('Sim');
  await app.shown(WALLET);
  expect(app.alerts).toMatchObject([{ title: 'prize-detail:prize-cancelation-success-title' }]);
  // Opened again to check that the cancelled prize shows its date and offers no second
  // cancelation.
  await open('product', 'w-303');
  await seeText('Cancelado em:');
  expect(screen.queryByRole('button', { name: 'Cancelar' })).toBeNull();
});

test('two prize pages in two tabs each load their own prize', async () => {
  await open('service', 'w-301');
  await seeText('Par de ingressos de cinema');
  act(() => jumpToWallet());
  await app.shown(WALLET);
  await open('service', 'w-306');
  await vi.waitFor(() => expect(app.state().wallet.prizeDetail.id).toBe('w-306'), LIMIT);
  // The first page is still open in the other tab. When it gets the focus back, it finds w-306 in
  // the shared store and has to fetch w-301 again.
  act(() => jumpToFidelity());
  await vi.waitFor(() => expect(app.state().wallet.prizeDetail.id).toBe('w-301'), LIMIT);
});

test.each([
  ['that the app does not know', { body: { data: { prizeDetail: { type: 'milhas' } } } }, 'common:prize-not-found'],
  ['that can not be loaded', { body: { errors: [{}] } }, 'wallet:prize-list:unexpected-error'],
])('a prize %s leads back to the wallet', async (_, answer, toast) => {
  // Both answers come with status 200, so the problem has to be recognized from the body. The
  // failure applies to one request.
  sandbox.fail(GRAPHQL, { status: 200, ...answer, times: 1 });
  await open('voucher', 'w-302');
  await app.shown(WALLET);
  expect(app.toasts).toEqual([toast]);
});

test("a failure after leaving the prize's page changes nothing", async () => {
  // Long enough to leave the page on a busy machine.
  sandbox.fail(GRAPHQL, { status: 503, delayMs: 4000, times: 1 });
  await open('voucher', 'w-302');
  await press('Fechar');
  await app.shown(WALLET);
  // Waits for the late 503; without this the checks would run before the failure arrives and prove
  // nothing.
  await sandbox.answered();
  expect(app.screen()).toBe(WALLET);
  expect(app.toasts).toEqual([]);
});
