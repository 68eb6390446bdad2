import type { RootState } from '@/core/state';
import { selectShopOffers } from '@/features/promotions/shopOffers/selectors';
import type { StyleVariable } from '@/theme/styleVariables';

/** How long offers stay fresh, and what stands in their place, by the settings file. */
interface GuidedPurchaseSettings {
  /** In milliseconds; ten minutes where nothing is said. */
  readonly cache?: {
    readonly promotionsSummary?: number;
    readonly categoryPromotions?: number;
    readonly categoriesSummary?: number;
  };
  /** A banner in place of the numbers of offers. */
  readonly totalizer?: OfferBanner;
  /** A banner in place of the categories on the loyalty home. */
  readonly summary?: OfferBanner;
  /** Another name and colour for the leaflet's offers. */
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

/** The slice behind an offer's detail. */
export const selectOfferDetail = (state: RootState, isInShop: boolean) =>
  isInShop ? selectShopOffers(state) : state.guidedPurchaseFidelity;
