/*
 * Gives components and sagas the whole confirmation-code slice.
 */
import type { RootState } from '@/core/state';

export const selectConfirmationCode = (state: RootState) => state.confirmationCode;
