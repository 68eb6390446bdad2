import { appendProducts } from '@/features/catalogue/products/appendProducts';
import type { CategoryProduct } from '@/models/CategoryProduct';
import type { FilterSection } from '@/models/FilterSection';

import {
  ACTION_CLEAN_DATA,
  ACTION_HAS_LOADED_ALL_OFFERS,
  ACTION_LOAD_OFFER,
  ACTION_LOAD_OFFER_FAILED,
  ACTION_LOAD_OFFER_SUCCESS,
  type OfferAction,
} from './actions';

export interface OffersState {
  /** The pages so far. */
  readonly offer: readonly CategoryProduct[];
  readonly filters: readonly FilterSection[];
  /** Counted from 0; -1 before the first. */
  readonly lastFetchedPageOffer: number;
  readonly isFetchingMoreOffers: boolean;
  readonly hasLoadedAllOffers: boolean;
}

declare module '@/core/state' {
  interface RootState {
    offers: OffersState;
  }
}

const initial: OffersState = {
  offer: [],
  filters: [],
  lastFetchedPageOffer: -1,
  isFetchingMoreOffers: false,
  hasLoadedAllOffers: false,
};

export function OfferReducer(state = initial, action: OfferAction): OffersState {
  switch (action.type) {
    case ACTION_LOAD_OFFER: {
      const isFirstPage = (action.payload.pag ?? -1) < 0;
      // Another store, open in its tab, may have left its own.
      return { ...(isFirstPage ? initial : state), isFetchingMoreOffers: true };
    }
    case ACTION_LOAD_OFFER_SUCCESS:
      return {
        ...state,
        offer: appendProducts(state.offer, action.payload.offers),
        filters: action.payload.filters,
        lastFetchedPageOffer: state.lastFetchedPageOffer + 1,
        isFetchingMoreOffers: false,
      };
    case ACTION_LOAD_OFFER_FAILED:
      return { ...state, isFetchingMoreOffers: false };
    case ACTION_HAS_LOADED_ALL_OFFERS:
      return { ...state, hasLoadedAllOffers: true };
    case ACTION_CLEAN_DATA:
      return initial;
    default:
      return state;
  }
}
