/*
 * Picks the lists for the home and the menu from the store, taking the settings' homeDefault where
 * no filled list was fetched.
 */
import type { RootState } from '@/core/state';

import type { HomeModules } from './HomeModulesService';

/**
 * One shared array, so that a selector without data returns the same reference each time and
 * causes no needless renders.
 */
const none: readonly never[] = [];

/** The fetched list, or that of the settings file while nothing was fetched. */
const firstFilled = <T>(fetched: readonly T[] | undefined, fallback: readonly T[] | undefined): readonly T[] => {
  // A fetched empty list counts as not fetched, and so does a value that isn't an array.
  if (Array.isArray(fetched) && fetched.length > 0) return fetched;
  return Array.isArray(fallback) ? fallback : none;
};
const fallback = ({ appSettings }: RootState) => appSettings.settings?.homeDefault as Partial<HomeModules> | undefined;

export const selectHomeSections = (state: RootState) =>
  firstFilled(state.homeModules.homeSections, fallback(state)?.home?.sections);

export const selectMenuFastIcons = (state: RootState) =>
  firstFilled(state.homeModules.menuFastIcons, fallback(state)?.menu?.fast);

export const selectMenuEntries = (state: RootState) =>
  firstFilled(state.homeModules.menuIcons, fallback(state)?.menu?.list);

export const selectMenuSocialIcons = (state: RootState) =>
  firstFilled(state.homeModules.menuSocialIcons, fallback(state)?.menu?.social);
