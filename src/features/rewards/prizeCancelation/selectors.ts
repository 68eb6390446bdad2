/*
 * Returns the whole cancellation slice, the same object until the reducer changes it.
 */
import type { RootState } from '@/core/state';

export const selectPrizeCancelation = (state: RootState) => state.prizeCancelation;
