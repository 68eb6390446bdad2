/*
 * Names the events in the life of a saved card: listing, saving, deleting, and identifying a newly
 * typed one. Requests have a start action and actions for their outcomes, by which the reducer
 * switches its flags on and off. Identifying has more outcomes than the others: accepted, not
 * accepted, unanswered, or refused for the current purchase. The reducer's state and the payloads
 * share the `SavedCard` model, so cards pass through unchanged.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { SavedCard } from '@/core/models/SavedCard';

export const FETCH_CARDS_FROM_SAFE = 'CORE_MY_CARDS.FETCH_CARDS_FROM_SAFE';
export const FETCH_CARDS_FROM_SAFE_SUCCESS = 'CORE_MY_CARDS.FETCH_CARDS_FROM_SAFE_SUCCESS';
export const FETCH_CARDS_FROM_SAFE_FAILED = 'CORE_MY_CARDS.FETCH_CARDS_FROM_SAFE_FAILED';
export const SAVE_CARD_TO_SAFE = 'CORE_MY_CARDS.SAVE_CARD_TO_SAFE';
export const SAVE_CARD_TO_SAFE_SUCCESS = 'CORE_MY_CARDS.SAVE_CARD_TO_SAFE_SUCCESS';
export const SAVE_CARD_TO_SAFE_FAILED = 'CORE_MY_CARDS.SAVE_CARD_TO_SAFE_FAILED';
export const DELETE_CARD_FROM_SAFE = 'CORE_MY_CARDS.DELETE_CARD_FROM_SAFE';
export const DELETE_CARD_FROM_SAFE_SUCCESS = 'CORE_MY_CARDS.DELETE_CARD_FROM_SAFE_SUCCESS';
export const DELETE_CARD_FROM_SAFE_FAILED = 'CORE_MY_CARDS.DELETE_CARD_FROM_SAFE_FAILED';
export const SET_CARD_INFO = 'CORE_MY_CARDS.SET_CARD_INFO';
export const RESET_CARD_INFO = 'CORE_MY_CARDS.RESET_CARD_INFO';
export const FETCH_CARD_FORM_INFO = 'CORE_MY_CARDS.FETCH_CARD_FORM_INFO';
export const FETCH_CARD_FORM_INFO_SUCCESS = 'CORE_MY_CARDS.FETCH_CARD_FORM_INFO_SUCCESS';
export const FETCH_CARD_FORM_INFO_FAILED = 'CORE_MY_CARDS.FETCH_CARD_FORM_INFO_FAILED';
export const FETCH_CARD_FORM_INFO_UNANSWERED = 'CORE_MY_CARDS.FETCH_CARD_FORM_INFO_UNANSWERED';
/**
 * The reducer has no case for this type: `isBeingIdentified`, if set, stays on until the answer
 * arrives.
 */
export const VALIDATE_PAYMENT_CARD_FORM_INFO = 'CORE_MY_CARDS.VALIDATE_PAYMENT_CARD_FORM_INFO';
export const INVALIDATE_PAYMENT_CARD_FORM_INFO = 'CORE_MY_CARDS.INVALIDATE_PAYMENT_CARD_FORM_INFO';

/** Fields of a payment option, with the values that the card's option must have. */
type CardRestrictions = Readonly<Record<string, unknown>>;

/**
 * What is needed to identify a card. The restrictions are optional because a card can also be
 * added outside a purchase.
 */
interface CardFormInfo {
  /** Digits only. */
  readonly cardNumber: string;
  readonly cardPaymentPropertiesRestrictions?: CardRestrictions | undefined;
}
/**
 * Here the restrictions are required, as the check is made for a purchase.
 */
interface CardToCheck {
  readonly card: SavedCard;
  readonly cardPaymentPropertiesRestrictions: CardRestrictions;
}

/** Reasons why a purchase can't be paid with the card. */
export interface CardRefusals {
  readonly isAnInvalidPaymentOption?: boolean;
  readonly hasRestrictedPaymentProperties?: boolean;
  readonly isAnIncompatiblePaymentOption?: boolean;
}

export const fetchCardsFromSafe = () => ({ type: FETCH_CARDS_FROM_SAFE }) as const;
/**
 * The payload replaces the whole list and its order is kept, so a provisional card must already be
 * in first place.
 */
export const fetchCardsFromSafeSuccess = (cards: readonly SavedCard[]) =>
  ({ type: FETCH_CARDS_FROM_SAFE_SUCCESS, payload: cards }) as const;
export const fetchCardsFromSafeFailed = () => ({ type: FETCH_CARDS_FROM_SAFE_FAILED }) as const;
/**
 * Carries no card data; the reducer only marks the card in the state as being saved.
 */
export const saveCardToSafe = () => ({ type: SAVE_CARD_TO_SAFE }) as const;
export const saveCardToSafeSuccess = () => ({ type: SAVE_CARD_TO_SAFE_SUCCESS }) as const;
export const saveCardToSafeFailed = () => ({ type: SAVE_CARD_TO_SAFE_FAILED }) as const;
/**
 * `goToPreviousPage` is no concern of the reducer, which ignores this payload and only sets the
 * busy flag.
 */
export const deleteCardFromSafe = (payload: { readonly tokenId: string; readonly goToPreviousPage: boolean }) =>
  ({ type: DELETE_CARD_FROM_SAFE, payload }) as const;
/**
 * Needs the id because the reducer uses it to find the card to remove from the list.
 */
export const deleteCardFromSafeSuccess = (tokenId: string) =>
  ({ type: DELETE_CARD_FROM_SAFE_SUCCESS, payload: tokenId }) as const;
export const deleteCardFromSafeFailed = () => ({ type: DELETE_CARD_FROM_SAFE_FAILED }) as const;
/**
 * Takes a part of a card; top-level fields that are left out keep their present values.
 */
export const setCardInfo = (card: Partial<SavedCard>) => ({ type: SET_CARD_INFO, payload: card }) as const;
/**
 * Returns the card to its initial state, flags included. The list of saved cards stays.
 */
export const resetCardInfo = () => ({ type: RESET_CARD_INFO }) as const;
export const fetchCardFormInfo = (payload: CardFormInfo) => ({ type: FETCH_CARD_FORM_INFO, payload }) as const;
export const fetchCardFormInfoSuccess = (card: SavedCard) =>
  ({ type: FETCH_CARD_FORM_INFO_SUCCESS, payload: card }) as const;
/** Dispatched when the card isn't accepted. */
export const fetchCardFormInfoFailed = () => ({ type: FETCH_CARD_FORM_INFO_FAILED }) as const;
/** Dispatched when the request for the kind of card got no response. */
export const fetchCardFormInfoUnanswered = () => ({ type: FETCH_CARD_FORM_INFO_UNANSWERED }) as const;
/** Asks the checkout about the card. It responds with `fetchCardFormInfoSuccess` or `invalidatePaymentCardFormInfo`. */
export const validatePaymentCardFormInfo = (payload: CardToCheck) =>
  ({ type: VALIDATE_PAYMENT_CARD_FORM_INFO, payload }) as const;
/**
 * Fills in the reasons that weren't given, so the payload has all three as booleans. `{
 * hasRestrictedPaymentProperties: true }` gives false, true, false in the order below.
 */
export const invalidatePaymentCardFormInfo = ({
  isAnInvalidPaymentOption = false,
  hasRestrictedPaymentProperties = false,
  isAnIncompatiblePaymentOption = false,
}: CardRefusals) =>
  ({
    type: INVALIDATE_PAYMENT_CARD_FORM_INFO,
    payload: { isAnInvalidPaymentOption, hasRestrictedPaymentProperties, isAnIncompatiblePaymentOption },
  }) as const;

/**
 * Derived from the exports above, so a creator has to be exported from here for its action to join
 * the union. The import of the module by itself is a type only and doesn't exist at runtime.
 */
export type MyCardsAction = ActionsOf<typeof import('./actions')>;
