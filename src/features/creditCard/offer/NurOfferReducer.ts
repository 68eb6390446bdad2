import {
  ACQUIRE_CARD,
  ACQUIRE_CARD_FAILURE,
  ACQUIRE_CARD_SUCCESS,
  FETCH_CARDS_INFO,
  FETCH_CARDS_INFO_FAILURE,
  FETCH_CARDS_INFO_SUCCESS,
  FETCH_IMAGES_JOURNEY,
  FETCH_IMAGES_JOURNEY_FAILURE,
  FETCH_IMAGES_JOURNEY_SUCCESS,
  FETCH_JOURNEY,
  FETCH_JOURNEY_FAILURE,
  FETCH_JOURNEY_SUCCESS,
  FETCH_OFFER,
  FETCH_OFFER_FAILURE,
  FETCH_OFFER_SUCCESS,
  type NurOfferAction,
} from './actions';
import type { NurCardInfo, NurJourney, NurJourneyImages, NurOfferStatus } from './CardOffer';

export interface NurOfferState extends NurJourney {
  readonly isLoadingOffer: boolean;
  readonly imagesJourney: NurJourneyImages;
  readonly cardsInfo: readonly NurCardInfo[];
  /** The latest proposal has arrived. */
  readonly hasAcquireSuccess: boolean;
  /** How the latest proposal stands. */
  readonly offer: NurOfferStatus;
}

declare module '@/core/state' {
  interface RootState {
    nurOffer: NurOfferState;
  }
}

const initial: NurOfferState = {
  isLoadingOffer: false,
  offeredVariants: [],
  isPreApproved: false,
  isFirstPurchase: false,
  imagesJourney: {},
  cardsInfo: [],
  hasAcquireSuccess: false,
  offer: {},
  brands: {},
};

export function NurOfferReducer(state = initial, action: NurOfferAction): NurOfferState {
  switch (action.type) {
    case FETCH_JOURNEY:
    case FETCH_OFFER:
    case FETCH_CARDS_INFO:
    case FETCH_IMAGES_JOURNEY:
      return { ...state, isLoadingOffer: true };
    case ACQUIRE_CARD:
      // What became of an earlier proposal says nothing of this one.
      return { ...state, isLoadingOffer: true, hasAcquireSuccess: false, offer: initial.offer };
    case FETCH_JOURNEY_SUCCESS: {
      const { offeredVariants, isPreApproved, isFirstPurchase, brands } = action.payload;
      return { ...state, isLoadingOffer: false, offeredVariants, isPreApproved, isFirstPurchase, brands };
    }
    case FETCH_CARDS_INFO_SUCCESS:
      return { ...state, isLoadingOffer: false, cardsInfo: action.payload.cardsInfo };
    case FETCH_IMAGES_JOURNEY_SUCCESS:
      return { ...state, isLoadingOffer: false, imagesJourney: action.payload.images };
    case FETCH_OFFER_SUCCESS:
      return { ...state, offer: action.payload.offer };
    case ACQUIRE_CARD_SUCCESS:
      return { ...state, isLoadingOffer: false, hasAcquireSuccess: true };
    case ACQUIRE_CARD_FAILURE:
      return { ...state, isLoadingOffer: false, hasAcquireSuccess: false };
    // A list or a picture that fails later doesn't undo a proposal that has arrived.
    case FETCH_JOURNEY_FAILURE:
    case FETCH_OFFER_FAILURE:
    case FETCH_CARDS_INFO_FAILURE:
    case FETCH_IMAGES_JOURNEY_FAILURE:
      return { ...state, isLoadingOffer: false };
    default:
      return state;
  }
}
