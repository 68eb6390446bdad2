/*
 * Connects the offer's actions with the sagas that handle them, and picks the page that
 * `CHECK_FLOW_USER` leads to. Loading uses `takeLatest`, where a new action replaces the running
 * request; `takeLeading` ignores further actions until the running one is done. The watchers see
 * only actions dispatched after `nurOfferSaga` has started.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import { ZOVNurJourneyEnum } from '@/core/enums/ZOVNurJourneyEnum';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { pushToNurPreApproved } from '@/core/navigation/fidelityStack';
import { watchScreen } from '@/core/navigation/navigate';
import { pushToWebView } from '@/core/navigation/openPage';
import { guarded } from '@/core/saga';

import {
  ACQUIRE_CARD,
  ACQUIRE_CARD_SUCCESS,
  acquireCardFailure,
  acquireCardUnknown,
  CHECK_FLOW_USER,
  CHECK_LAST_PROPOSAL,
  FETCH_CARDS_INFO,
  FETCH_IMAGES_JOURNEY,
  FETCH_JOURNEY,
  FETCH_OFFER,
  fetchCardsInfoFailure,
  fetchCardsInfoSuccess,
} from './actions';
import { cardPage } from './cardPage';
import { fetchAndStoreJourney, loadImages } from './journeySaga';
import { NurService } from './NurService';
import { fetchAndStoreOffer, handleAcquireCard, handleCheckLastProposal, handleProposalSent } from './proposalSaga';

const service = new NurService();

function* handleFetchCardsInfo() {
  const { cards } = requireValue(yield* call([service, service.getInfoCards]), 'content');
  yield* put(fetchCardsInfoSuccess(requireValue(cards, 'cards')));
}

/**
 * Needs both a pre-approval and an active campaign. A failed request counts as no, which leads to
 * the public page, but the end of the session is passed on.
 */
async function canSendProposal() {
  try {
    // Requested at the same time, but only pre-approved customers wait for it.
    const images = service.getImagesJourney(ZOVNurJourneyEnum.PRE_APPROVED);
    // Without a pre-approval nobody awaits `images`, and its failure would become an unhandled
    // rejection. The `await` below still receives the error.
    images.catch(() => {});
    return !!(await service.getJourney())?.isPreApproved && !!(await images)?.isActive;
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    return false;
  }
}

function* handleCheckFlowUser() {
  // Must come before the requests, so that a customer who has left the screen in the meantime
  // isn't taken to another page.
  const isStillShown = watchScreen();
  const hasOffer = yield* call(canSendProposal);
  if (!isStillShown()) return;
  if (hasOffer) yield* call(pushToNurPreApproved);
  else yield* call(pushToWebView, cardPage(), 'nur-webview:title');
}

export function* nurOfferSaga() {
  yield* takeLatest(FETCH_JOURNEY, fetchAndStoreJourney);
  yield* takeLatest(FETCH_IMAGES_JOURNEY, loadImages);
  yield* takeLatest(FETCH_CARDS_INFO, guarded(handleFetchCardsInfo, fetchCardsInfoFailure));
  yield* takeLatest(FETCH_OFFER, fetchAndStoreOffer);
  // A second press must not restart the request.
  yield* takeLeading(CHECK_FLOW_USER, guarded(handleCheckFlowUser));
  // One proposal at a time. The steps after it have their own watcher, so that they don't block the next proposal.
  yield* takeLeading(ACQUIRE_CARD, guarded(handleAcquireCard, acquireCardFailure));
  yield* takeLeading(CHECK_LAST_PROPOSAL, guarded(handleCheckLastProposal, acquireCardUnknown));
  // Another success during the wait in `handleProposalSent` cancels the former run and starts the
  // wait anew.
  yield* takeLatest(ACQUIRE_CARD_SUCCESS, guarded(handleProposalSent));
}
