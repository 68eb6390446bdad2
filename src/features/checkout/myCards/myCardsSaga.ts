/*
 * Carries out the requests for the customer's saved payment cards: loading the list, saving a
 * card, deleting one, and finding out the kind of a card from its first digits. The root saga at
 * the end ties the request actions to workers, wrapped in `guarded` together with what to dispatch
 * on an unexpected failure. A worker takes what it needs from the action or the state, waits for
 * the back-end and puts a success or failure action. The user may move to another screen during
 * that wait, so saving and deleting check where they are before navigating, and request the list
 * again where it may be outdated.
 */
import { call, delay, put, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVPaymentCardCodeEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { HttpError } from '@/core/http/HttpClient';
import { isRefused } from '@/core/http/refusal';
import { reportHandled } from '@/core/http/reportHandled';
import { requireValue } from '@/core/http/requireValue';
import { emptyAttributes, informationOf, type SavedCard } from '@/core/models/SavedCard';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { getCurrentRoute, goBack, watchScreen } from '@/core/navigation/navigate';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectHasFirstPurchaseOffer } from '@/features/creditCard/offer/selectors';

import {
  DELETE_CARD_FROM_SAFE,
  type deleteCardFromSafe,
  deleteCardFromSafeFailed,
  deleteCardFromSafeSuccess,
  FETCH_CARD_FORM_INFO,
  FETCH_CARDS_FROM_SAFE,
  type fetchCardFormInfo,
  fetchCardFormInfoFailed,
  fetchCardFormInfoSuccess,
  fetchCardFormInfoUnanswered,
  fetchCardsFromSafe,
  fetchCardsFromSafeFailed,
  fetchCardsFromSafeSuccess,
  RESET_CARD_INFO,
  type resetCardInfo,
  SAVE_CARD_TO_SAFE,
  saveCardToSafeFailed,
  saveCardToSafeSuccess,
  validatePaymentCardFormInfo,
} from './actions';
import { fetchTokens, saveCardOnce, removeCard, showDeleteError, showSaveError } from './cardSafe';
import { LegacyMyCardsService, type NurVoucher, type SafeToken } from './LegacyMyCardsService';
import { selectCard, selectSavedCards } from './selectors';

/**
 * Milliseconds between showing a failed deletion and reporting it to the state.
 */
const DELETE_FAILED_MS = 500;
/** The back-end identifies a card by these digits; the others must not leave the device. */
const IDENTIFYING_DIGITS = 6;

const service = new LegacyMyCardsService();

/**
 * Turns a token into the app's model of a card. An unknown `cardCode` gives undefined, which the
 * caller must drop.
 */
function savedCard(token: SafeToken, document = ''): SavedCard | undefined {
  const kind = ZOVPaymentCardCodeEnum[token.cardCode];
  // This version of the app doesn't know the kind of card yet.
  if (!kind) return undefined;
  const { holderName, maskedCardNumber, validTo, expired, nurCard, cardCode, tokenId, dateCreated, cardBrand } = token;
  return {
    attributes: { name: holderName, document, number: maskedCardNumber, expiry: validTo, expired, nurCard },
    information: informationOf(kind),
    data: { paymentOptionCode: cardCode, tokenId, dateCreated, paymentOptionBrand: cardBrand },
  };
}

/**
 * Unlike `savedCard`, this keeps a voucher of unknown kind, with empty `information`. The fixed
 * `tokenId` marks the entry as a voucher, and the list screen filters on it. The two named fields
 * come after the spread so that they win over fields of the same name.
 */
const voucherCard = ({ cardCode, ...voucher }: NurVoucher): SavedCard => {
  const kind = ZOVPaymentCardCodeEnum[cardCode];
  return {
    information: kind ? informationOf(kind) : {},
    data: { ...voucher, paymentOptionCode: cardCode, tokenId: ZOVPaymentMethodTypeEnum.NUR_VOUCHER },
  };
};

/** The saved cards are shown even if the provisional card can't be loaded. */
const fetchVoucher = () => service.getNurVoucher().catch((error: unknown) => reportHandled(error, 'card voucher'));

/**
 * Loads the tokens first, then the voucher if the customer has the offer. A failure of the tokens
 * is left to `guarded`, and the old list isn't replaced by a success.
 */
function* handleFetchCardsFromSafe() {
  const document = (yield* select(selectUser))?.cpf;
  const hasOffer = yield* select(selectHasFirstPurchaseOffer);
  const tokens = yield* call(fetchTokens);
  // `flatMap` flattens an empty array to nothing, so three tokens of which one has an unknown code
  // give two cards.
  const cards = tokens.flatMap((token) => savedCard(token, document) ?? []);
  const voucher = hasOffer ? (yield* call(fetchVoucher))?.content : undefined;
  yield* put(fetchCardsFromSafeSuccess(voucher ? [voucherCard(voucher), ...cards] : cards));
}

/**
 * The action carries no card: the form's values are read from the state when the save begins.
 */
function* handleSaveCardToSafe() {
  // Must be taken before the request, as it remembers the screen from which the card was saved.
  const isStillShown = watchScreen();
  const { number = '', expiry = '', name = '' } = (yield* select(selectCard)).attributes;
  try {
    yield* call(saveCardOnce, { cardNumber: number, expirationDate: expiry, holderName: name });
  } catch (error) {
    // Errors other than HTTP ones go on to `guarded`, which is given `handleSaveFailed` for them.
    if (!(error instanceof HttpError)) throw error;
    showSaveError(error);
    yield* put(saveCardToSafeFailed());
    return;
  }
  yield* put(saveCardToSafeSuccess());
  if (isStillShown()) {
    yield* call(goBack);
    return;
  }
  // Another form may have tried to save meanwhile and was ignored: its button must not stay busy.
  yield* put(saveCardToSafeFailed());
  // The list was loaded before the card was saved.
  if (getCurrentRoute()?.name === FIDELITY_STACK.SCREEN.SAVED_CARDS) yield* put(fetchCardsFromSafe());
}

/**
 * Given to `guarded` instead of a plain action creator, so that an unexpected error also shows a
 * message.
 */
function handleSaveFailed() {
  ToastrService.show('menu:my-cards:toastr:general-error');
  return saveCardToSafeFailed();
}

/** Creates a worker that deletes each card only once at a time. */
function deleting() {
  // Tokens whose deletion is running. `deleting()` is called once by the root saga, so all runs of
  // the worker share this set, and a second request for the same card ends at once.
  const begun = new Set<string>();
  return function* handleDeleteCardFromSafe({ payload }: ReturnType<typeof deleteCardFromSafe>) {
    const { tokenId, goToPreviousPage } = payload;
    if (begun.has(tokenId)) return;
    begun.add(tokenId);
    const isStillShown = watchScreen();
    try {
      yield* call(removeCard, tokenId);
    } catch (error) {
      if (!(error instanceof HttpError)) throw error;
      showDeleteError(error);
      // The `finally` block runs after this pause, so the card still counts as being deleted and a
      // repeated request is ignored until the failure is reported.
      yield* delay(DELETE_FAILED_MS);
      yield* put(deleteCardFromSafeFailed());
      return;
    } finally {
      // Also reached when an error is rethrown or the saga is cancelled; otherwise the card could
      // not be deleted again.
      begun.delete(tokenId);
    }
    // A list requested before the deletion may still contain the card.
    if ((yield* select(selectSavedCards)).isLoading) yield* put(fetchCardsFromSafe());
    // If the user has already left the page, going back would close a different one.
    if (goToPreviousPage && isStillShown()) yield* call(goBack);
    yield* put(deleteCardFromSafeSuccess(tokenId));
  };
}

/**
 * Ends in one of four ways: a refusal or an unknown kind fails, another error counts as
 * unanswered, a card with restrictions goes on to validation, and one without them succeeds.
 */
function* handleFetchCardFormInfo(action: ReturnType<typeof fetchCardFormInfo | typeof resetCardInfo>) {
  // The form was closed or reset, which cancels its last request.
  if (action.type === RESET_CARD_INFO) return;
  const { cardNumber, cardPaymentPropertiesRestrictions } = action.payload;
  let code: string;
  try {
    // Of "1234567812345678", "123456" is sent; a shorter number is sent whole.
    const { content } = yield* call(() => service.getCardType(cardNumber.slice(0, IDENTIFYING_DIGITS)));
    // Inside the `try`, so that an answer without content is sorted by the same `catch`.
    code = requireValue(content, 'content');
  } catch (error) {
    if (isRefused(error)) {
      yield* put(fetchCardFormInfoFailed());
    } else {
      ToastrService.show('error:connection');
      yield* put(fetchCardFormInfoUnanswered());
    }
    return;
  }
  const kind = ZOVPaymentCardCodeEnum[code];
  if (!kind) {
    yield* put(fetchCardFormInfoFailed());
    return;
  }
  const card: SavedCard = {
    information: informationOf(kind),
    attributes: emptyAttributes,
    data: { paymentOptionCode: code },
  };
  yield* put(
    cardPaymentPropertiesRestrictions
      ? validatePaymentCardFormInfo({ card, cardPaymentPropertiesRestrictions })
      : fetchCardFormInfoSuccess(card),
  );
}

/**
 * The effects differ on purpose: a new list or form request replaces the running one, a second
 * save is ignored while the first runs, and different cards may be deleted at the same time.
 */
export function* myCardsSaga() {
  yield* takeLatest(FETCH_CARDS_FROM_SAFE, guarded(handleFetchCardsFromSafe, fetchCardsFromSafeFailed));
  yield* takeLeading(SAVE_CARD_TO_SAFE, guarded(handleSaveCardToSafe, handleSaveFailed));
  yield* takeEvery(DELETE_CARD_FROM_SAFE, guarded(deleting(), deleteCardFromSafeFailed));
  yield* takeLatest(
    [FETCH_CARD_FORM_INFO, RESET_CARD_INFO],
    guarded(handleFetchCardFormInfo, fetchCardFormInfoUnanswered),
  );
}
