/*
 * Returns the whole slice, which is replaced whenever a field changes.
 */
import type { RootState } from '@/core/state';

export const selectStamps = (state: RootState) => state.stamps;
