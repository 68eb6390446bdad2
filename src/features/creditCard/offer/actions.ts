/*
 * Defines the messages between the screens, the sagas and the reducer of the card offer. A loading
 * request is answered by its own success or failure, which the reducer stores in `nurOffer`.
 * Sending a proposal has a third result, unknown, and looking for a lost proposal ends with one of
 * the same three.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { ZOVNurJourneyEnum } from '@/core/enums/ZOVNurJourneyEnum';

import type { NurProposalData } from '../proposal/NurProposalData';
import type { NurCardInfo, NurJourney, NurJourneyImages, NurOfferStatus } from './CardOffer';
import { toAcquireRequest } from './NurAcquireRequest';

export const FETCH_JOURNEY = 'NUR_OFFER.FETCH_JOURNEY';
export const FETCH_JOURNEY_SUCCESS = 'NUR_OFFER.FETCH_JOURNEY_SUCCESS';
export const FETCH_JOURNEY_FAILURE = 'NUR_OFFER.FETCH_JOURNEY_FAILURE';
export const FETCH_OFFER = 'NUR_OFFER.FETCH_OFFER';
export const FETCH_OFFER_SUCCESS = 'NUR_OFFER.FETCH_OFFER_SUCCESS';
export const FETCH_OFFER_FAILURE = 'NUR_OFFER.FETCH_OFFER_FAILURE';
export const FETCH_CARDS_INFO = 'NUR_OFFER.FETCH_CARDS_INFO';
export const FETCH_CARDS_INFO_SUCCESS = 'NUR_OFFER.FETCH_CARDS_INFO_SUCCESS';
export const FETCH_CARDS_INFO_FAILURE = 'NUR_OFFER.FETCH_CARDS_INFO_FAILURE';
export const FETCH_IMAGES_JOURNEY = 'NUR_OFFER.FETCH_IMAGES_JOURNEY';
export const FETCH_IMAGES_JOURNEY_SUCCESS = 'NUR_OFFER.FETCH_IMAGES_JOURNEY_SUCCESS';
export const FETCH_IMAGES_JOURNEY_FAILURE = 'NUR_OFFER.FETCH_IMAGES_JOURNEY_FAILURE';
/**
 * The reducer has no case for this, so it changes no state by itself.
 */
export const CHECK_FLOW_USER = 'NUR_OFFER.CHECK_FLOW_USER';
export const ACQUIRE_CARD = 'NUR_OFFER.ACQUIRE_CARD';
export const ACQUIRE_CARD_SUCCESS = 'NUR_OFFER.ACQUIRE_CARD_SUCCESS';
export const ACQUIRE_CARD_FAILURE = 'NUR_OFFER.ACQUIRE_CARD_FAILURE';
/**
 * Kept apart from a failure: after that the proposal can be sent again, while here it has to be
 * looked up first.
 */
export const ACQUIRE_CARD_UNKNOWN = 'NUR_OFFER.ACQUIRE_CARD_UNKNOWN';
/**
 * Marks the proposal as being sent, but unlike `ACQUIRE_CARD` keeps the status and result stored
 * so far.
 */
export const CHECK_LAST_PROPOSAL = 'NUR_OFFER.CHECK_LAST_PROPOSAL';

/** Loads the customer's offer of the credit card, which the banners show. */
export const fetchJourney = () => ({ type: FETCH_JOURNEY }) as const;
/**
 * The payload is the journey itself, not wrapped in a field as in the other successes.
 */
export const fetchJourneySuccess = (journey: NurJourney) =>
  ({ type: FETCH_JOURNEY_SUCCESS, payload: journey }) as const;
export const fetchJourneyFailure = () => ({ type: FETCH_JOURNEY_FAILURE }) as const;

/** Loads the status of the latest proposal. */
export const fetchOffer = () => ({ type: FETCH_OFFER }) as const;
export const fetchOfferSuccess = (offer: NurOfferStatus) =>
  ({ type: FETCH_OFFER_SUCCESS, payload: { offer } }) as const;
/**
 * The reducer counts the status as known even so and keeps the `offer` it has.
 */
export const fetchOfferFailure = () => ({ type: FETCH_OFFER_FAILURE }) as const;

export const fetchCardsInfo = () => ({ type: FETCH_CARDS_INFO }) as const;
/**
 * An empty list is a valid result; `areCardsKnown` tells it from cards that were never fetched.
 */
export const fetchCardsInfoSuccess = (cardsInfo: readonly NurCardInfo[]) =>
  ({ type: FETCH_CARDS_INFO_SUCCESS, payload: { cardsInfo } }) as const;
export const fetchCardsInfoFailure = () => ({ type: FETCH_CARDS_INFO_FAILURE }) as const;

export const fetchImagesJourney = (journey: ZOVNurJourneyEnum) =>
  ({ type: FETCH_IMAGES_JOURNEY, payload: { journey } }) as const;
export const fetchImagesJourneySuccess = (images: NurJourneyImages) =>
  ({ type: FETCH_IMAGES_JOURNEY_SUCCESS, payload: { images } }) as const;
/**
 * Doesn't set `hasLoadFailed`, since the offer counts without its pictures.
 */
export const fetchImagesJourneyFailure = () => ({ type: FETCH_IMAGES_JOURNEY_FAILURE }) as const;

/** Opens the screen for the customer's stage on the way to the card. */
export const checkFlowUserToFastMenu = () => ({ type: CHECK_FLOW_USER }) as const;

/** Sends a proposal for a card. */
export const acquireCard = (proposal: NurProposalData) =>
  ({ type: ACQUIRE_CARD, payload: toAcquireRequest(proposal) }) as const;
/**
 * Says only that the proposal has arrived. The decision comes later, with the status.
 */
export const acquireCardSuccess = () => ({ type: ACQUIRE_CARD_SUCCESS }) as const;
export const acquireCardFailure = () => ({ type: ACQUIRE_CARD_FAILURE }) as const;
/** Dispatched when nobody knows whether the proposal has arrived. */
export const acquireCardUnknown = () => ({ type: ACQUIRE_CARD_UNKNOWN }) as const;
/** Looks for a proposal whose response was lost, without sending it again. */
export const checkLastProposal = () => ({ type: CHECK_LAST_PROPOSAL }) as const;

/**
 * Derived from the creators of this module, so a new one needs no entry here, only a case in the
 * reducer if it changes state.
 */
export type NurOfferAction = ActionsOf<typeof import('./actions')>;
