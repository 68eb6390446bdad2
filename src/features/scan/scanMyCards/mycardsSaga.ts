/*
 * Carries out the requests for saved cards and dispatches their outcomes. Loading turns the
 * service's tokens into cards for display. Saving and deleting show their own error message, pass
 * the error on to `guarded`, and on success trigger a new load, so the list comes from the server
 * again.
 */
import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';

import { requireList } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import type { SafeCard } from '@/core/models/SafeCard';
import { guarded } from '@/core/saga';
import { saveCardOnce, removeCard, showDeleteError, showSaveError } from '@/features/checkout/myCards/cardSafe';
import { LegacyMyCardsService, type SafeToken } from '@/features/checkout/myCards/LegacyMyCardsService';

import {
  DELETE_CARD,
  DELETE_CARD_SUCCESS,
  type deleteCard,
  deleteCardFailed,
  deleteCardSuccess,
  GET_MY_CARDS,
  getMyCards,
  getMyCardsOnFailed,
  getMyCardsOnSuccess,
  SAVE_CARD,
  SAVE_CARD_SUCCESS,
  type saveCard,
  saveCardFailed,
  saveCardSuccess,
} from './actions';

const service = new LegacyMyCardsService();

/**
 * The visible text is the last four characters of the masked number: "**** 1234" gives "1234".
 */
const cardOf = (token: SafeToken): SafeCard => ({ ...token, isCard: true, text: token.maskedCardNumber.slice(-4) });

function* loadCards() {
  const { content } = yield* call([service, service.getMyCards]);
  yield* put(getMyCardsOnSuccess(requireList(content?.tokens, 'tokens').map(cardOf)));
}

// The screen closes before the response arrives, so its result is shown as a toast.

function* save({ payload }: ReturnType<typeof saveCard>) {
  try {
    yield* call(saveCardOnce, payload);
  } catch (error) {
    // A session that has ended isn't reported as a failed save. The error is thrown on in both
    // cases, so `guarded` still learns of it.
    if (!(error instanceof SessionEnded)) showSaveError(error);
    throw error;
  }
  // Outside the `try`, so an error raised by this dispatch isn't shown as a failed save.
  yield* put(saveCardSuccess());
}

function* remove({ payload: tokenId }: ReturnType<typeof deleteCard>) {
  try {
    yield* call(removeCard, tokenId);
  } catch (error) {
    if (!(error instanceof SessionEnded)) showDeleteError(error);
    throw error;
  }
  yield* put(deleteCardSuccess());
}

function* loadAgain() {
  yield* put(getMyCards());
}

export function* mycardsSaga() {
  // Only the newest load counts: after a save and a delete in quick succession, the first reload
  // is cancelled.
  yield* takeLatest(GET_MY_CARDS, guarded(loadCards, getMyCardsOnFailed));
  // `takeEvery` lets several saves run side by side, where `takeLatest` would stop following the
  // earlier one. The arrow function passes no arguments on, so the failure action carries no
  // payload.
  yield* takeEvery(
    SAVE_CARD,
    guarded(save, () => saveCardFailed()),
  );
  yield* takeEvery(
    DELETE_CARD,
    guarded(remove, () => deleteCardFailed()),
  );
  // Either success reloads the list, which is how a new card appears and a deleted one disappears.
  yield* takeEvery([SAVE_CARD_SUCCESS, DELETE_CARD_SUCCESS], loadAgain);
}
