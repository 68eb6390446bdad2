/*
 * Holds the fetched settings and theme, with two flags, under `appSettings` in the root state. The
 * two fetches succeed independently, so either value can be null while the other is there.
 */
import {
  ACTION_FETCH_APP_SETTINGS_SUCCESS,
  ACTION_FETCH_APP_THEME_SUCCESS,
  ACTION_SET_APP_READY_TO_START,
  ACTION_SET_CODE_PUSH_REQUIRE_UPDATE,
  type AppSettingsAction,
} from './actions';
import type { AppSettings, ThemeEntry } from './types';

export interface AppSettingsState {
  readonly loading: boolean;
  readonly settings: AppSettings | null;
  readonly theme: Partial<ThemeEntry> | null;
  /**
   * Counts as required until an action says otherwise.
   */
  readonly isCodePushUpdateRequired: boolean;
  readonly isAppReadyToStart: boolean;
}

declare module '@/core/state' {
  interface RootState {
    appSettings: AppSettingsState;
  }
}

const initial: AppSettingsState = {
  loading: true,
  settings: null,
  theme: null,
  isCodePushUpdateRequired: true,
  isAppReadyToStart: false,
};

/** A failed fetch keeps the persisted settings. */
export function AppSettingsReducer(state = initial, action: AppSettingsAction): AppSettingsState {
  // The actions that begin a fetch or report its failure have no case here, so `loading` stays
  // true until settings arrive for the first time.
  switch (action.type) {
    case ACTION_FETCH_APP_SETTINGS_SUCCESS:
      return { ...state, loading: false, settings: action.payload.appSettings };
    case ACTION_FETCH_APP_THEME_SUCCESS:
      // Doesn't touch `loading`, which depends on the settings alone.
      return { ...state, theme: action.payload.appTheme };
    case ACTION_SET_CODE_PUSH_REQUIRE_UPDATE:
    case ACTION_SET_APP_READY_TO_START:
      return { ...state, ...action.payload };
    default:
      return state;
  }
}
