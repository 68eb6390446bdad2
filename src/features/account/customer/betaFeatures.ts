/*
 * Keeps the customer's beta features in a slice of the store. A request action starts a saga that
 * waits for the settings if there are none yet, then asks the back-end only when an active feature
 * is marked as beta and a customer is signed in. In all other cases it stores an empty list
 * without a request. The slice starts as null, which tells "not loaded yet" from "none".
 */
import { call, put, take, takeLatest } from 'typed-redux-saga';

import { ACTION_FETCH_APP_SETTINGS_SUCCESS } from '@/core/appSettings/actions';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';

import { BetaFeaturesService } from './BetaFeaturesService';

export const ACTION_FETCH_BETA_FEATURES = 'APP_SETTINGS.FETCH_BETA_FEATURES';
export const ACTION_FETCH_BETA_FEATURES_SUCCESS = 'APP_SETTINGS.FETCH_BETA_FEATURES_SUCCESS';
export const ACTION_FETCH_BETA_FEATURES_FAILED = 'APP_SETTINGS.FETCH_BETA_FEATURES_FAILED';

export type BetaFeatures = readonly unknown[];

export const fetchBetaFeatures = () => ({ type: ACTION_FETCH_BETA_FEATURES }) as const;
export const fetchBetaFeaturesSuccess = (features: BetaFeatures) =>
  ({ type: ACTION_FETCH_BETA_FEATURES_SUCCESS, payload: features }) as const;
export const fetchBetaFeaturesFailed = (error?: unknown) =>
  ({ type: ACTION_FETCH_BETA_FEATURES_FAILED, payload: error }) as const;

type BetaFeaturesAction = ReturnType<typeof fetchBetaFeaturesSuccess | typeof fetchBetaFeaturesFailed>;

declare module '@/core/state' {
  interface RootState {
    betaFeatures: BetaFeatures | null;
  }
}

/**
 * A failure also ends in an empty list, replacing a list loaded before, so after any result the
 * state is no longer null.
 */
export function BetaFeaturesReducer(
  state: BetaFeatures | null = null,
  action: BetaFeaturesAction,
): BetaFeatures | null {
  if (action.type === ACTION_FETCH_BETA_FEATURES_SUCCESS) return action.payload;
  return action.type === ACTION_FETCH_BETA_FEATURES_FAILED ? [] : state;
}

const selectSettings = ({ appSettings, app }: RootState) => appSettings.settings ?? app.settings;
const selectUserId = ({ user }: RootState) => user.user?.id;

const service = new BetaFeaturesService();

function* fetchForCustomer() {
  // Waits only when neither source has settings. They are selected again below, because the value
  // read here was empty.
  if (!(yield* select(selectSettings))) yield* take(ACTION_FETCH_APP_SETTINGS_SUCCESS);
  const features = Object.values((yield* select(selectSettings))?.features ?? {});
  const isAnyBeta = features.some((feature) => feature?.isActive && feature.isBeta);
  // The id is read only if there is an active beta feature. Without a customer it is undefined,
  // and the empty list is stored.
  const isAsked = isAnyBeta && (yield* select(selectUserId));
  // The pair passes `service` as `this`, which the method needs to reach `get`.
  yield* put(fetchBetaFeaturesSuccess(isAsked ? yield* call([service, service.fetchBetaFeatures]) : []));
}

export function* betaFeaturesSaga() {
  // A new request cancels the one still running, even while that one waits for the settings, so an
  // older answer can't overwrite a newer one.
  yield* takeLatest(ACTION_FETCH_BETA_FEATURES, guarded(fetchForCustomer, fetchBetaFeaturesFailed));
}
