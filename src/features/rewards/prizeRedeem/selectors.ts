/*
 * Tells components whether a redeem is running.
 */
import type { RootState } from '@/core/state';

export const selectIsRedeemingPrize = (state: RootState) => state.prizeRedeem.isRedeemingPrize;
