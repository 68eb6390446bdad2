/*
 * Defines the actions for the app's start, the tab bar and the screen reader flag, and passes on
 * the settings action types under names without their prefix. A start begins with `startApp` and
 * ends in `startAppSuccess` or `startAppFailed`, which `AppReducer` turns into state.
 */
import type { ActionsOf } from '@/core/ActionsOf';
import type { AppSettings, ThemeEntry } from '@/core/appSettings/types';

export const START_APP = 'APP_SETTINGS.START_APP';
export const START_APP_SUCCESS = 'APP_SETTINGS.START_APP_SUCCESS';
export const START_APP_FAILED = 'APP_SETTINGS.START_APP_FAILED';
export const SET_TABBAR_VISIBLE = 'APP_SETTINGS.SET_TABBAR_VISIBLE';
export const SET_ACCESSIBILITY_ACTIVE = 'APP_SETTINGS.SET_ACCESSIBILITY_ACTIVE';

export {
  ACTION_FETCH_APP_SETTINGS as FETCH_APP_SETTINGS,
  ACTION_FETCH_APP_SETTINGS_FAILED as FETCH_APP_SETTINGS_FAILED,
  ACTION_FETCH_APP_SETTINGS_SUCCESS as FETCH_APP_SETTINGS_SUCCESS,
  ACTION_FETCH_APP_THEME as FETCH_APP_THEME,
  ACTION_FETCH_APP_THEME_FAILED as FETCH_APP_THEME_FAILED,
  ACTION_FETCH_APP_THEME_SUCCESS as FETCH_APP_THEME_SUCCESS,
  ACTION_SET_APP_READY_TO_START as SET_APP_READY_TO_START,
  ACTION_SET_CODE_PUSH_REQUIRE_UPDATE as SET_CODE_PUSH_REQUIRE_UPDATE,
} from '@/core/appSettings/actions';

export interface StartResult {
  readonly settings: AppSettings;
  readonly theme: Partial<ThemeEntry>;
  readonly isAccessibilityActive: boolean;
}

/**
 * `as const` keeps `type` a literal. With a plain string there, the reducer's switch couldn't tell
 * the payloads apart.
 */
export const startApp = () => ({ type: START_APP }) as const;
/**
 * Picks the three fields by name because `AppReducer` spreads the payload: further properties of
 * the result would otherwise end up in the state.
 */
export const startAppSuccess = ({ settings, theme, isAccessibilityActive }: StartResult) =>
  ({ type: START_APP_SUCCESS, payload: { settings, theme, isAccessibilityActive } }) as const;
/** Dispatched when the settings couldn't be loaded and none are persisted, so that the app can't start. */
export const startAppFailed = () => ({ type: START_APP_FAILED }) as const;
/**
 * The key must match the field in `AppState`, since the reducer spreads the payload.
 */
export const setTabBarVisible = (isTabBarVisible: boolean) =>
  ({ type: SET_TABBAR_VISIBLE, payload: { isTabBarVisible } }) as const;
export const setAccessiblityActive = (isAccessibilityActive: boolean) =>
  ({ type: SET_ACCESSIBILITY_ACTIVE, payload: { isAccessibilityActive } }) as const;

/**
 * Built from this module's own exports, so a new creator joins the union by being exported; the
 * string constants drop out.
 */
export type AppAction = ActionsOf<typeof import('./actions')>;
