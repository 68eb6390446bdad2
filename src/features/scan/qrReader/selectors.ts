/*
 * Picks the reader's part of the state for its screen.
 */
import type { RootState } from '@/core/state';

export const selectQrReader = ({ qrReader }: RootState) => qrReader;
