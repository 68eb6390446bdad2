import type { CategoryProduct } from '@/core/models/CategoryProduct';
import type { FilterSection } from '@/core/models/FilterSection';

export const ACTION_LOAD_OFFER = 'OFFER.LOAD_OFFER';
export const ACTION_LOAD_OFFER_SUCCESS = 'OFFER.LOAD_OFFER_SUCCESS';
export const ACTION_LOAD_OFFER_FAILED = 'OFFER.LOAD_OFFER_FAILED';
export const ACTION_HAS_LOADED_ALL_OFFERS = 'OFFER.HAS_LOADED_ALL_OFFERS';
export const ACTION_CLEAN_DATA = 'OFFER.CLEAN_DATA';

interface OffersPage {
  readonly offers: readonly CategoryProduct[];
  readonly filters: readonly FilterSection[];
}

/**
 * Loads the page after `pag`, or the first page without one. The query of `url` filters the list; `qnt` is the page
 * size and `filt` a sort value.
 */
export const loadOffers = (url?: string | null, pag?: number | null, qnt?: number | null, filt?: string | null) =>
  ({ type: ACTION_LOAD_OFFER, payload: { url, pag, qnt, filt } }) as const;
export const loadOffersSuccess = ({ offers, filters }: OffersPage) =>
  ({ type: ACTION_LOAD_OFFER_SUCCESS, payload: { offers, filters } }) as const;
export const loadOffersFailed = (error: unknown) => ({ type: ACTION_LOAD_OFFER_FAILED, payload: error }) as const;
export const hasLoadedAllOffers = () => ({ type: ACTION_HAS_LOADED_ALL_OFFERS }) as const;
export const cleanData = () => ({ type: ACTION_CLEAN_DATA }) as const;
