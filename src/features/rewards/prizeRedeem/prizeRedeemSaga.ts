import { call, put, spawn, takeLeading } from 'typed-redux-saga';

import { PrizeAnalytics } from '@/analytics/events/PrizeAnalytics';
import { type GlobalAlert, ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ToastrService } from '@/core/app/ToastrService';
import { getText } from '@/core/getText';
import { watchScreen } from '@/core/navigation/navigate';
import { resetWallet } from '@/core/navigation/walletStack';
import { guarded, cancelWhen } from '@/core/saga';
import { select } from '@/core/state';
import { ACTION_REMOVE_LOGGED_USER } from '@/features/account/customer/actions';
import { delay } from '@/utils/delay';

import { updateUserCoins } from '../prize/actions';
import { clearPrize, fetchVoucherPrizes, goBack } from '../wallet/actions';
import { selectWallet } from '../wallet/selectors';
import type { PrizeDetail } from '../wallet/WalletService';
import { ACTION_PRIZE_REDEEM_WALLET, prizeRedeemFailed, prizeRedeemSuccess, type redeemPrizeWallet } from './actions';
import { type Redeemed, sendRedeem } from './sendRedeem';

/** Lets the wallet appear first. */
const ALERT_AFTER_MS = 500;

function alertOf({ done, reason }: Redeemed, quantity: number): GlobalAlert {
  if (!reason) {
    return quantity > 1
      ? {
          title: 'confirm-coins-retrieve:alert-success:title:plural',
          text: 'confirm-coins-retrieve:alert-success:text:plural',
        }
      : { title: 'confirm-coins-retrieve:alert-success:title', text: 'confirm-coins-retrieve:alert-success:text' };
  }
  if (done === 0) return { text: reason };
  const title =
    done === 1 ? 'confirm-coins-retrieve:alert-partial:title:one' : 'confirm-coins-retrieve:alert-partial:title';
  return { title: getText(title, { done, quantity }), text: reason };
}

function* notify(redeemed: Redeemed, quantity: number, name: string) {
  yield* call(delay, ALERT_AFTER_MS);
  const { done } = redeemed;
  PrizeAnalytics.clickPrizeRetrieve({ isSuccess: done > 0, name, quantity: done || quantity });
  ZOVGlobalAlert.show({
    v4: true,
    ...alertOf(redeemed, quantity),
    onConfirmText: 'confirm-coins-retrieve:alert-success:confirm',
  });
}

/** Opens the wallet, which lists the new prizes, unless the customer has opened another screen. */
function* showWallet(prize: PrizeDetail, isStillShown: boolean) {
  if (isStillShown) {
    yield* put(goBack());
    yield* call(resetWallet, prize.type);
    return;
  }
  // The prize's page may still be open in another tab, and must not offer what is used up.
  const { prizeDetail } = yield* select(selectWallet);
  if (prizeDetail === prize) yield* put(clearPrize());
  yield* put(fetchVoucherPrizes());
}

function* handleRedeem({ payload: { quantity } }: ReturnType<typeof redeemPrizeWallet>) {
  const isStillShown = watchScreen();
  const { prizeDetail: prize } = yield* select(selectWallet);
  const name = prize.prizeName ?? '';
  const redeemed = yield* sendRedeem(prize, quantity);

  if (redeemed.done === 0 && !redeemed.isUnknown) {
    PrizeAnalytics.clickPrizeRetrieve({ isSuccess: false, name, quantity });
    ToastrService.show(redeemed.reason ?? 'unexpected:error');
    yield* put(prizeRedeemFailed());
    return;
  }
  yield* put(prizeRedeemSuccess());
  yield* put(updateUserCoins());
  yield* showWallet(prize, isStillShown());
  // Spawned, so that the next redeem need not wait for the alert.
  yield* spawn(guarded(notify), redeemed, quantity, name);
}

function fail() {
  ToastrService.show('unexpected:error');
  return prizeRedeemFailed();
}

export function* prizeRedeemSaga() {
  // One at a time: a second redeem would spend the points twice. Cancelled on sign-out, so that the next customer can
  // redeem.
  yield* takeLeading(ACTION_PRIZE_REDEEM_WALLET, cancelWhen(guarded(handleRedeem, fail), ACTION_REMOVE_LOGGED_USER));
}
