/*
 * Runs the app against a sandbox server, dispatches cancellation actions and checks the state,
 * alerts, requests and points that result. Each test starts signed in, on the detail page of prize
 * w-303 with the wallet beneath it, so that going back after a success lands on the wallet.
 * Delays, error statuses and lost answers are injected for single routes, while the sandbox's
 * world holds the data on the server's side.
 */
import { act } from '@testing-library/react';

import settings from '#settings';
import { getText } from '@/core/getText';
import { jumpToFidelity, pushToDigitalWallet } from '@/core/navigation/fidelityStack';
import { jumpToWallet, pushToWalletPrizeDetail } from '@/core/navigation/walletStack';

import { leaveHomeEmpty } from '../../../../test/leaveHomeEmpty';
import { useSandbox } from '../../../../test/sandbox';
import { testApp } from '../../../../test/testApp';
import {
  cleanCancelationReasons,
  cleanError,
  cleanWarningCancelationAlert,
  fetchConfirmPrizeCancelation,
  fetchPrizeCancelationReasons,
} from './actions';

const ANA = '52998224725';
const REASONS = 'GET /api/fidelity/reason/cancellation';
const CANCELATION = 'POST /api/fidelity/activation/cancelate';
const GRAPHQL = 'POST /api/my-prizes/graphql';
const DONE = 'prize-detail:prize-cancelation-success-title';
const FAILED = 'prize-detail:prize-cancelation-failed-title';
/**
 * Held answers and repeated lookups can outlast the one second that vi.waitFor allows by default.
 */
const LIMIT = { timeout: 15_000 };

const sandbox = useSandbox();
const app = testApp(sandbox);
const slice = () => app.state().prizeCancelation;
/**
 * The balance held by the sandbox, not the one the app shows.
 */
const points = () => sandbox.world.orby.balances.get(ANA);
const sent = () => sandbox.requests('activation/cancelate');
/**
 * Dispatches directly, without the reasons alert and its disabled button, so the saga alone has to
 * cope with repeated presses.
 */
const cancel = () => app.dispatch(fetchConfirmPrizeCancelation('w-303', 2, 'Cafeteira', 'Quero trocar', 'product'));
/**
 * Call it after dispatching: the flag is false at first too, but the reducer raises it during the
 * dispatch.
 */
const ended = () => vi.waitFor(() => expect(slice().isCancelingPrize).toBe(false), LIMIT);

const PAGE = 'Detalhe do Premio Carteira';

/**
 * Waits for the loaded prize and not just for the page, since the saga reads the prize's details
 * from the state.
 */
async function open() {
  act(() => pushToWalletPrizeDetail('w-303', 'product'));
  await app.shown(PAGE);
  await vi.waitFor(() => expect(app.state().wallet.prizeDetail.id).toBe('w-303'), LIMIT);
}

beforeEach(async () => {
  leaveHomeEmpty(sandbox.world);
  await app.signIn();
  await app.start();
  await app.shown('Início');
  act(() => pushToDigitalWallet());
  await app.shown('Carteira Digital');
  await open();
});

test('the reasons are sorted, and dropped after leaving the page', async () => {
  // Fails only the first request, so the next dispatch shows that a failure doesn't block another
  // try.
  sandbox.fail(REASONS, { status: 503, times: 1 });
  app.dispatch(fetchPrizeCancelationReasons());
  await vi.waitFor(() => expect(app.toasts).toEqual(['unexpected:error']));
  expect(slice()).toMatchObject({ cancelationReasons: [], isFetchingReasons: false });

  app.dispatch(fetchPrizeCancelationReasons());
  await vi.waitFor(() => expect(slice().cancelationReasons.map(({ id }) => id)).toEqual([1, 2, 3, 4]));
  app.dispatch(cleanWarningCancelationAlert());
  app.dispatch(cleanError());
  expect(slice().cancelationReasons).toEqual([]);

  sandbox.fail(REASONS, { holdMs: 200, times: 1 });
  app.dispatch(fetchPrizeCancelationReasons());
  // The third request, after the failed and the successful one. Cleaning before it is sent would
  // not test a late answer.
  await vi.waitFor(() => expect(sandbox.requests('reason/cancellation')).toHaveLength(3));
  app.dispatch(cleanCancelationReasons());
  // The held answer must have arrived before the check, or an empty list would prove nothing.
  await sandbox.answered();
  expect(slice()).toMatchObject({ cancelationReasons: [], isFetchingReasons: false });
});

test('a prize is cancelled once, and returns its points once', async () => {
  sandbox.fail(CANCELATION, { holdMs: 200 });
  // The first request is held for 200 ms, so the second and third dispatch meet a running
  // cancellation and are dropped.
  for (let press = 0; press < 3; press++) cancel();
  await ended();
  expect(app.alerts).toMatchObject([{ title: DONE, text: 'prize-detail:prize-cancelation-success-description' }]);
  // The 12,345 points from before plus the 2,800 that the prize cost. A second refund would show
  // here.
  expect(points()).toBe(15_145);
  await vi.waitFor(() => expect(app.state().prize.balance).toBe('15.145'));
  expect(sent()).toHaveLength(1);
  await app.shown('Carteira Digital');
});

test('a page left open in another tab shows that its prize was cancelled meanwhile', async () => {
  sandbox.fail(CANCELATION, { holdMs: 600, times: 1 });
  cancel();
  // Leaves the page while the answer is held, so the success must not navigate back from the
  // screen that is open by then.
  act(() => jumpToWallet());
  await app.shown('Carteira Digital');
  await ended();
  expect(app.screen()).toBe('Carteira Digital');
  act(() => jumpToFidelity());
  await app.shown(PAGE);
  // The page was not reopened: the saga cleared the stored prize, and the page loaded it again.
  await vi.waitFor(() => expect(app.state().wallet.prizeDetail).toMatchObject({ isCancelable: false }), LIMIT);
});

test('the customer must confirm a cancellation that costs the points', async () => {
  sandbox.world.prizeCancelation.warning = 'Você perderá 2.800 pontos.';
  cancel();
  await vi.waitFor(() => expect(app.alerts).toMatchObject([{ text: 'Você perderá 2.800 pontos.' }]));
  // Declining is a normal end: the flag is lowered, the warning stays the only alert and no
  // request is sent.
  app.alerts[0]!.onCancel!();
  await ended();
  expect([app.alerts.length, sent().length]).toEqual([1, 0]);

  cancel();
  await vi.waitFor(() => expect(app.alerts).toHaveLength(2));
  app.alerts[1]!.onConfirm!();
  await ended();
  expect(app.alerts[2]).toMatchObject({ text: 'prize-detail:prize-cancelation-success-description-lost-stars' });
  // Unchanged, since accepting the warning gives up the 2,800 points.
  expect(points()).toBe(12_345);
});

test('a lost response is looked up, a refusal shown', async () => {
  // The server did not cancel here, so the lookup finds the prize still active and the general
  // failure text is shown.
  sandbox.fail(CANCELATION, { status: 500, times: 1 });
  cancel();
  await ended();
  expect(app.alerts[0]).toMatchObject({ title: FAILED });
  const { text, textParams } = app.alerts[0]!;
  expect(getText(text, textParams)).toContain(`${settings.CUSTOMER_SERVICE_NAME} - ${settings.CUSTOMER_SERVICE_PHONE}`);

  // Here the cancellation takes effect but its answer is lost; a later lookup finds it and the
  // customer sees a success.
  sandbox.fail(CANCELATION, { drop: true, times: 1 });
  // The first lookup fails.
  sandbox.fail(GRAPHQL, { status: 503, times: 1 });
  cancel();
  await ended();
  expect(app.alerts[1]).toMatchObject({ title: DONE });
  await app.shown('Carteira Digital');
  // The success went back to the wallet, so the page has to be opened again.
  await open();

  // The prize is already cancelled, so the server refuses, and its own message replaces the
  // general text.
  cancel();
  await ended();
  expect(app.alerts[2]).toMatchObject({ title: FAILED, text: 'Este prêmio já foi cancelado.' });

  sandbox.fail(CANCELATION, { status: 408, times: 1 });
  // Without a limit on the times, each lookup fails and the outcome stays unknown.
  sandbox.fail(GRAPHQL, { status: 503 });
  cancel();
  await ended();
  expect(app.alerts[3]).toMatchObject({ text: 'prize-detail:prize-cancelation-unknown' });
});
