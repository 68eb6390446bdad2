/*
 * Does the work behind the toggle actions: one handler fetches all toggles from the back-end, the
 * other answers from the state without a request. takeLatest cancels a handler that is still
 * running when the same action arrives again, so an older response cannot overwrite a newer one.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { guarded } from '@/core/saga';
import { select } from '@/core/state';

import {
  ACTION_CHECK_IF_FEATURE_IS_AVAILABLE,
  ACTION_FETCH_FEATURE_TOGGLE,
  type checkIfFeatureIsAvailable,
  checkIfFeatureIsAvailableSuccess,
  fetchFeatureToggleFailed,
  fetchFeatureToggleSuccess,
} from './featureToggleActions';
import { FeatureToggleService } from './FeatureToggleService';

const service = new FeatureToggleService();

function* fetchFeatures() {
  // The [service, method] pair keeps "this" bound, which getFeatures needs to call this.get.
  yield* put(fetchFeatureToggleSuccess(yield* call([service, service.getFeatures])));
}

function* checkFeature({ payload: { feature } }: ReturnType<typeof checkIfFeatureIsAvailable>) {
  const features = yield* select((state) => state.featureToggle.features);
  // An unknown feature becomes false. The reducer stores the result, so a toggle with the value
  // 'on' is true in the state after a check.
  yield* put(checkIfFeatureIsAvailableSuccess({ [feature]: Boolean(features[feature]) }));
}

export function* featureToggleSaga() {
  yield* takeLatest(
    ACTION_FETCH_FEATURE_TOGGLE,
    guarded(fetchFeatures, () => fetchFeatureToggleFailed()),
  );
  yield* takeLatest(ACTION_CHECK_IF_FEATURE_IS_AVAILABLE, guarded(checkFeature));
}
