/*
 * Keeps the feature toggles in the state under featureToggle. Full fetches and checks of single
 * features merge into the same map, so a toggle that a response leaves out keeps its earlier
 * value.
 */
import {
  ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_FAILED,
  ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_SUCCESS,
  ACTION_FETCH_FEATURE_TOGGLE_FAILED,
  ACTION_FETCH_FEATURE_TOGGLE_SUCCESS,
  type Features,
  type FeatureToggleAction,
} from './featureToggleActions';

export interface FeatureToggleState {
  readonly features: Features;
  /** Whether the last request for the back-end's toggles failed. */
  readonly hasFailed: boolean;
}

/**
 * Declaration merging adds this slice to RootState, which types selectors such as the one in
 * featureToggleSaga.
 */
declare module '@/core/state' {
  interface RootState {
    featureToggle: FeatureToggleState;
  }
}

const initial: FeatureToggleState = {
  features: { CHATBOT_LOGIN: false, CHATBOT_HOME: false, CHATBOT_CONTACT_US: false },
  hasFailed: false,
};

export function FeatureToggleReducer(state = initial, action: FeatureToggleAction): FeatureToggleState {
  switch (action.type) {
    case ACTION_FETCH_FEATURE_TOGGLE_SUCCESS:
      // The response wins over the state: { CHATBOT_HOME: true } turns that toggle on, while
      // CHATBOT_LOGIN keeps its value.
      return { features: { ...state.features, ...action.payload.appSettings }, hasFailed: false };
    case ACTION_FETCH_FEATURE_TOGGLE_FAILED:
      return { ...state, hasFailed: true };
    case ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_SUCCESS:
    case ACTION_CHECK_IF_FEATURE_IS_AVAILABLE_FAILED:
      // hasFailed stays as it was, because it describes only the full fetch.
      return { ...state, features: { ...state.features, ...action.payload.feature } };
    default:
      return state;
  }
}
