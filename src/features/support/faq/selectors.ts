/*
 * Hands out the whole questions slice, as FAQReducer returns it.
 */
import type { RootState } from '@/core/state';

export const selectFaq = (state: RootState) => state.faq;
