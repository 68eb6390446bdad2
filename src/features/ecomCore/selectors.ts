import type { RootState } from '@/core/state';

/** The store variant that runs. */
export const selectCurrentRunning = (state: RootState) => state.ecomCore.currentRunning;
