import type { RootState } from '@/core/state';
import { getPriceRegionCode } from '@/utils/products';

export const selectPriceRegionCode = (state: RootState) => getPriceRegionCode(state.showCase.showcase).priceRegionCode;
