/*
 * Runs the prize state together with account and missions against a sandboxed back-end. Most tests
 * sign a customer in, dispatch an action and wait for the state to settle, changing the back-end's
 * data or making a route fail in between. Two tests call the reducer and the goal calculation
 * directly, and the last one checks the requests that the two services send.
 */
import { removeToken } from '@/core/http/token';
import { account } from '@/features/account';
import { fetchLoggedUser } from '@/features/account/customer/actions';
import { delay } from '@/utils/delay';

import { prize } from '.';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import { prizeMissions } from '../prizeMissions';
import { clearHasFetchedPrizes, fetchPrizesPreview, fetchPrizesPreviewSuccess, updateUserCoins } from './actions';
import { missingToNextGoal } from './preview';
import { PrizeReducer } from './PrizeReducer';
import { PrizeService } from './PrizeService';
import { PrizeServiceGraphql } from './PrizeServiceGraphql';

const ANA = '52998224725';
const GABRIELA = '28625587887';
/**
 * A route pattern: `:cpf` stands for the customer, so a fault set on it doesn't depend on who is
 * signed in.
 */
const BALANCE = 'GET /api/orby/app/v3/orby/members/:cpf/pointBalances/';
const GRAPHQL = 'POST /api/my-prizes/graphql';

const sandbox = useSandbox();
const app = testApp(sandbox, [account, prize, prizeMissions]);
const slice = () => app.state().prize;

async function signIn(cpf: string) {
  await app.signIn(cpf);
  app.dispatch(fetchLoggedUser());
  // Compares the number instead of checking that a user exists, because a second sign-in in one
  // test starts with the earlier customer still in the state.
  await vi.waitFor(() => expect(app.state().user.user?.cpf).toBe(cpf));
}
async function load() {
  app.dispatch(fetchPrizesPreview());
  // Marks where this load begins. Without it, a second load would be satisfied at once by the
  // success action of the first.
  const ended = app.actions.length;
  await vi.waitFor(() =>
    expect(app.actions.slice(ended).map(({ type }) => type)).toContainEqual(
      expect.stringMatching(/PREVIEW_(SUCCESS|FAILED)/),
    ),
  );
}

beforeEach(() => signIn(ANA));

test('goals, points, code and missions load together, and a refetch shows no skeleton', async () => {
  app.dispatch(fetchPrizesPreview());
  // Checked without waiting: the flag has to be set by the request action itself, before an answer
  // can arrive.
  expect(slice().loadingPrizesPreview).toBe(true);
  await vi.waitFor(() => expect(slice().hasFetchedPrizesPreview).toBe(true));
  expect(slice()).toMatchObject({
    balance: '12.345',
    userParticipate: true,
    pinCode: '481001',
    errorFetchingOrbyBalance: false,
    loadingPrizesPreview: false,
    orbyCreditsRule: { moneyAmount: 10, orby: 5, defaultRule: { orby: 5 }, promotionalRule: null },
    prizesPreview: { howMuchNextGoal: 50 },
  });
  const { missions, brandMissions } = app.state().prizeMissions;
  // Reduced to two fields, so that the test fixes the order and the counts but not the wording of
  // the missions.
  expect(missions.map(({ id, timesAchieved }) => [id, timesAchieved])).toEqual([
    ['m-101', 1],
    ['m-102', 0],
    ['m-103', 0],
  ]);
  // A spend of 100 towards 150 leaves 50.
  expect(brandMissions).toMatchObject([{ goal: 150, progress: 100, missingPrice: 50, orbyCredits: 1500 }]);

  // The data is already there, so this fetch leaves the loading flag down. Clearing the fetched
  // mark brings it back for the next one.
  app.dispatch(fetchPrizesPreview());
  expect(slice().loadingPrizesPreview).toBe(false);
  app.dispatch(clearHasFetchedPrizes());
  app.dispatch(fetchPrizesPreview());
  expect(slice().loadingPrizesPreview).toBe(true);
  await vi.waitFor(() => expect(slice().loadingPrizesPreview).toBe(false));
});

test('a failed balance keeps the last one and fails nothing else', async () => {
  await load();
  // Breaks the balance alone; the goals and missions still get their answer.
  sandbox.fail(BALANCE, { status: 503 });
  // Raises the spend to the goal of 150, so the second load brings something new. The mission
  // turning achieved proves that the preview was applied despite the failed balance.
  sandbox.world.prizes.progress.set('1001', 150);
  await load();
  expect(slice()).toMatchObject({ balance: '12.345', errorFetchingOrbyBalance: true, errorFetchingPreview: false });
  expect(app.state().prizeMissions.brandMissions[0]?.isAchieved).toBe(true);

  sandbox.heal();
  // A balance of zero must arrive as the text '0' and not be mistaken for a missing one.
  sandbox.world.orby.balances.set(ANA, 0);
  app.dispatch(updateUserCoins());
  await vi.waitFor(() => expect(slice()).toMatchObject({ balance: '0', errorFetchingOrbyBalance: false }));
});

test("a customer without a partner account has 0 points, which can't be refreshed alone", async () => {
  await signIn(GABRIELA);
  await load();
  // Here the balance is the number 0, unlike the formatted text that the back-end's answer gives.
  expect(slice()).toMatchObject({ balance: 0, userParticipate: false, pinCode: null, errorFetchingOrbyBalance: false });
  app.dispatch(updateUserCoins());
  await vi.waitFor(() => expect(slice().errorFetchingOrbyBalance).toBe(true));
});

test('a balance that arrives after the sign-out is dropped', async () => {
  // Holds the answer back long enough to sign out while it is under way.
  sandbox.fail(BALANCE, { holdMs: 300 });
  app.dispatch(updateUserCoins());
  // Without this wait the sign-out could come before the request, and the test would prove
  // nothing.
  await vi.waitFor(() => expect(sandbox.requests('pointBalances')).toHaveLength(1));
  const before = slice();
  await removeToken();
  // Longer than the 300 ms hold, so the late answer has had its time to arrive.
  await delay(500);
  // Compares identity: even an equal copy of the slice would show that something was written.
  expect(slice()).toBe(before);
});

test('an expired token is renewed before the partner programme sees it', async () => {
  await load();
  // The fallback text 'null' parses to `null`, so a missing entry fails at the next line with a
  // clear message.
  const stored = JSON.parse(localStorage.getItem('$ZOV_STORAGE_auth') ?? 'null') as object | null;
  expect(stored).not.toBeNull();
  // The token expires on both sides: the back-end stops accepting it, and the stored expiry tells
  // the app that it is old.
  sandbox.world.accounts.expireTokens();
  localStorage.setItem('$ZOV_STORAGE_auth', JSON.stringify({ ...stored, expiresAt: 1 }));
  await load();
  expect(slice()).toMatchObject({ balance: '12.345', errorFetchingOrbyBalance: false, errorFetchingPreview: false });
});

// Covers an HTTP error and a GraphQL answer that reports its errors under status 200.
test.each([
  ['the goals can not be given', { status: 500 }],
  ['the answer names errors', { status: 200, body: { data: null, errors: [{ customMessage: 'Indisponível' }] } }],
])('the preview fails when %s, and keeps the last data', async (_, fault) => {
  // Loads once without a fault, so there is earlier data to keep.
  await load();
  sandbox.fail(GRAPHQL, fault);
  await load();
  expect(slice()).toMatchObject({ errorFetchingPreview: true, loadingPrizesPreview: false, balance: '12.345' });
  expect(app.state().prizeMissions.missions).toHaveLength(3);
});

// Calls the reducer directly, first with `undefined` so that it starts from its initial state.
test('a response without a credit rule keeps the last one', () => {
  const balance = { balance: null, errorFetchingOrbyBalance: true };
  const rule = { moneyAmount: 10, orby: 5 };
  const known = PrizeReducer(undefined, fetchPrizesPreviewSuccess({ points: 0, orbyCreditsRule: rule }, balance));
  expect(PrizeReducer(known, fetchPrizesPreviewSuccess({ points: 0, orbyCreditsRule: null }, balance))).toMatchObject({
    orbyCreditsRule: rule,
  });
});

// The second row leaves 49.6, which is rounded to 50. The third has reached the last goal, and a
// goal equal to the spend no longer counts as next.
test.each([
  [250, 50],
  [250.4, 50],
  [600, 0],
])('after %s reais, %s are missing for the next goal', (points, missing) => {
  // The cast allows goals with nothing but the field that the calculation reads.
  const goals = [100, 300, 600].map((moneyToSpend) => ({ moneyToSpend }));
  expect(missingToNextGoal({ points, goals } as never)).toBe(missing);
});

test('prizes are redeemed and cancelled in two back-ends', async () => {
  // The spy records calls and passes them on, so the sandbox still answers.
  const sent = vi.spyOn(globalThis, 'fetch');
  const [plain, graphql] = [new PrizeService(), new PrizeServiceGraphql()];
  for (const path of ['GET /api/fidelity/*', 'POST /api/fidelity/*', GRAPHQL]) {
    // Used here for a canned answer with status 200, since the test looks at the requests and not
    // at the results.
    sandbox.fail(path, { status: 200, body: { message: '' } });
  }
  await plain.getCancellationReasons();
  // The slash checks that the id is encoded: it must arrive as `A%2F1` and not split the path.
  await plain.getCancellationMessage('A/1');
  await plain.activatePrize({ id: 'A1' });
  await plain.cancelPrize({ id: 'A1', cancellationId: 3 });
  await graphql.getPrize('p-1');
  await graphql.activateBonus('b-1');
  // Cuts the address up to `/api` and parses the body, so that the comparison depends neither on
  // the host nor on the order of JSON keys.
  const requests = sent.mock.calls.map(([url, { method, body } = {}]) => [
    `${method} ${(url as string).replace(/^.*\/api/, '')}`,
    body && (JSON.parse(body as string) as unknown),
  ]);
  // Restored before the check, so a failing expectation doesn't leave the spy in place.
  sent.mockRestore();
  expect(requests).toEqual([
    ['GET /fidelity/reason/cancellation', undefined],
    ['GET /fidelity/activation/check/A%2F1', undefined],
    ['POST /fidelity/activation/activate', { id: 'A1' }],
    ['POST /fidelity/activation/cancelate', { id: 'A1', cancellationId: 3 }],
    ['POST /my-prizes/graphql', { query: expect.stringContaining('prizeDetail'), variables: { prizeId: 'p-1' } }],
    ['POST /my-prizes/graphql', { query: expect.stringContaining('activateBonus'), variables: { bonusId: 'b-1' } }],
  ]);
});
