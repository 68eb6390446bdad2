/*
 * Runs the account and wallet features against a sandbox server and checks the wallet's state, the
 * requests that went out and the toasts. A customer is signed in before each test, and the redeem
 * tests first load the balance and go to the value selector through open(). sandbox.fail puts a
 * fault on a single route, while changes to sandbox.world play the part of what the server did
 * meanwhile. Answers arrive asynchronously, so the tests wait for a state or a request and not for
 * a time, except where passing time is the point.
 */
import { cleanChat } from '@/core/app/chatbotActions';
import { ZOVVoucherRedeemStepEnum as STEP } from '@/core/enums/ZOVVoucherRedeemStepEnum';
import { LOGIN_STACK } from '@/core/navigation/loginStack';
import { push } from '@/core/navigation/navigate';
import { account } from '@/features/account';
import { removeLoggedUser } from '@/features/account/customer/actions';

import { wallet } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  clearPrizesHistory,
  fetchCashbackResume,
  fetchPrize,
  fetchVoucherPrizes,
  goBack,
  requestVoucherRedeem,
  updateVoucherRedeemStep,
} from './actions';

const ANA = '1001';
const REDEEM = 'POST /api/cashback/:brand/redeem';
const STATUS = 'GET /api/cashback/:brand/redeem/:id';
const MOVEMENTS = 'GET /api/cashback/:brand/wallet/balance/transactions-pagination';
const GRAPHQL = 'POST /api/my-prizes/graphql';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, wallet]);
const slice = () => app.state().wallet;
const redeems = () => sandbox.requests(REDEEM.replace(':brand', 'ru')).length;
/**
 * A redeem may need several requests before its outcome is known, so this waits up to 8000 ms,
 * where vi.waitFor alone gives up after 1000.
 */
const until = (step: STEP) => vi.waitFor(() => expect(slice().voucherRedeemCurrentStep).toBe(step), 8000);

async function open() {
  app.dispatch(fetchCashbackResume());
  // The later checks compare with 86.4, so the redeem tests must start from a loaded balance.
  await vi.waitFor(() => expect(slice().cashbackResume.balance).toBe(86.4));
  app.dispatch(updateVoucherRedeemStep(STEP.VALUE_SELECTOR));
}

beforeEach(async () => {
  await app.signIn();
  sandbox.world.cashback.settleMs = 0;
});

test('future movements come first among the two that are shown', async () => {
  await open();
  expect(slice().cashbackResume.transactions?.map(({ status }) => status)).toEqual(['PENDING', 'TO_EXPIRE']);
  const movements = sandbox.world.cashback.movements.get(ANA)!;
  // Without the movement at index 1 the second place goes to a FINISHED one, so past movements
  // only fill what the future ones leave free.
  movements.splice(1, 1);
  app.dispatch(fetchCashbackResume());
  await vi.waitFor(() =>
    expect(slice().cashbackResume.transactions?.map(({ status }) => status)).toEqual(['PENDING', 'FINISHED']),
  );
});

test.each([
  [{}, 0],
  [{ value: null }, 0],
  [{ value: '86.4' }, 86.4],
])('the balance %j is %d reais', async (body, balance) => {
  sandbox.fail('GET /api/cashback/:brand/wallet/balance', { status: 200, body });
  app.dispatch(fetchCashbackResume());
  await vi.waitFor(() => expect(slice().cashbackResume.balance).toBe(balance));
});

test('repeated presses turn cashback into one voucher', async () => {
  await open();
  // The three presses are dispatched in one go, before an answer can arrive. The saga is still
  // busy with the first and drops the other two.
  for (let press = 0; press < 3; press++) app.dispatch(requestVoucherRedeem(20));
  expect(slice().isLoadingVoucherRedeem).toBe(true);
  await until(STEP.VOUCHER_REDEEM_SUCCESS);
  expect(slice()).toMatchObject({ redeemedVoucher: { id: 'r-1', value: 20 }, isLoadingVoucherRedeem: false });
  // The wallet is loaded again after the redeem: 86.4 - 20 = 66.4.
  await vi.waitFor(() => expect(slice().cashbackResume.balance).toBe(66.4));
  await vi.waitFor(() => expect(slice().voucherPrizes[0]?.name).toBe('Vale compra de R$ 20,00'));
  expect(sandbox.world.vouchers.get(ANA)).toBe(40);
  expect(redeems()).toBe(1);
});

// In the first case the server has carried out the redeem, so 66.4 is left although no answer
// came; in the other two nothing was taken and 86.4 stays. Each fault hits once, so the requests
// by which the app then looks for the outcome get through.
test.each([
  ['lost after the money was taken', { drop: true, times: 1 }, STEP.VOUCHER_REDEEM_SUCCESS, 66.4],
  ['a server error before it', { status: 502, times: 1 }, STEP.VOUCHER_REDEEM_FAILED, 86.4],
  ['a refusal', { status: 422, times: 1 }, STEP.VOUCHER_REDEEM_FAILED, 86.4],
])('a response that is %s shows the real outcome', async (_, fault, step, balance) => {
  await open();
  sandbox.fail(REDEEM, fault);
  app.dispatch(requestVoucherRedeem(20));
  await until(step);
  await vi.waitFor(() => expect(slice().cashbackResume.balance).toBe(balance));
  expect(slice().isLoadingVoucherRedeem).toBe(false);
});

test("while the movements can't be read, a lost redeem shows no outcome and blocks another", async () => {
  await open();
  // The answer is held back for 400 ms, which leaves time to break the movements before the app
  // starts to look for the redeem there.
  sandbox.fail(REDEEM, { holdMs: 400, drop: true, times: 1 });
  app.dispatch(requestVoucherRedeem(20));
  await vi.waitFor(() => expect(redeems()).toBe(1));
  sandbox.fail(MOVEMENTS, { status: 503 });
  // The wallet is closed and opened again meanwhile.
  app.dispatch(goBack());
  // Going back clears the step but not the running redeem, whose loading flag has to survive so
  // that the wallet can't start another.
  expect(slice()).toMatchObject({ voucherRedeemCurrentStep: null, isLoadingVoucherRedeem: true });
  app.dispatch(requestVoucherRedeem(20));
  const looks = () => sandbox.requests('transactions-pagination').length;
  const before = looks();
  // Waits for one more look at the movements, which still fails, so that the second press has had
  // its chance to do harm before the server heals.
  await vi.waitFor(() => expect(looks()).toBeGreaterThan(before));
  sandbox.heal();
  await until(STEP.VOUCHER_REDEEM_SUCCESS);
  // There is no id here, because the voucher was found among the movements and not named by an
  // answer to the redeem.
  expect(slice().redeemedVoucher).toEqual({ value: 20 });
  expect(redeems()).toBe(1);
});

test('a redeem carried out long after its response was lost is found, despite new cashback and a rounded amount', async () => {
  await open();
  // Unlike a 422, a 409 leaves the outcome open: the app neither reports a failure nor sends the
  // redeem again, but goes on looking for it.
  sandbox.fail(REDEEM, { status: 409, times: 1 });
  app.dispatch(requestVoucherRedeem(20.5));
  await vi.waitFor(() => expect(redeems()).toBe(1));
  await new Promise((resolve) => setTimeout(resolve, 5000));
  expect(slice()).toMatchObject({ voucherRedeemCurrentStep: STEP.VALUE_SELECTOR, isLoadingVoucherRedeem: true });
  const { balances, movements } = sandbox.world.cashback;
  const redeem = movements.get(ANA)!.find(({ type }) => type === 'DEBIT')!;
  // The redeem turns up as 20 although 20.5 was asked for, so an exact comparison of the amounts
  // would miss it. Its status PENDING leads to the pending step.
  movements.get(ANA)!.push({ ...redeem, id: 1, status: 'PENDING', value: 20 });
  // Higher than the 86.4 at the start in spite of the redeem, so a fallen balance can't serve as
  // the sign that the money was taken.
  balances.set(ANA, 96.4);
  await until(STEP.VOUCHER_REDEEM_PENDING);
  await vi.waitFor(() => expect(slice().cashbackResume.balance).toBe(96.4));
  expect(slice()).toMatchObject({ redeemedVoucher: { value: 20 }, isLoadingVoucherRedeem: false });
});

test('a redeem carried out after a server error is found by the next press, not repeated', async () => {
  await open();
  sandbox.fail(REDEEM, { status: 502, times: 1 });
  app.dispatch(requestVoucherRedeem(20));
  await until(STEP.VOUCHER_REDEEM_FAILED);
  const movements = sandbox.world.cashback.movements.get(ANA)!;
  // Copies an earlier voucher movement under a new id, as if the server had carried out the redeem
  // after answering 502. The new id is what sets it apart from the movements known before the
  // first press.
  movements.push({ ...movements.find(({ description }) => description === 'Vale compra')!, id: 1 });
  app.dispatch(requestVoucherRedeem(20));
  await until(STEP.VOUCHER_REDEEM_SUCCESS);
  expect(redeems()).toBe(1);
});

test('the next customer can redeem although the last one left during a redeem', async () => {
  await open();
  // Keeps the first redeem waiting for a minute, far longer than the test's own waits, so that it
  // is still running at the sign-out.
  sandbox.world.cashback.settleMs = 60_000;
  app.dispatch(requestVoucherRedeem(20));
  // The lookup of r-1 shows that the redeem has been accepted and that the app is now waiting for
  // its voucher.
  await vi.waitFor(() => expect(sandbox.requests('redeem/r-1')).toHaveLength(1));
  app.dispatch(removeLoggedUser());
  // Last action of a sign-out.
  await vi.waitFor(() => expect(app.actions).toContainEqual(cleanChat()));
  await app.signIn();
  sandbox.world.cashback.settleMs = 0;
  // If the sign-out didn't cancel the first redeem, takeLeading would drop this one and the step
  // would never change.
  app.dispatch(requestVoucherRedeem(15));
  await until(STEP.VOUCHER_REDEEM_SUCCESS);
  expect(slice().redeemedVoucher).toEqual({ id: 'r-2', value: 15 });
});

test("no redeem is sent while the movements can't be read", async () => {
  await open();
  // The read that comes before the redeem fails. Without the ids known by then, a redeem whose
  // answer is lost couldn't be told from an older one, so nothing may be sent.
  sandbox.fail(MOVEMENTS, { status: 503, times: 1 });
  app.dispatch(requestVoucherRedeem(20));
  await until(STEP.VOUCHER_REDEEM_FAILED);
  expect(redeems()).toBe(0);
});

test('a voucher that is refused late, and one that stays pending', async () => {
  await open();
  sandbox.world.cashback.refusesVouchers = true;
  app.dispatch(requestVoucherRedeem(20));
  await until(STEP.VOUCHER_REDEEM_FAILED);
  await vi.waitFor(() => expect(slice().cashbackResume.balance).toBe(86.4));

  // A failed lookup and an unknown status are no refusal.
  sandbox.fail(STATUS, { status: 500, times: 1 });
  // With EXPIRED as the answer to further lookups the redeem ends as pending, and the state keeps
  // the 15 that was asked for, not the 0 of the answer.
  sandbox.fail(STATUS, { status: 200, body: { status: 'EXPIRED', value: 0 } });
  app.dispatch(requestVoucherRedeem(15));
  await until(STEP.VOUCHER_REDEEM_PENDING);
  expect(slice().redeemedVoucher).toEqual({ value: 15 });
});

test.each([undefined, '20'])('a voucher of R$ 20 whose value is confirmed as %j is worth that', async (value) => {
  await open();
  // In the first case the answer confirms no value and the 20 asked for counts; in the second it
  // is text and must end up as the number 20.
  sandbox.fail(STATUS, { status: 200, body: { status: 'FINISHED', value } });
  app.dispatch(requestVoucherRedeem(20));
  await until(STEP.VOUCHER_REDEEM_SUCCESS);
  expect(slice().redeemedVoucher).toEqual({ id: 'r-1', value: 20 });
});

test('the redeemed prizes are sorted newest first, and a failure is recorded', async () => {
  app.dispatch(fetchVoucherPrizes());
  await vi.waitFor(() =>
    expect(slice().voucherPrizes.map(({ id }) => id)).toEqual(['w-302', 'w-301', 'w-304', 'w-305', 'w-306', 'w-303']),
  );
  // GraphQL reports errors in the body of a 200, so the status alone would pass for success.
  sandbox.fail(GRAPHQL, { status: 200, body: { errors: [{ customMessage: 'Indisponível' }] } });
  app.dispatch(fetchVoucherPrizes());
  // The six old prizes stay while the new request runs and go only once it has failed.
  expect(slice().voucherPrizes).toHaveLength(6);
  await vi.waitFor(() => expect(slice().errors.voucherPrizes).toBe(true));
  expect(slice()).toMatchObject({ voucherPrizes: [], isFetchingVoucherPrizes: false });
  // The wallet itself shows the failure, with a retry link.
  expect(app.toasts).toEqual([]);
  app.dispatch(clearPrizesHistory());
  expect(slice().errors.voucherPrizes).toBe(true);
});

test('the request for a prize depends on its type', async () => {
  sandbox.fail(GRAPHQL, { status: 200, body: { data: { prizeDetail: { prizeName: 'Cinema' } } } });
  const sent = vi.spyOn(globalThis, 'fetch');
  for (const type of ['product', 'voucher', 'service', 'bonus', 'mgm']) {
    app.dispatch(fetchPrize(type, 'w-1'));
    expect(slice().isLoadingPrize).toBe(true);
    // Each prize has to finish before the next is asked for, since takeLatest would cancel the
    // earlier load.
    await vi.waitFor(() => expect(slice().isLoadingPrize).toBe(false));
  }
  expect(slice().prizeDetail).toEqual({ prizeName: 'Cinema' });
  // Picks the name of the query out of the body of each GraphQL call. The names don't all follow
  // the type: a service asks for 'partnerWalletDetail'.
  const queries = sent.mock.calls
    .filter(([url]) => (url as string).endsWith('/graphql'))
    .map(([, options]) => /\w+WalletDetail/.exec(options?.body as string)?.[0]);
  sent.mockRestore();
  expect(queries).toEqual([
    'productWalletDetail',
    'voucherWalletDetail',
    'partnerWalletDetail',
    'bonusWalletDetail',
    'mgmWalletDetail',
  ]);
  // With a screen on top of the home, the step back after the failure can be seen.
  push(LOGIN_STACK.SCREEN.ABOUT);
  await app.shown(LOGIN_STACK.SCREEN.ABOUT);
  app.dispatch(fetchPrize('error', 'w-1'));
  await vi.waitFor(() => expect(slice().prizeDetail).toEqual({}));
  await app.shown(LOGIN_STACK.SCREEN.HOME);
  expect(app.toasts).toEqual(['wallet:prize-list:unexpected-error']);
  // Still the five of the loop: the type 'error' fails before a request is sent.
  expect(sandbox.requests('graphql')).toHaveLength(5);
});
