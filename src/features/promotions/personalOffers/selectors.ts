import type { RootState } from '@/core/state';
import { selectShopOffers } from '@/features/promotions/shopOffers/selectors';
import type { StyleVariable } from '@/theme/styleVariables';

/** Cache times and banners of the offers, from the settings file. */
interface GuidedPurchaseSettings {
  /** Cache times in milliseconds. The default is ten minutes. */
  readonly cache?: {
    readonly promotionsSummary?: number;
    readonly categoryPromotions?: number;
    readonly categoriesSummary?: number;
  };
  /** Replaces the numbers of offers. */
  readonly totalizer?: OfferBanner;
  /** Replaces the categories on the loyalty home. */
  readonly summary?: OfferBanner;
  /** Overrides name and colour of the leaflet's offers. */
  readonly offerCard?: { readonly active?: boolean; readonly color?: StyleVariable; readonly title?: string };
  readonly [field: string]: unknown;
}
interface OfferBanner {
  readonly bannerActive?: boolean;
  readonly bannerUrl?: string;
}

declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly guidedPurchase?: GuidedPurchaseSettings;
  }
}

const NONE: GuidedPurchaseSettings = {};

export const selectGuidedPurchase = (state: RootState) => state.guidedPurchase;
export const selectGuidedPurchaseSettings = ({ appSettings }: RootState) =>
  appSettings.settings?.guidedPurchase ?? NONE;

export const isBannerShown = (banner?: OfferBanner) => !!banner?.bannerActive && !!banner.bannerUrl;

/** Slice with the offer whose details are open. */
export const selectOfferDetail = (state: RootState, isInShop: boolean) =>
  isInShop ? selectShopOffers(state) : state.guidedPurchaseFidelity;
