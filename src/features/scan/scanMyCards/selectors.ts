/*
 * Picks the saved cards' slice out of the root state.
 */
import type { RootState } from '@/core/state';

export const selectScanMyCards = ({ scanMyCards }: RootState) => scanMyCards;
