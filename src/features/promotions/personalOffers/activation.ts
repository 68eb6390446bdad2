/*
 * Sagas that activate personal offers, singly or all those of a store, and keep the count of
 * offers open to activation up to date. `activate` picks the worker by action type and runs it
 * through `guarded`, together with a creator of the matching failure action. Both workers call the
 * service first and put their success action only once it has answered. `updateMassiveActivation`
 * stores whether mass activation is on and may then put the action that `fetchAvailableActivation`
 * takes as input, which reads that flag back from the state.
 */
import dayjs from 'dayjs';
import { call, put } from 'typed-redux-saga';

import { GuidedPurchaseAnalytics } from '@/analytics/events/GuidedPurchaseAnalytics';
import { AccessibilityInfoService } from '@/core/accessibility/AccessibilityInfoService';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { ZOVFeaturesEnum } from '@/core/enums/ZOVFeaturesEnum';
import { statusOf } from '@/core/http/refusal';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';
import type { fetchBetaFeaturesSuccess } from '@/features/account/customer/betaFeatures';
import { selectFidelityOffers } from '@/features/promotions/discountsTab/selectors';

import {
  ACTION_ACTIVATE_ALL_OFFERS,
  type activateAllOffers,
  activateAllOffersFailed,
  activateAllOffersSuccess,
  type activateOffer,
  activateOfferFailed,
  activateOfferSuccess,
  fetchAvailableOffersActivation,
  fetchAvailableOffersActivationSuccess,
  setMassiveActivation,
} from './actions';
import { getToday } from './categoryPromotions';
import { GuidedPurchaseService } from './GuidedPurchaseService';
import { selectGuidedPurchase } from './selectors';

const EXPIRED = 410;

const service = new GuidedPurchaseService();

type OneActivation = ReturnType<typeof activateOffer>;
type AllActivations = ReturnType<typeof activateAllOffers>;

function* announceActivation({ promotionId, onSuccess }: OneActivation['payload']) {
  AccessibilityInfoService.announceForAccessibility('fidelity:guided-purchase:accessibility:activation-success');
  yield* call(onSuccess, promotionId);
}

const hasExpired = (error: unknown) => statusOf(error) === EXPIRED;

function* activateOne({ payload }: OneActivation) {
  const { promotionId, categoryId } = payload;
  // The catch sits inside the call so that a 410 becomes the plain value 'expired', while any
  // other error is thrown on and ends this generator. `as const` keeps the literal type, which
  // lets the early return below narrow `answer` to the service's response.
  const answer = yield* call(() =>
    // An expired offer is no error worth reporting.
    service.activateOffer(promotionId).catch((error: unknown) => {
      if (!hasExpired(error)) throw error;
      return 'expired' as const;
    }),
  );
  if (answer === 'expired') {
    ToastrService.show('fidelity:guided-purchase:activation-error:expired-offer:text');
    yield* put(activateOfferFailed());
    return;
  }
  const { activatedAt } = answer;
  // Stops before the success action, which would otherwise store an activation without a time.
  if (!activatedAt) throw new Error('the answer says nothing of an activation');
  yield* put(activateOfferSuccess(promotionId, categoryId, activatedAt));
  // Runs after the activation has been saved: an error in here must not undo it.
  yield* call(guarded(announceActivation), payload);
}

/**
 * Shows the toast itself but returns the action instead of putting it, as `activate` passes this
 * function to `guarded` where `activateAll` has a bare action creator.
 */
function activationFailed() {
  ToastrService.show('fidelity:guided-purchase:activation-error:text');
  return activateOfferFailed();
}

function* activateAll({ payload: { storeId, fetchInitialDataAction } }: AllActivations) {
  GuidedPurchaseAnalytics.clickActiveAll();
  // If this throws, nothing below runs: no success action, no reload and no toast.
  yield* call(() => service.activateAllOffers(storeId));
  // The time comes from the device clock here, whereas `activateOne` takes it from the answer.
  yield* put(activateAllOffersSuccess(storeId, dayjs().format(ZOVDateFormatEnum.DATE_YYYYMMDDTHHmmss)));
  yield* put(fetchInitialDataAction(storeId, true));
  ToastrService.show('fidelity:guided-purchase:activate-all-offers:feedback');
}

export function* activate(action: OneActivation | AllActivations) {
  if (action.type === ACTION_ACTIVATE_ALL_OFFERS) {
    yield* call(guarded(activateAll, activateAllOffersFailed), action);
  } else {
    yield* call(guarded(activateOne, activationFailed), action);
  }
}

export function* fetchAvailableActivation({ payload }: ReturnType<typeof fetchAvailableOffersActivation>) {
  const { isMassiveActivationActive, massiveActivationLastRequestDate } = yield* select(selectGuidedPurchase);
  // With mass activation off, the count becomes 0 without a request. With it on, a stored date
  // equal to today skips the request and leaves the count as it is, unless the payload forces an
  // update.
  if (!isMassiveActivationActive) {
    yield* put(fetchAvailableOffersActivationSuccess(0));
  } else if (payload.shouldForceUpdate || massiveActivationLastRequestDate !== getToday()) {
    const count = yield* call(() => service.availableOffersActivation(payload.storeId));
    yield* put(fetchAvailableOffersActivationSuccess(count));
  }
}

const selectFeature = ({ appSettings }: RootState) =>
  appSettings.settings?.features?.[ZOVFeaturesEnum.GUIDED_PURCHASE_MASSIVE_ACTIVATION];

export function* updateMassiveActivation({ payload: betaFeatures }: ReturnType<typeof fetchBetaFeaturesSuccess>) {
  const feature = yield* select(selectFeature);
  // A feature outside beta is open to everyone, a beta one only to customers whose list names it.
  // A missing feature passes here too, since `!undefined` is true, but the next line then gives
  // false.
  const isForCustomer = !feature?.isBeta || betaFeatures.includes(ZOVFeaturesEnum.GUIDED_PURCHASE_MASSIVE_ACTIVATION);
  const isActive = !!feature?.isActive && isForCustomer;
  // Has to precede the fetch action below: `fetchAvailableActivation` reads this flag from the
  // state and would put a count of 0 if it were still off.
  yield* put(setMassiveActivation(isActive));
  // Offers that were loaded earlier count as having none to activate until the next day.
  const { storeId } = yield* select(selectFidelityOffers);
  const { availableActivationCount } = yield* select(selectGuidedPurchase);
  // `true` gets past the once-a-day check. A count of 3 triggers nothing, a count of 0 with a
  // known store does.
  if (isActive && storeId && availableActivationCount === 0) yield* put(fetchAvailableOffersActivation(storeId, true));
}
