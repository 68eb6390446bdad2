import {
  ACQUIRE_CARD,
  ACQUIRE_CARD_FAILURE,
  ACQUIRE_CARD_SUCCESS,
  ACQUIRE_CARD_UNKNOWN,
  CHECK_LAST_PROPOSAL,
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
  /** Whether the proposal is being sent. Other requests don't reset this. */
  readonly isAcquiring: boolean;
  /** Whether the journey was fetched since the app started, even if there is none. */
  readonly isJourneyKnown: boolean;
  /** Whether fetching the journey or the offered cards has failed. */
  readonly hasLoadFailed: boolean;
  readonly imagesJourney: NurJourneyImages;
  readonly cardsInfo: readonly NurCardInfo[];
  /** Whether the cards were fetched since the app started, even if there are none. */
  readonly areCardsKnown: boolean;
  /** Whether the latest proposal has arrived. */
  readonly hasAcquireSuccess: boolean;
  /** Whether nobody knows if the latest proposal has arrived. */
  readonly isAcquireUnknown: boolean;
  /** Status of the latest proposal. */
  readonly offer: NurOfferStatus;
  /** Whether the status was requested since the proposal arrived, even if that failed. */
  readonly isStatusKnown: boolean;
}

declare module '@/core/state' {
  interface RootState {
    nurOffer: NurOfferState;
  }
}

const initial: NurOfferState = {
  isLoadingOffer: false,
  isAcquiring: false,
  isJourneyKnown: false,
  hasLoadFailed: false,
  offeredVariants: [],
  isPreApproved: false,
  isFirstPurchase: false,
  imagesJourney: {},
  cardsInfo: [],
  areCardsKnown: false,
  hasAcquireSuccess: false,
  isAcquireUnknown: false,
  offer: {},
  isStatusKnown: false,
  brands: {},
};

export function NurOfferReducer(state = initial, action: NurOfferAction): NurOfferState {
  switch (action.type) {
    case FETCH_JOURNEY:
    case FETCH_CARDS_INFO:
      return { ...state, isLoadingOffer: true, hasLoadFailed: false };
    case FETCH_OFFER:
    case FETCH_IMAGES_JOURNEY:
      return { ...state, isLoadingOffer: true };
    case ACQUIRE_CARD: {
      // The result of an earlier proposal says nothing about this one.
      const { offer, isStatusKnown, hasAcquireSuccess } = initial;
      return { ...state, isLoadingOffer: true, isAcquiring: true, offer, isStatusKnown, hasAcquireSuccess };
    }
    case FETCH_JOURNEY_SUCCESS: {
      const { offeredVariants, isPreApproved, isFirstPurchase, brands } = action.payload;
      const journey = { offeredVariants, isPreApproved, isFirstPurchase, brands };
      return { ...state, ...journey, isLoadingOffer: false, isJourneyKnown: true };
    }
    case FETCH_CARDS_INFO_SUCCESS:
      return { ...state, isLoadingOffer: false, cardsInfo: action.payload.cardsInfo, areCardsKnown: true };
    case FETCH_IMAGES_JOURNEY_SUCCESS:
      return { ...state, isLoadingOffer: false, imagesJourney: action.payload.images };
    case FETCH_OFFER_SUCCESS:
      return { ...state, offer: action.payload.offer, isStatusKnown: true };
    case CHECK_LAST_PROPOSAL:
      return { ...state, isAcquiring: true };
    case ACQUIRE_CARD_SUCCESS:
    case ACQUIRE_CARD_FAILURE:
    case ACQUIRE_CARD_UNKNOWN:
      return {
        ...state,
        isLoadingOffer: false,
        isAcquiring: false,
        hasAcquireSuccess: action.type === ACQUIRE_CARD_SUCCESS,
        isAcquireUnknown: action.type === ACQUIRE_CARD_UNKNOWN,
      };
    // These failures don't undo a proposal that has arrived.
    case FETCH_JOURNEY_FAILURE:
    case FETCH_CARDS_INFO_FAILURE:
      return { ...state, isLoadingOffer: false, hasLoadFailed: true };
    case FETCH_OFFER_FAILURE:
      return { ...state, isLoadingOffer: false, isStatusKnown: true };
    case FETCH_IMAGES_JOURNEY_FAILURE:
      return { ...state, isLoadingOffer: false };
    default:
      return state;
  }
}
