/*
 * Keeps the customer's saved cards and, apart from them, the one card that is being added or
 * shown. Two inner reducers handle these halves, and each receives every action, because a
 * deletion changes both: the card leaves the list and the busy flag goes off. Results that
 * describe a card anew start from the initial card, so flags of an earlier card don't survive.
 */
import { emptyAttributes, type SavedCard } from '@/core/models/SavedCard';

import {
  DELETE_CARD_FROM_SAFE,
  DELETE_CARD_FROM_SAFE_FAILED,
  DELETE_CARD_FROM_SAFE_SUCCESS,
  FETCH_CARD_FORM_INFO,
  FETCH_CARD_FORM_INFO_FAILED,
  FETCH_CARD_FORM_INFO_SUCCESS,
  FETCH_CARD_FORM_INFO_UNANSWERED,
  FETCH_CARDS_FROM_SAFE,
  FETCH_CARDS_FROM_SAFE_FAILED,
  FETCH_CARDS_FROM_SAFE_SUCCESS,
  INVALIDATE_PAYMENT_CARD_FORM_INFO,
  type MyCardsAction,
  RESET_CARD_INFO,
  SAVE_CARD_TO_SAFE,
  SAVE_CARD_TO_SAFE_FAILED,
  SAVE_CARD_TO_SAFE_SUCCESS,
  SET_CARD_INFO,
} from './actions';

/**
 * `cards` and `card` are independent: changing the card shown doesn't touch the list.
 */
export interface MyCardsState {
  readonly cards: {
    readonly isLoading: boolean;
    readonly hasFailed: boolean;
    /** The provisional card comes first, if there is one. */
    readonly list: readonly SavedCard[];
  };
  /** The card being added or shown. */
  readonly card: Required<SavedCard> & {
    readonly isSavingToSafe: boolean;
    readonly isDeletingFromSafe: boolean;
    /** The request for the kind of card is running. */
    readonly isBeingIdentified: boolean;
    /** The card isn't accepted. */
    readonly isBlackListed: boolean;
    /** These three are reasons why the card can't pay the current purchase. */
    readonly isAnInvalidPaymentOption: boolean;
    readonly hasRestrictedPaymentProperties: boolean;
    readonly isAnIncompatiblePaymentOption: boolean;
  };
}

declare module '@/core/state' {
  interface RootState {
    myCards: MyCardsState;
  }
}

/**
 * Also serves as the base to which the reducers return, so a new flag needs its resting value
 * here.
 */
const initial: MyCardsState = {
  cards: { isLoading: false, hasFailed: false, list: [] },
  card: {
    information: {},
    attributes: emptyAttributes,
    data: {},
    isSavingToSafe: false,
    isDeletingFromSafe: false,
    isBeingIdentified: false,
    isBlackListed: false,
    isAnInvalidPaymentOption: false,
    hasRestrictedPaymentProperties: false,
    isAnIncompatiblePaymentOption: false,
  },
};

function cardsReducer(cards: MyCardsState['cards'], action: MyCardsAction): MyCardsState['cards'] {
  switch (action.type) {
    case FETCH_CARDS_FROM_SAFE:
      // Starting from the initial value empties the list and clears an earlier failure, so old
      // cards aren't shown while the new ones load.
      return { ...initial.cards, isLoading: true };
    case FETCH_CARDS_FROM_SAFE_SUCCESS:
      return { ...initial.cards, list: action.payload };
    case FETCH_CARDS_FROM_SAFE_FAILED:
      return { ...initial.cards, hasFailed: true };
    case DELETE_CARD_FROM_SAFE_SUCCESS:
      // Removes the card locally, without fetching the list again. The payload is the deleted
      // token's id.
      return { ...cards, list: cards.list.filter(({ data }) => data.tokenId !== action.payload) };
    default:
      return cards;
  }
}

/**
 * Cases that spread `card` keep what was entered; cases that spread `initial.card` discard it.
 */
function cardReducer(card: MyCardsState['card'], action: MyCardsAction): MyCardsState['card'] {
  switch (action.type) {
    case SAVE_CARD_TO_SAFE:
      return { ...card, isSavingToSafe: true };
    // Clears the card number at once. The button stays busy until the form has closed, which resets the rest.
    case SAVE_CARD_TO_SAFE_SUCCESS:
      return { ...card, attributes: emptyAttributes };
    case SAVE_CARD_TO_SAFE_FAILED:
      // The attributes stay, so the customer can try again without typing the card in anew.
      return { ...card, isSavingToSafe: false };
    case DELETE_CARD_FROM_SAFE:
      return { ...card, isDeletingFromSafe: true };
    case DELETE_CARD_FROM_SAFE_SUCCESS:
    case DELETE_CARD_FROM_SAFE_FAILED:
      return { ...card, isDeletingFromSafe: false };
    case SET_CARD_INFO:
      // The merge is shallow: an `attributes` object in the payload replaces the whole earlier
      // one, so it must be complete. The flags remain as they were.
      return { ...card, ...action.payload };
    case RESET_CARD_INFO:
      return initial.card;
    case FETCH_CARD_FORM_INFO:
      return { ...card, isBeingIdentified: true };
    case FETCH_CARD_FORM_INFO_SUCCESS:
      // Drops the refusal and busy flags of the previous card, including `isBeingIdentified`.
      return { ...initial.card, ...action.payload };
    case FETCH_CARD_FORM_INFO_FAILED:
      return { ...initial.card, isBlackListed: true };
    case FETCH_CARD_FORM_INFO_UNANSWERED:
      // No response says nothing about the card, so unlike a failure this doesn't mark it as
      // refused.
      return initial.card;
    case INVALIDATE_PAYMENT_CARD_FORM_INFO:
      // The payload holds just the three reasons, so the card's own data is cleared as well.
      return { ...initial.card, ...action.payload };
    default:
      return card;
  }
}

export const MyCardsReducer = (state = initial, action: MyCardsAction): MyCardsState => {
  const cards = cardsReducer(state.cards, action);
  const card = cardReducer(state.card, action);
  // Returning the same object when neither half changed lets subscribers that compare references
  // skip an update.
  return cards === state.cards && card === state.card ? state : { cards, card };
};
