/*
 * Loads the features of the nearest store and handles the two deep links that depend on them. A
 * link doesn't trust the flags already in the state: through getAvailableFeatures it dispatches a
 * new fetch, which fetchFeatures answers, and waits for the outcome. If that fails, the error is
 * reported and the home opens instead.
 */
import { call, put, takeLatest } from 'typed-redux-saga';

import { ZOVCommonScreenNavigationActionsEnum } from '@/core/enums/ZOVCommonScreenNavigationActionsEnum';
import { reportHandled } from '@/core/http/reportHandled';
import { DEEP_LINK_MOBILE_PAYMENT, DEEP_LINK_TELVO_DELIVERY } from '@/core/links/actions';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import { handleMobilePaymentNavigation } from '@/features/stores/tillIdentification/actions';

import {
  ACTION_FETCH_AVAIABLE_FEATURES,
  clearAvailableFeatures,
  fetchAvaiableFeaturesFailed,
  fetchAvaiableFeaturesSuccess,
} from './actions';
import { AvaiableFeaturesService } from './AvaiableFeaturesService';
import { getAvailableFeatures } from './getAvailableFeatures';
import { openCourier } from './openCourier';

const service = new AvaiableFeaturesService();

function* fetchFeatures() {
  const { latitude, longitude } = yield* select((state) => state.location);
  if (!latitude || !longitude) {
    // Also ends the wait in getAvailableFeatures, which treats a clear as a failure.
    yield* put(clearAvailableFeatures());
    return;
  }
  const answer = yield* call(() => service.fetchFeatures(latitude, longitude));
  // A flag missing from the answer becomes false, so the state holds plain booleans.
  yield* put(
    fetchAvaiableFeaturesSuccess({
      mobilePayment: !!answer.mobile_payment,
      expressCashier: !!answer.caixa_express,
      telvoDelivery: !!answer.telvo_delivery,
    }),
  );
}

function* openMobilePayment() {
  try {
    const { payload } = yield* getAvailableFeatures();
    if (payload.mobilePayment) yield* put(handleMobilePaymentNavigation());
    else yield* call(replaceToHome);
  } catch (error) {
    reportHandled(error, 'features of the nearest store');
    yield* call(replaceToHome);
  }
}

function* openTelvoDelivery() {
  try {
    const { payload } = yield* getAvailableFeatures();
    const action = payload.telvoDelivery ? ZOVCommonScreenNavigationActionsEnum.OPEN_TELVO_DELIVERY : '';
    // The home opens first, so it is what lies behind when the customer comes back from the
    // courier's app.
    yield* call(replaceToHome, { action } as const);
    const courier = yield* select(({ appSettings }) => appSettings.settings?.telvo_delivery);
    // Needs both the store's flag and the courier's settings; with just the flag, the customer
    // stays on the home.
    if (payload.telvoDelivery && courier) yield* call(openCourier, courier);
  } catch (error) {
    reportHandled(error, 'delivery app');
    yield* call(replaceToHome);
  }
}

export function* avaiableFeaturesSaga() {
  // A new fetch cancels one that is still running, so an answer for an older position can't
  // overwrite a newer one.
  yield* takeLatest(ACTION_FETCH_AVAIABLE_FEATURES, guarded(fetchFeatures, fetchAvaiableFeaturesFailed));
  yield* takeLatest(DEEP_LINK_MOBILE_PAYMENT, guarded(openMobilePayment));
  yield* takeLatest(DEEP_LINK_TELVO_DELIVERY, guarded(openTelvoDelivery));
}
