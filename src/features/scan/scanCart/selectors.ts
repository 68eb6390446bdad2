import type { RootState } from '@/core/state';

export const selectScanCart = ({ scanCart }: RootState) => scanCart.actual;
export const selectScanBasketGroup = ({ scanCart }: RootState) => scanCart.basketGroupInfo;
