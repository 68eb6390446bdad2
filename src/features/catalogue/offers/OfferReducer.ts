/*
 * Describes the offer list for the shared paged list code: which action types drive it, which
 * fields of the slice it fills and how to read its payloads. The reducer is built from this
 * description here, and loadOffersSaga spreads the same object into its saga, so both agree on
 * types and fields.
 */
import { type LoadedPage, pagedListReducer } from '@/features/catalogue/products/pagedList';

import {
  ACTION_CLEAN_DATA,
  ACTION_HAS_LOADED_ALL_OFFERS,
  ACTION_LOAD_OFFER,
  ACTION_LOAD_OFFER_FAILED,
  ACTION_LOAD_OFFER_SUCCESS,
  type loadOffers,
  type loadOffersSuccess,
} from './actions';

interface OffersState {
  readonly offer: LoadedPage['products'];
  readonly filters: LoadedPage['filters'];
  /**
   * Pages count from 0, so this is 0 once the first page has arrived.
   */
  readonly lastFetchedPageOffer: number;
  readonly isFetchingMoreOffers: boolean;
  readonly hasLoadedAllOffers: boolean;
}

declare module '@/core/state' {
  interface RootState {
    offers: OffersState;
  }
}

/** All shops have offers and share this slice. */
export const offerList = {
  types: {
    load: ACTION_LOAD_OFFER,
    loaded: ACTION_LOAD_OFFER_SUCCESS,
    failed: ACTION_LOAD_OFFER_FAILED,
    complete: ACTION_HAS_LOADED_ALL_OFFERS,
    clean: ACTION_CLEAN_DATA,
  },
  fields: {
    products: 'offer',
    lastPage: 'lastFetchedPageOffer',
    isFetching: 'isFetchingMoreOffers',
    isComplete: 'hasLoadedAllOffers',
  },
  // Translates the short payload names of loadOffers into those of the shared list.
  requestOf: ({ payload: { url, pag, qnt, filt } }: ReturnType<typeof loadOffers>) => ({
    url,
    lastPage: pag,
    quantity: qnt,
    sort: filt,
  }),
  // The cast holds only for ACTION_LOAD_OFFER_SUCCESS, whose payload names its products offers.
  pageOf(action: object) {
    const { offers, filters } = (action as ReturnType<typeof loadOffersSuccess>).payload;
    return { products: offers, filters };
  },
} as const;

export const OfferReducer = pagedListReducer<OffersState, ReturnType<typeof loadOffers>>(offerList);
