/*
 * Reads the running store variant from the `ecomCore` slice.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { RootState } from '@/core/state';

/** The store variant that runs. */
export const selectCurrentRunning = (state: RootState) => state.ecomCore.currentRunning;

/**
 * Only null and undefined fall back to the grocery store.
 */
export const selectRunning = ({ ecomCore }: RootState) => ecomCore.currentRunning ?? ZOVEcomTypeEnum.STORE;
