/*
 * Keeps the sections of the home and the three menu lists in the store. A successful fetch
 * replaces them; other actions, a failed fetch included, leave the state as it is.
 */
import { ACTION_FETCH_HOME_MODULES_SUCCESS, type fetchHomeModulesSuccess } from './actions';
import type { HomeSection, MenuEntry } from './HomeModulesService';

export interface HomeModulesState {
  readonly homeSections: readonly HomeSection[] | undefined;
  readonly menuFastIcons: readonly MenuEntry[] | undefined;
  readonly menuIcons: readonly MenuEntry[] | undefined;
  readonly menuSocialIcons: readonly MenuEntry[] | undefined;
}

declare module '@/core/state' {
  interface RootState {
    homeModules: HomeModulesState;
  }
}

/**
 * Starts with empty lists, so that they can be iterated before the first fetch.
 */
const initial: HomeModulesState = { homeSections: [], menuFastIcons: [], menuIcons: [], menuSocialIcons: [] };

/**
 * The payload carries all four fields, so an undefined one overwrites the earlier list.
 */
export const HomeModulesReducer = (
  state = initial,
  action: ReturnType<typeof fetchHomeModulesSuccess>,
): HomeModulesState => (action.type === ACTION_FETCH_HOME_MODULES_SUCCESS ? { ...state, ...action.payload } : state);
