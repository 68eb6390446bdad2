/*
 * Reads the wallet state and the cashback settings out of the root state. Settings can be missing
 * at each level, so the selectors for them go through settingsOf, which puts an empty object in
 * place of missing ones, and some add a fallback of their own.
 */
import { ZOVFeaturesEnum } from '@/core/enums/ZOVFeaturesEnum';
import type { RootState } from '@/core/state';

interface InfoBlock {
  readonly title?: string;
  readonly body: string;
}

declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly cashback?: {
      readonly info?: { readonly summary?: string; readonly knowMore?: readonly InfoBlock[] };
      /** Maximum wait for a voucher, in milliseconds. */
      readonly redeem?: { readonly timeout?: number };
    };
    readonly images?: { readonly myPrizes?: { readonly wallet?: { readonly partnerBanner?: string } } };
  }
}

const settingsOf = ({ appSettings }: RootState) => appSettings.settings ?? {};
/**
 * One shared array, so that selectCashbackInfo returns the same reference each time the blocks are
 * missing. A new [] per call would look like a change to code that compares by reference.
 */
const noBlocks: readonly InfoBlock[] = [];

export const selectWallet = (state: RootState) => state.wallet;
export const selectCashbackSummary = (state: RootState) => settingsOf(state).cashback?.info?.summary;
export const selectCashbackInfo = (state: RootState) => settingsOf(state).cashback?.info?.knowMore ?? noBlocks;
export const selectPartnerBanner = (state: RootState) => settingsOf(state).images?.myPrizes?.wallet?.partnerBanner;

const USUAL_TIMEOUT_MS = 15_000;
export function selectRedeemTimeout(state: RootState) {
  const timeoutMs = settingsOf(state).cashback?.redeem?.timeout;
  return typeof timeoutMs === 'number' ? timeoutMs : USUAL_TIMEOUT_MS;
}

/** During the beta only selected customers have cashback. */
export function selectHasCashback(state: RootState) {
  const feature = settingsOf(state).features?.cashback;
  // isBeta must be exactly false to open cashback to everyone: an active feature whose isBeta is
  // undefined still needs CASHBACK among the customer's betaFeatures.
  return !!feature?.isActive && (feature.isBeta === false || !!state.betaFeatures?.includes(ZOVFeaturesEnum.CASHBACK));
}
