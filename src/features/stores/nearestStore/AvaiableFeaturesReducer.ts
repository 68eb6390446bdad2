/*
 * Remembers which features the nearest store offers. A successful load replaces all flags together
 * and a clear sets them to false, while a failed load changes nothing, so the flags loaded before
 * stay valid.
 */
import {
  ACTION_CLEAR_AVAIABLE_FEATURES,
  ACTION_FETCH_AVAIABLE_FEATURES_SUCCESS,
  type AvaiableFeatures,
  type AvaiableFeaturesAction,
} from './actions';

declare module '@/core/state' {
  interface RootState {
    avaiableFeatures: AvaiableFeatures;
  }
}

const initial: AvaiableFeatures = { mobilePayment: false, expressCashier: false, telvoDelivery: false };

export function AvaiableFeaturesReducer(state = initial, action: AvaiableFeaturesAction): AvaiableFeatures {
  switch (action.type) {
    case ACTION_FETCH_AVAIABLE_FEATURES_SUCCESS:
      return action.payload;
    case ACTION_CLEAR_AVAIABLE_FEATURES:
      return initial;
    default:
      return state;
  }
}
