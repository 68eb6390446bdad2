/*
 * Runs the app against a sandbox back-end to check that a redeem is paid once and that the
 * customer is told its real outcome, above all when the response is lost. Before each test the
 * customer signs in and opens the wallet. Then open() loads a prize, sandbox.fail() sets up a
 * fault, and redeem() dispatches and waits until the busy flag falls. Alerts come after that flag,
 * so they are awaited separately. The figures follow from a starting balance of 12,345 points and
 * a price of 1,500 for w-301.
 */
import { act } from '@testing-library/react';

import { pushToDigitalWallet, replaceToHome } from '@/core/navigation/fidelityStack';
import { pushToWalletPrizeDetail } from '@/core/navigation/walletStack';

import { leaveHomeEmpty } from '../../../../test/leaveHomeEmpty';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { redeemPrizeWallet } from './actions';
import { findPendingRedeem } from './pendingRedeems';

const ANA = '52998224725';
const GRAPHQL = 'POST /api/my-prizes/graphql';
const BALANCE = 'GET /api/orby/app/v3/orby/members/:cpf/pointBalances/';
const SUCCESS = 'confirm-coins-retrieve:alert-success:title';
const UNKNOWN = 'confirm-coins-retrieve:unknown';
/**
 * A lost response is followed by repeated lookups, which can outlast the one second that
 * vi.waitFor allows by default.
 */
const LIMIT = { timeout: 15_000 };

const sandbox = useSandbox();
const app = testApp(sandbox);
/**
 * Read from the sandbox and not from the app's state, so it shows what was really charged.
 */
const points = () => sandbox.world.orby.balances.get(ANA)!;
const redeemed = (id: string) => sandbox.world.walletPrizes.get('1001')!.find((one) => one.id === id)!;
const isBusy = () => app.state().prizeRedeem.isRedeemingPrize;

const PAGE = 'Detalhe do Premio Carteira';

/**
 * Waits for the loaded detail as well as the page: until then prizeDetail is empty, and sendRedeem
 * throws without a prizeId.
 */
async function open(type: string, id: string) {
  act(() => pushToWalletPrizeDetail(id, type));
  await app.shown(PAGE);
  await vi.waitFor(() => expect(app.state().wallet.prizeDetail.type).toBe(type), LIMIT);
}
/**
 * The flag must be up right after the dispatch; otherwise the wait below could end before the
 * redeem had begun.
 */
async function redeem(quantity = 1) {
  app.dispatch(redeemPrizeWallet({}, quantity));
  expect(isBusy()).toBe(true);
  await vi.waitFor(() => expect(isBusy()).toBe(false), LIMIT);
}
/**
 * Fits only tests that expect a single alert in total; those with more check the length or the
 * list themselves.
 */
const alertShown = () => vi.waitFor(() => expect(app.alerts).toHaveLength(1), LIMIT);

beforeEach(async () => {
  leaveHomeEmpty(sandbox.world);
  await app.signIn();
  await app.start();
  await app.shown('Início');
  act(() => pushToDigitalWallet());
  await app.shown('Carteira Digital');
});

test('repeated presses pay for one prize, and the new balance is shown', async () => {
  await open('service', 'w-301');
  // The delay keeps the first redeem running while two more are dispatched, which takeLeading
  // drops. One payment leaves 12,345 - 1,500 = 10,845.
  sandbox.fail(GRAPHQL, { holdMs: 300, times: 1 });
  for (let press = 0; press < 2; press++) app.dispatch(redeemPrizeWallet());
  await redeem();
  await alertShown();
  expect(app.alerts[0]).toMatchObject({ title: SUCCESS });
  expect(points()).toBe(10_845);
  await vi.waitFor(() => expect(app.state().prize.balance).toBe('10.845'));
  expect(app.params()).toMatchObject({ prizeType: 'service' });
});

test('after leaving the page the result is shown without changing the screen', async () => {
  await open('service', 'w-301');
  sandbox.fail(GRAPHQL, { holdMs: 600, times: 1 });
  app.dispatch(redeemPrizeWallet());
  // Leaves only once the points are taken, so that the redeem is already under way when the screen
  // changes.
  await vi.waitFor(() => expect(points()).toBe(10_845));
  act(() => replaceToHome());
  await alertShown();
  expect(app.alerts[0]).toMatchObject({ title: SUCCESS });
  expect(app.screen()).toBe('Início');
});

test.each([
  ['lost after the points were taken', { drop: true, times: 1 }, 10_845],
  ['a server error before it', { status: 502, times: 1 }, 12_345],
  ['empty', { status: 200, body: { data: {} }, times: 1 }, 12_345],
  ['an error without a reason', { status: 200, body: { errors: [{}] }, times: 1 }, 12_345],
])('a response that is %s shows the real outcome', async (_, fault, left) => {
  await open('service', 'w-301');
  sandbox.fail(GRAPHQL, fault);
  await redeem();
  expect(points()).toBe(left);
  // Only the dropped response belongs to a paid redeem: the balance fell by exactly 1,500, so the
  // lookup turns the loss into a success.
  if (left < 12_345) {
    await alertShown();
    expect(app.alerts[0]).toMatchObject({ title: SUCCESS });
    return;
  }
  expect(app.toasts).toEqual(['unexpected:error']);
  expect(app.screen()).toBe(PAGE);
  // Nothing was spent, so the customer may try again; after a server error only when it can't come late any more.
  const later = Date.now() + 60_000;
  // One minute is still within the hour in which findPendingRedeem returns the record. The retry
  // therefore goes ahead because the points are unchanged, not because the record was forgotten.
  const clock = vi.spyOn(Date, 'now').mockReturnValue(later);
  onTestFinished(() => clock.mockRestore());
  await redeem();
  await alertShown();
  expect(points()).toBe(10_845);
});

test('a redeem whose response was lost is not paid twice, however late it is carried out', async () => {
  await open('service', 'w-301');
  sandbox.fail(GRAPHQL, { status: 504, times: 1 });
  await redeem();
  await alertShown();
  // The back-end may still carry it out, even after the app was closed. The wallet opens, which shows whether it did.
  expect(await findPendingRedeem('p-cinema')).toMatchObject({ points: 12_345 });
  // Changes by another amount don't tell the outcome.
  for (const now of [12_345, 12_400, 12_400, 10_845]) {
    // At 12,345 and 12,400 the recent request still counts as open, so its record stays and blocks
    // the redeem. At 10,845 the drop equals the price: the record is removed, but this attempt
    // still ends as unknown, since the late redeem has just been paid.
    sandbox.world.orby.balances.set(ANA, now);
    await app.shown('Carteira Digital');
    await open('service', 'w-301');
    await redeem();
    expect(points()).toBe(now);
  }
  // One alert from the first redeem and one from each of the four blocked attempts.
  await vi.waitFor(() => expect(app.alerts).toHaveLength(5), LIMIT);
  expect(new Set(app.alerts.map(({ text }) => text))).toEqual(new Set([UNKNOWN]));
  // After the customer has seen the wallet, another redeem is allowed.
  await app.shown('Carteira Digital');
  await open('service', 'w-301');
  await redeem();
  // With the record gone, the redeem is sent: 10,845 - 1,500 = 9,345.
  expect(points()).toBe(9345);
  await vi.waitFor(() => expect(app.alerts).toHaveLength(6), LIMIT);
});

test('another prize redeemed meanwhile does not allow a second redeem of the first', async () => {
  await open('service', 'w-301');
  sandbox.fail(GRAPHQL, { status: 408, times: 1 });
  await redeem();
  await app.shown('Carteira Digital');
  await open('service', 'w-306');
  await redeem();
  const left = points();
  // Makes sure that the other prize was really paid, so that the balance has moved for a reason
  // unrelated to w-301.
  expect(left).toBeLessThan(12_345);
  await app.shown('Carteira Digital');
  await open('service', 'w-301');
  await redeem();
  // Pending redeems are kept by prize, so the record of w-301 outlives the success of w-306 and
  // still blocks.
  expect(points()).toBe(left);
  await vi.waitFor(() => expect(app.alerts).toMatchObject([{ text: UNKNOWN }, { title: SUCCESS }, { text: UNKNOWN }]));
});

test('without a readable balance a redeem whose response was lost is not paid twice either', async () => {
  // Has no limit on times, so the balance stays unreadable before, between and after both redeems.
  sandbox.fail(BALANCE, { status: 503 });
  await open('service', 'w-301');
  sandbox.fail(GRAPHQL, { drop: true, times: 1 });
  await redeem();
  await app.shown('Carteira Digital');
  await open('service', 'w-301');
  await redeem();
  await vi.waitFor(() => expect(app.alerts).toMatchObject([{ text: UNKNOWN }, { text: UNKNOWN }]), LIMIT);
  // Paid once. Null points equal null points, so here only the open state of the record stops the
  // second redeem.
  expect(points()).toBe(10_845);
});

test.each([
  ['can not be read', () => sandbox.fail(BALANCE, { status: 503 })],
  ['has also changed otherwise', () => void sandbox.world.orby.balances.set(ANA, 20_000)],
])('a redeem is not shown as failed while the balance %s', async (_, change) => {
  await open('service', 'w-301');
  const { prizeFields } = sandbox.world;
  const { activateBonus } = prizeFields;
  // Changes the balance after the prize is paid but before the lookup, so the redeem starts from a
  // readable 12,345. Afterwards the points are unreadable or 20,000, which is neither 12,345 nor
  // 10,845, and the outcome stays undecided.
  prizeFields.activateBonus = (...call) => {
    const answer = activateBonus!(...call);
    change();
    return answer;
  };
  sandbox.fail(GRAPHQL, { drop: true, times: 1 });
  await redeem();
  await alertShown();
  expect(app.alerts).toMatchObject([{ text: UNKNOWN }]);
  expect(app.toasts).toEqual([]);
});

test('a partial success names the number of prizes and the reason for the rest', async () => {
  sandbox.world.orby.balances.set(ANA, 3500);
  await open('service', 'w-301');
  // Loses the first response: the balance must be compared anew for each prize.
  sandbox.fail(GRAPHQL, { drop: true, times: 1 });
  await redeem(3);
  await alertShown();
  // 3,500 falls to 2,000 and then to 500, which is too little for the third. The lost first
  // response is settled by comparing 3,500 with 2,000; the second redeem starts from 2,000.
  expect(points()).toBe(500);
  expect(app.alerts[0]).toMatchObject({
    title: '2 de 3 prêmios foram resgatados.',
    text: 'Você não tem pontos suficientes para este prêmio.',
  });
});

test('a refusal shows its reason and opens no wallet', async () => {
  sandbox.world.orby.balances.set(ANA, 100);
  await open('service', 'w-301');
  // The first refusal ends the loop, so nothing is redeemed and the reason comes as a toast
  // instead of an alert.
  await redeem(2);
  expect(app.toasts).toEqual(['Você não tem pontos suficientes para este prêmio.']);
  expect(app.screen()).toBe(PAGE);
  expect(app.alerts).toEqual([]);
});

test('after a lost response the state of a bonus tells whether it was used', async () => {
  await open('bonus', 'w-304');
  // For a service prize a 504 leaves the outcome unknown. A bonus can be used only once, so one
  // that is still redeemable is reported as failed and may be tried again.
  sandbox.fail(GRAPHQL, { status: 504, times: 1 });
  await redeem();
  expect(app.toasts).toEqual(['unexpected:error']);
  expect(redeemed('w-304').isRedeemable).toBe(true);

  sandbox.fail(GRAPHQL, { drop: true, times: 1 });
  await redeem();
  await alertShown();
  expect(app.alerts[0]).toMatchObject({ title: SUCCESS });
  expect(redeemed('w-304').isRedeemable).toBe(false);
  // A bonus costs no points, so the balance can't serve as evidence here.
  expect(points()).toBe(12_345);
});
