/*
 * Reads the region code that getPriceRegionCode picks from the stored regions.
 */
import { getPriceRegionCode } from '@/core/models/products';
import type { RootState } from '@/core/state';

export const selectPriceRegionCode = (state: RootState) => getPriceRegionCode(state.showCase.showcase).priceRegionCode;
