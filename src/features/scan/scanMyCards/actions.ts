/*
 * Defines the action types and creators for saved cards: loading, saving, deleting and choosing
 * one to pay with. Each of the first three is a request followed by a success or a failure, which
 * the saga dispatches. The choice of a card and its security code go straight to the reducer.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { SafeCard } from '@/core/models/SafeCard';
import type { CardToSave } from '@/features/checkout/myCards/LegacyMyCardsService';

/**
 * The generic parameter and `as const` keep the literal type: `typeOf('SAVE_CARD')` has the type
 * "MY_CARDS.SAVE_CARD", not `string`. Without that, a `switch` on the type couldn't narrow the
 * payload.
 */
const typeOf = <Name extends string>(name: Name) => `MY_CARDS.${name}` as const;

export const GET_MY_CARDS = typeOf('GET_MY_CARDS');
export const GET_MY_CARDS_ON_SUCCESS = typeOf('GET_MY_CARDS_ON_SUCCESS');
export const GET_MY_CARDS_ON_FAILED = typeOf('GET_MY_CARDS_ON_FAILED');
/**
 * Both a save and a delete lead to a fresh GET_MY_CARDS after their success.
 */
export const SAVE_CARD = typeOf('SAVE_CARD');
export const SAVE_CARD_SUCCESS = typeOf('SAVE_CARD_SUCCESS');
export const SAVE_CARD_FAILED = typeOf('SAVE_CARD_FAILED');
export const DELETE_CARD = typeOf('DELETE_CARD');
export const DELETE_CARD_SUCCESS = typeOf('DELETE_CARD_SUCCESS');
export const DELETE_CARD_FAILED = typeOf('DELETE_CARD_FAILED');
export const SAVE_SELECTED_CARD = typeOf('SAVE_SELECTED_CARD');
export const SAVE_SECURITY_CODE = typeOf('SAVE_SECURITY_CODE');
export const RESET_SECURITY_CODE = typeOf('RESET_SECURITY_CODE');

export const getMyCards = () => ({ type: GET_MY_CARDS }) as const;
/**
 * Replaces the whole list; it isn't merged with the cards already in the state.
 */
export const getMyCardsOnSuccess = (cards: readonly SafeCard[]) =>
  ({ type: GET_MY_CARDS_ON_SUCCESS, payload: cards }) as const;
export const getMyCardsOnFailed = () => ({ type: GET_MY_CARDS_ON_FAILED }) as const;
export const saveCard = (card: CardToSave) => ({ type: SAVE_CARD, payload: card }) as const;
/**
 * The payload is optional here and in the failure actions below. The reducer doesn't read it, and
 * the saga passes none.
 */
export const saveCardSuccess = (value?: unknown) => ({ type: SAVE_CARD_SUCCESS, payload: value }) as const;
export const saveCardFailed = (value?: unknown) => ({ type: SAVE_CARD_FAILED, payload: value }) as const;
/**
 * Identifies the card by its token, not by its number.
 */
export const deleteCard = (tokenId: string) => ({ type: DELETE_CARD, payload: tokenId }) as const;
export const deleteCardSuccess = () => ({ type: DELETE_CARD_SUCCESS }) as const;
export const deleteCardFailed = (value?: unknown) => ({ type: DELETE_CARD_FAILED, payload: value }) as const;
/** Selects the card to pay with. */
export const saveSelectedCard = (card: SafeCard) => ({ type: SAVE_SELECTED_CARD, payload: card }) as const;
export const saveSecurityCode = (code: string) => ({ type: SAVE_SECURITY_CODE, payload: code }) as const;
export const resetSecurityCode = () => ({ type: RESET_SECURITY_CODE }) as const;

/**
 * Derived from this module's own exports, so a new creator needn't be listed by hand.
 */
export type ScanMyCardsAction = ActionsOf<typeof import('./actions')>;
