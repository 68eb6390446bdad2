/*
 * Brings the customer's journey and the pictures that match it into the state.
 * `fetchAndStoreJourney` gets the journey from the cache or the back-end, runs `loadImages` if
 * there is an offer, and reports success last. `loadImages` is exported too, as it also answers an
 * action of its own.
 */
import { call, put } from 'typed-redux-saga';

import { ZOVNurJourneyEnum } from '@/core/enums/ZOVNurJourneyEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { requireValue } from '@/core/http/requireValue';
import { guarded } from '@/core/saga';
import { StorageExpireService } from '@/core/storage/StorageExpireService';

import {
  fetchImagesJourney,
  fetchImagesJourneyFailure,
  fetchImagesJourneySuccess,
  fetchJourneyFailure,
  fetchJourneySuccess,
} from './actions';
import { type NurJourney, toJourney } from './CardOffer';
import { NurService } from './NurService';
import { isAwaitingDecision } from './sentProposal';

const DAY_SECONDS = 24 * 60 * 60;
const { FIRST_PURCHASE, PRE_APPROVED } = ZOVNurJourneyEnum;

const service = new NurService();

/**
 * A failed read counts as an empty cache, so that the journey is requested instead.
 */
const readCachedJourney = () =>
  StorageExpireService.getItem<Partial<NurJourney>>(ZOVStorageEnum.NUR_OFFER).catch(() => null);

/** Returns today's cached journey, unless a decision or the first purchase may have changed it. */
async function loadJourney(): Promise<NurJourney> {
  // While this is true the cache is neither read nor written, so each load asks the back-end.
  const isUndecided = await isAwaitingDecision();
  const cached = isUndecided ? null : await readCachedJourney();
  // The stored value may be incomplete, so `brands` serves as the sign of a whole journey. A
  // cached first purchase is requested again each time.
  if (cached?.brands && !cached.isFirstPurchase) return cached as NurJourney;
  const journey = toJourney(requireValue(await service.getJourney(), 'content'));
  // Not awaited, and a failed write is ignored: the journey is already at hand, and a later load
  // can request it again.
  if (!isUndecided) void StorageExpireService.setItem(ZOVStorageEnum.NUR_OFFER, journey, DAY_SECONDS).catch(() => {});
  return journey;
}

function* handleFetchImagesJourney({ payload }: ReturnType<typeof fetchImagesJourney>) {
  const images = yield* call([service, service.getImagesJourney], payload.journey);
  yield* put(fetchImagesJourneySuccess(requireValue(images, 'content')));
}
export const loadImages = guarded(handleFetchImagesJourney, fetchImagesJourneyFailure);

function* handleFetchJourney() {
  const journey = yield* call(loadJourney);
  const { isPreApproved, isFirstPurchase } = journey;
  // Before the journey, so that the banner appears together with its picture.
  if (isPreApproved || isFirstPurchase) {
    // If both flags are set, the pre-approval decides the pictures, the same priority as in the
    // banners.
    yield* call(loadImages, fetchImagesJourney(isPreApproved ? PRE_APPROVED : FIRST_PURCHASE));
  }
  yield* put(fetchJourneySuccess(journey));
}
export const fetchAndStoreJourney = guarded(handleFetchJourney, fetchJourneyFailure);
