/*
 * Hands out the survey's whole state, for saga and screen alike.
 */
import type { RootState } from '@/core/state';

export const selectResearch = (state: RootState) => state.research;
