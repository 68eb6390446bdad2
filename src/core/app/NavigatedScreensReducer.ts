/**
 * Keeps a list of screen names under `navigatedScreens` in the root state. The reducer neither
 * merges nor removes duplicates, so whoever adds a screen must send the earlier ones along, or
 * they are lost.
 */
export const ACTION_SET_NAVIGATED_SCREENS = 'STORAGE.SET_NAVIGATED_SCREENS';

/** Replaces the list. */
export const setNavigatedScreens = (screens: readonly string[]) =>
  ({ type: ACTION_SET_NAVIGATED_SCREENS, payload: screens }) as const;

/** Screens that the customer has opened at least once. */
export interface NavigatedScreensState {
  readonly screens: readonly string[];
}

declare module '@/core/state' {
  interface RootState {
    navigatedScreens: NavigatedScreensState;
  }
}

export const NavigatedScreensReducer = (
  state: NavigatedScreensState = { screens: [] },
  action: ReturnType<typeof setNavigatedScreens>,
): NavigatedScreensState => (action.type === ACTION_SET_NAVIGATED_SCREENS ? { screens: action.payload } : state);
