/*
 * Defines the actions for loading all feature toggles and for checking a single one. A request
 * action starts work in the saga, and the reducer merges the features of the resulting action into
 * the state. The "as const" on each creator keeps its type a literal, by which the reducer's
 * switch can tell the payloads apart.
 */
import type { ActionsOf } from '@/core/ActionsOf';

export const ACTION_FETCH_FEATURE_TOGGLE = 'APP_SETTINGS.FETCH_FEATURE_TOGGLE';
export const ACTION_FETCH_FEATURE_TOGGLE_SUCCESS = 'APP_SETTINGS.FETCH_FEATURE_TOGGLE_SUCCESS';
export const ACTION_FETCH_FEATURE_TOGGLE_FAILED = 'APP_SETTINGS.FETCH_FEATURE_TOGGLE_FAILED';
export const ACTION_CHECK_IF_FEATURE_IS_AVAILABLE = 'APP_SETTINGS.CHECK_IF_FEATURE_IS_AVAILABLE';
export const ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_SUCCESS = 'APP_SETTINGS.CHECK_IF_FEATURE_IS_AVAILABLE_SUCCESS';
export const ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_FAILED = 'APP_SETTINGS.CHECK_IF_FEATURE_IS_AVAILABLE_FAILED';

/**
 * Values are unknown, so readers must convert them, as checkFeature does with Boolean.
 */
export type Features = Readonly<Record<string, unknown>>;

export const fetchFeatureToggle = () => ({ type: ACTION_FETCH_FEATURE_TOGGLE }) as const;
export const fetchFeatureToggleSuccess = (features: Features) =>
  ({ type: ACTION_FETCH_FEATURE_TOGGLE_SUCCESS, payload: { appSettings: features } }) as const;
export const fetchFeatureToggleFailed = (error?: unknown) =>
  ({ type: ACTION_FETCH_FEATURE_TOGGLE_FAILED, payload: { error } }) as const;

/**
 * Here feature is a name; in the two result actions below it is an object such as { CHATBOT_HOME:
 * true }, ready to be spread into the state.
 */
export const checkIfFeatureIsAvailable = (feature: string) =>
  ({ type: ACTION_CHECK_IF_FEATURE_IS_AVAILABLE, payload: { feature } }) as const;
export const checkIfFeatureIsAvailableSuccess = (entry: Features) =>
  ({ type: ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_SUCCESS, payload: { feature: entry } }) as const;
export const checkIfFeatureIsAvailableFailed = (entry: Features) =>
  ({ type: ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_FAILED, payload: { feature: entry } }) as const;

/**
 * Built from the module's own exports; the import exists only in the type and adds nothing at run
 * time.
 */
export type FeatureToggleAction = ActionsOf<typeof import('./featureToggleActions')>;
