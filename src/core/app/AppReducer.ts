/*
 * Holds the state of the app's start, together with the tab bar and screen reader flags, under
 * `app` in the root state. `START_APP` clears an earlier failure; then either `START_APP_FAILED`
 * records a new one or `START_APP_SUCCESS` stores the loaded data and marks the app as ready.
 */
import type { AppSettings, ThemeEntry } from '@/core/appSettings/types';

import {
  type AppAction,
  SET_ACCESSIBILITY_ACTIVE,
  SET_TABBAR_VISIBLE,
  START_APP,
  START_APP_FAILED,
  START_APP_SUCCESS,
} from './actions';

export interface AppState {
  readonly loading: boolean;
  readonly settings: AppSettings | null;
  readonly theme: Partial<ThemeEntry> | null;
  readonly isAppReadyToStart: boolean;
  /** Whether the start failed because no settings could be loaded. The loading screen then offers a retry. */
  readonly hasStartFailed: boolean;
  readonly isTabBarVisible: boolean;
  readonly isAccessibilityActive: boolean;
}

declare module '@/core/state' {
  interface RootState {
    app: AppState;
  }
}

const initial: AppState = {
  loading: true,
  settings: null,
  theme: null,
  isAppReadyToStart: false,
  hasStartFailed: false,
  isTabBarVisible: true,
  isAccessibilityActive: false,
};

export function AppReducer(state = initial, action: AppAction): AppState {
  switch (action.type) {
    case START_APP:
      // Without an earlier failure the same object is returned, so subscribers see no change.
      return state.hasStartFailed ? { ...state, hasStartFailed: false } : state;
    case START_APP_FAILED:
      // `loading` stays as it was: after a failed first start it is still true.
      return { ...state, hasStartFailed: true };
    case START_APP_SUCCESS:
      // Leaves `hasStartFailed` alone and relies on `START_APP` having cleared it.
      return { ...state, ...action.payload, loading: false, isAppReadyToStart: true };
    case SET_TABBAR_VISIBLE:
    case SET_ACCESSIBILITY_ACTIVE:
      // Each payload has one key, named like the state field that it replaces.
      return { ...state, ...action.payload };
    default:
      return state;
  }
}
