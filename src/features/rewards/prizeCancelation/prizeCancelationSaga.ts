/*
 * Loads the cancellation reasons and carries out cancellations. A cancellation first asks the
 * server for a warning, has the customer accept it if there is one, sends the request, and looks
 * the prize up when the answer leaves the outcome open. The result is shown in an alert, after
 * which the page is closed or the wallet's data reloaded. Both normal returns and errors lead to
 * the ended action, because the reducer keeps the cancellation marked as running until it arrives.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import settings from '#settings';
import { PrizeAnalytics } from '@/analytics/events/PrizeAnalytics';
import { type GlobalAlert, ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ToastrService } from '@/core/app/ToastrService';
import { isFinallyRefused, mayStillRun, refusalOf } from '@/core/http/refusal';
import { SessionEnded } from '@/core/http/SessionEnded';
import { goBack, watchScreen } from '@/core/navigation/navigate';
import { guarded, cancelWhen } from '@/core/saga';
import { select } from '@/core/state';
import { ACTION_REMOVE_LOGGED_USER } from '@/features/account/customer/actions';
import { styleText } from '@/theme/createStyles';

import { updateUserCoins } from '../prize/actions';
import { type LookupResult, pollUntilFound } from '../prize/pollUntilFound';
import { PrizeService } from '../prize/PrizeService';
import { clearPrize, closeCollapses, fetchVoucherPrizes } from '../wallet/actions';
import { selectWallet } from '../wallet/selectors';
import { WalletService } from '../wallet/WalletService';
import {
  ACTION_CLEAN_CANCELATION_REASONS,
  ACTION_CONFIRM_PRIZE_CANCELATION,
  ACTION_FETCH_CANCELATION_REASONS,
  type fetchConfirmPrizeCancelation,
  fetchPrizeCancelationReasonsFailed,
  fetchPrizeCancelationReasonsSuccess,
  prizeCancelationEnded,
} from './actions';

const service = new PrizeService();
const wallet = new WalletService();

function* handleFetchReasons() {
  const { prizeDetail } = yield* select(selectWallet);
  PrizeAnalytics.openCancelationReasonSelector({ productName: prizeDetail.prizeName ?? '' });
  const reasons = yield* call([service, service.getCancellationReasons]);
  // Copied first because sort changes an array in place. Lower relevance comes first.
  yield* put(fetchPrizeCancelationReasonsSuccess([...reasons].sort((a, b) => a.relevance - b.relevance)));
}

function handleReasonsFailed() {
  ToastrService.show('unexpected:error');
  return fetchPrizeCancelationReasonsFailed();
}

/**
 * The alert's own fields are spread last, so they win over the defaults: the confirmation below
 * replaces the button's label this way.
 */
const show = (alert: GlobalAlert) =>
  ZOVGlobalAlert.show({ v4: true, onConfirmText: 'prize-detail:prize-cancelation-warning-button', ...alert });

/** Resolves to whether the customer accepts losing the points that the prize cost. */
const confirmCancellation = (warning: string) =>
  new Promise<boolean>((resolve) =>
    show({
      title: 'prize-detail:prize-cancellation:alert:title',
      text: warning,
      onConfirmText: 'alert:confirm',
      onConfirm: () => resolve(true),
      onCancelText: 'alert:cancel',
      // Resolves instead of rejecting, since an error would end in the failure alert.
      onCancel: () => resolve(false),
      onCancelTextStyle: { color: styleText('$secondaryFontColor') },
    }),
  );

/**
 * Tells three cases apart: true when the prize has a cancellation date, false when it was loaded
 * without one, undefined when the lookup itself failed.
 */
async function isCancelled(prizeCode: string): Promise<LookupResult> {
  try {
    const { data, errors } = await wallet.getWalletPrizeDetailProduct(prizeCode);
    // A GraphQL answer can carry data and errors together. Such an answer counts as failed, or a
    // date missing because of an error would read as "not cancelled".
    return data?.prizeDetail && !errors?.length ? !!data.prizeDetail.cancelledAt : undefined;
  } catch (error) {
    // Passed on to stop the polling, as further lookups can't succeed without a session.
    if (error instanceof SessionEnded) throw error;
    return undefined;
  }
}

/** Returns whether the prize was cancelled; undefined when the outcome is unknown. */
function* cancel(prizeCode: string, cancellationId: string | number) {
  try {
    yield* call([service, service.cancelPrize], { id: prizeCode, cancellationId });
    return true;
  } catch (error) {
    // A final refusal leaves nothing to look up; the error goes to failCancelation, which shows
    // the server's message.
    if (error instanceof SessionEnded || isFinallyRefused(error)) throw error;
    const isFound = yield* pollUntilFound(() => call(isCancelled, prizeCode));
    // A cancellation that was found counts as success. "Not cancelled" is believed only if the
    // request can no longer be running; otherwise it may still take effect, so the outcome is
    // unknown. A failed lookup stays undefined either way.
    return isFound || !mayStillRun(error) ? isFound : undefined;
  }
}

/**
 * The default also covers a refusal without a message, for which undefined is passed.
 */
function showFailed(text = 'prize-detail:prize-cancelation-failed-description') {
  const textParams = { name: settings.CUSTOMER_SERVICE_NAME, phone: settings.CUSTOMER_SERVICE_PHONE };
  show({ title: 'prize-detail:prize-cancelation-failed-title', text, textParams });
}

function* cancelAfterConfirmation({ payload }: ReturnType<typeof fetchConfirmPrizeCancelation>) {
  const { prizeCode, selectedOptionId, name, selectedOptionDescription } = payload;
  // Taken before the first request, while the customer is still on the page where the cancellation
  // began.
  const isStillShown = watchScreen();
  PrizeAnalytics.clickCancelPrizeRetrieve({ prize: name, cancelationReason: selectedOptionDescription });
  const { message } = yield* call([service, service.getCancellationMessage], prizeCode);
  // Returning here still lowers the busy flag, since handleCancelation goes on to report the end.
  if (message && !(yield* call(confirmCancellation, message))) return;

  const isDone = yield* cancel(prizeCode, selectedOptionId);
  // Must come before the check for failure, which undefined would pass as well: the customer would
  // be told that it failed although it may have succeeded.
  if (isDone === undefined) {
    show({ text: 'prize-detail:prize-cancelation-unknown' });
    return;
  }
  if (!isDone) {
    showFailed();
    return;
  }
  // After a warning the points are lost, so the balance hasn't changed and needs no refresh.
  if (!message) yield* put(updateUserCoins());
  show({
    title: 'prize-detail:prize-cancelation-success-title',
    text: message
      ? 'prize-detail:prize-cancelation-success-description-lost-stars'
      : 'prize-detail:prize-cancelation-success-description',
  });
  // Going back without this check would close a screen that the customer has opened since.
  if (isStillShown()) {
    yield* put(closeCollapses());
    yield* call(goBack);
    return;
  }
  // A customer who has opened another screen stays there. The prize may still be open in another tab, which must reload
  // it.
  const { prizeDetail } = yield* select(selectWallet);
  // The customer may have opened another prize meanwhile, which must not be cleared.
  if (prizeDetail.id === prizeCode) yield* put(clearPrize());
  yield* put(fetchVoucherPrizes());
}

/**
 * Reports the end after each normal return of the flow: success, declined warning, failure or
 * unknown outcome. A thrown error skips this line, and failCancelation supplies the action
 * instead.
 */
function* handleCancelation(action: ReturnType<typeof fetchConfirmPrizeCancelation>) {
  yield* cancelAfterConfirmation(action);
  yield* put(prizeCancelationEnded());
}

function failCancelation(error: unknown) {
  showFailed(refusalOf(error).message);
  return prizeCancelationEnded();
}

/**
 * Reasons use takeLatest, so a new fetch replaces the one before; cleaning them stops a fetch in
 * progress, whose late answer then can't refill the list.
 */
export function* prizeCancelationSaga() {
  yield* takeLatest(
    ACTION_FETCH_CANCELATION_REASONS,
    cancelWhen(guarded(handleFetchReasons, handleReasonsFailed), ACTION_CLEAN_CANCELATION_REASONS),
  );
  // One at a time: a second request would be refused and shown as a failure although the first succeeded. Cancelled on
  // sign-out, so that the next customer can cancel prizes.
  yield* takeLeading(
    ACTION_CONFIRM_PRIZE_CANCELATION,
    cancelWhen(guarded(handleCancelation, failCancelation), ACTION_REMOVE_LOGGED_USER),
  );
}
