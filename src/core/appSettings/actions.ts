/*
 * Defines the actions for fetching the settings and the theme, and for two flags.
 * `fetchAppSettingsSaga` listens for the two fetch actions and answers each with its success or
 * failure action; `AppSettingsReducer` stores the successes and the flags. The action union is
 * derived from the creators, so the reducer's types follow them.
 */
import type { ActionsOf } from '@/core/ActionsOf';

import type { AppSettings, ThemeEntry } from './types';

export const ACTION_FETCH_APP_SETTINGS = 'APP_SETTINGS.FETCH_APP_SETTINGS';
export const ACTION_FETCH_APP_SETTINGS_SUCCESS = 'APP_SETTINGS.FETCH_APP_SETTINGS_SUCCESS';
export const ACTION_FETCH_APP_SETTINGS_FAILED = 'APP_SETTINGS.FETCH_APP_SETTINGS_FAILED';
export const ACTION_FETCH_APP_THEME = 'APP_SETTINGS.FETCH_APP_THEME';
export const ACTION_FETCH_APP_THEME_SUCCESS = 'APP_SETTINGS.FETCH_APP_THEME_SUCCESS';
export const ACTION_FETCH_APP_THEME_FAILED = 'APP_SETTINGS.FETCH_APP_THEME_FAILED';
export const ACTION_SET_CODE_PUSH_REQUIRE_UPDATE = 'APP_SETTINGS.SET_CODE_PUSH_REQUIRE_UPDATE';
export const ACTION_SET_APP_READY_TO_START = 'APP_SETTINGS.SET_APP_READY_TO_START';

export const fetchAppSettings = () => ({ type: ACTION_FETCH_APP_SETTINGS }) as const;
export const fetchAppSettingsSuccess = (appSettings: AppSettings) =>
  ({ type: ACTION_FETCH_APP_SETTINGS_SUCCESS, payload: { appSettings } }) as const;
/**
 * The error travels in the payload only; `AppSettingsReducer` doesn't store it.
 */
export const fetchAppSettingsFailed = (error?: unknown) =>
  ({ type: ACTION_FETCH_APP_SETTINGS_FAILED, payload: { error } }) as const;

export const fetchAppTheme = () => ({ type: ACTION_FETCH_APP_THEME }) as const;
/**
 * The default covers a fetch that found no theme for the current date: the saga then passes
 * undefined, and the state gets an empty object instead of null.
 */
export const fetchAppThemeSuccess = (appTheme: Partial<ThemeEntry> = {}) =>
  ({ type: ACTION_FETCH_APP_THEME_SUCCESS, payload: { appTheme } }) as const;
export const fetchAppThemeFailed = (error?: unknown) =>
  ({ type: ACTION_FETCH_APP_THEME_FAILED, payload: { error } }) as const;

/**
 * The payload key must equal the state field, because the reducer spreads the payload. The same
 * holds for `setAppReadyToStart`.
 */
export const setIsCodePushUpdateRequired = (isCodePushUpdateRequired: boolean) =>
  ({ type: ACTION_SET_CODE_PUSH_REQUIRE_UPDATE, payload: { isCodePushUpdateRequired } }) as const;
export const setAppReadyToStart = (isAppReadyToStart: boolean) =>
  ({ type: ACTION_SET_APP_READY_TO_START, payload: { isAppReadyToStart } }) as const;

/**
 * The module imports its own type here, which leaves no import at run time.
 */
export type AppSettingsAction = ActionsOf<typeof import('./actions')>;
