/*
 * Keeps the saved cards, the card and security code chosen for payment, and the progress of
 * loading, saving and deleting. Saving or deleting doesn't edit the list here: it only moves a
 * flag, and the saga requests the list again after a success. Selecting a card and entering its
 * code are separate actions that don't affect each other.
 */
import type { SafeCard } from '@/core/models/SafeCard';

import {
  DELETE_CARD,
  DELETE_CARD_FAILED,
  DELETE_CARD_SUCCESS,
  GET_MY_CARDS,
  GET_MY_CARDS_ON_FAILED,
  GET_MY_CARDS_ON_SUCCESS,
  RESET_SECURITY_CODE,
  SAVE_CARD,
  SAVE_CARD_FAILED,
  SAVE_CARD_SUCCESS,
  SAVE_SECURITY_CODE,
  SAVE_SELECTED_CARD,
  type ScanMyCardsAction,
} from './actions';

export interface ScanMyCardsState {
  readonly cards: readonly SafeCard[];
  /** The card to pay with. Neither it nor its code is persisted. */
  readonly card?: SafeCard;
  /**
   * Empty until a code is entered and after a reset.
   */
  readonly securityCode: string;
  /**
   * One flag for both operations: it rises with either request and falls with any of their four
   * outcomes.
   */
  readonly isSavingOrDeletingCard: boolean;
  readonly isLoadingCards: boolean;
  /** Same as `isLoadingCards`. */
  readonly isCardLoading: boolean;
  /** `cards` is empty because they couldn't be loaded. */
  readonly hasFailed: boolean;
}

declare module '@/core/state' {
  interface RootState {
    scanMyCards: ScanMyCardsState;
  }
}

const initial: ScanMyCardsState = {
  cards: [],
  securityCode: '',
  isSavingOrDeletingCard: false,
  isLoadingCards: false,
  isCardLoading: false,
  hasFailed: false,
};

/**
 * Sets the two loading flags together, which keeps them equal.
 */
const loading = (isLoading: boolean) => ({ isLoadingCards: isLoading, isCardLoading: isLoading });

export function MyCardsReducer(state = initial, action: ScanMyCardsAction): ScanMyCardsState {
  switch (action.type) {
    case GET_MY_CARDS:
      // The cards and `hasFailed` keep their values during a reload, so the list needn't vanish
      // meanwhile.
      return { ...state, ...loading(true) };
    case GET_MY_CARDS_ON_SUCCESS:
      return { ...state, ...loading(false), cards: action.payload, hasFailed: false };
    case GET_MY_CARDS_ON_FAILED:
      // Drops the earlier cards, so `hasFailed` tells an empty list after an error from a customer
      // without cards.
      return { ...state, ...loading(false), cards: [], hasFailed: true };
    case SAVE_SELECTED_CARD:
      return { ...state, card: action.payload };
    case SAVE_SECURITY_CODE:
      return { ...state, securityCode: action.payload };
    case RESET_SECURITY_CODE:
      // Clears only the code; the selected card stays.
      return { ...state, securityCode: '' };
    case SAVE_CARD:
    case DELETE_CARD:
      return { ...state, isSavingOrDeletingCard: true };
    case SAVE_CARD_SUCCESS:
    case SAVE_CARD_FAILED:
    case DELETE_CARD_SUCCESS:
    case DELETE_CARD_FAILED:
      return { ...state, isSavingOrDeletingCard: false };
    default:
      return state;
  }
}
