import type { RootState } from '@/core/state';

export const selectIsRedeemingPrize = (state: RootState) => state.prizeRedeem.isRedeemingPrize;
export const selectDoubt = (state: RootState) => state.prizeRedeem.doubt;
