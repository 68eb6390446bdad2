/*
 * Gives the screens and the saga their access to `myCards`.
 */
import type { RootState } from '@/core/state';

export const selectSavedCards = (state: RootState) => state.myCards.cards;
export const selectCard = (state: RootState) => state.myCards.card;
