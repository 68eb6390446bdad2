/*
 * Defines the actions around loading the nearest store's features. A request is followed by a
 * success with all the flags, by a failure, or by a clear; getAvailableFeatures waits for one of
 * these three, so a load that ended without any of them would leave it waiting.
 */
import type { ActionsOf } from '@/core/ActionsOf';

export const ACTION_FETCH_AVAIABLE_FEATURES = 'AVAIABLE_FEATURES.FETCH_AVAIABLE_FEATURES';
export const ACTION_FETCH_AVAIABLE_FEATURES_SUCCESS = 'AVAIABLE_FEATURES.FETCH_AVAIABLE_FEATURES_SUCCESS';
export const ACTION_FETCH_AVAIABLE_FEATURES_FAILED = 'AVAIABLE_FEATURES.FETCH_AVAIABLE_FEATURES_FAILED';
export const ACTION_CLEAR_AVAIABLE_FEATURES = 'AVAIABLE_FEATURES.CLEAR_AVAIABLE_FEATURES';

/** Features of the store nearest to the customer. */
export interface AvaiableFeatures {
  readonly mobilePayment: boolean;
  readonly expressCashier: boolean;
  readonly telvoDelivery: boolean;
}

/** Loads the features of the nearest store. */
export const fetchAvaiableFeatures = () => ({ type: ACTION_FETCH_AVAIABLE_FEATURES }) as const;
export const fetchAvaiableFeaturesSuccess = (features: AvaiableFeatures) =>
  ({ type: ACTION_FETCH_AVAIABLE_FEATURES_SUCCESS, payload: features }) as const;
export const fetchAvaiableFeaturesFailed = () => ({ type: ACTION_FETCH_AVAIABLE_FEATURES_FAILED }) as const;
/** Dispatched when the customer's position is unknown. */
export const clearAvailableFeatures = () => ({ type: ACTION_CLEAR_AVAIABLE_FEATURES }) as const;

/**
 * Derived from this module's own type, so the union needs no hand-written list.
 */
export type AvaiableFeaturesAction = ActionsOf<typeof import('./actions')>;
