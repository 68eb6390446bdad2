import { ZOVHomeSectionsEnum as SECTION } from '@/core/enums/ZOVHomeSectionsEnum';
import { ZOVMenuLinksEnum } from '@/core/enums/ZOVMenuLinksEnum';
import type { RootState } from '@/core/state';
import { selectSpotlightBanners } from '@/features/promotions/banners/selectors';

import type { HomeModules } from './HomeModulesService';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** Fallback until the home modules are loaded. */
    readonly homeDefault?: Partial<HomeModules> & { readonly timeOutMs?: number };
  }
}

const none: readonly never[] = [];

/** Returns the fetched list if it has entries, else the one of the settings file. */
const firstNonEmpty = <T>(fetched: readonly T[] | undefined, fallback: readonly T[] | undefined) => {
  if (Array.isArray(fetched) && fetched.length > 0) return fetched as readonly T[];
  return Array.isArray(fallback) ? (fallback as readonly T[]) : undefined;
};
const fallback = ({ appSettings }: RootState) => appSettings.settings?.homeDefault;

/** undefined when neither the back-end nor the settings file has a list. */
export const selectHomeSections = (state: RootState) =>
  firstNonEmpty(state.homeModules.homeSections, fallback(state)?.home?.sections);

export const selectMenuFastIcons = (state: RootState) =>
  firstNonEmpty(state.homeModules.menuFastIcons, fallback(state)?.menu?.fast) ?? none;

export const selectMenuEntries = (state: RootState) =>
  firstNonEmpty(state.homeModules.menuIcons, fallback(state)?.menu?.list) ?? none;

/** Whether the back-end's menu, not the one of the settings file, contains the courier of another app. */
export const selectIsCourierInMenu = (state: RootState) =>
  !!state.homeModules.menuIcons?.some(({ id }) => id === ZOVMenuLinksEnum.TELVO_DELIVERY);

export const selectMenuSocialIcons = (state: RootState) =>
  firstNonEmpty(state.homeModules.menuSocialIcons, fallback(state)?.menu?.social) ?? none;

export const selectCurrentModalId = (state: RootState) => state.homeModules.currentModalId;

/** Sections without height on the old home: alerts, and the carousel, which the new home alone shows. */
const alerts: readonly string[] = [SECTION.WARNING_SECTION, SECTION.INAPP_REVIEW, SECTION.CAROUSEL_BANNER_SECTION];

/** Whether the home starts with the spotlight banners, which the header then overlaps. */
export const selectBeginsWithSpotlight = (state: RootState) =>
  selectHomeSections(state)?.find(({ id }) => !alerts.includes(id))?.id === SECTION.SPOTLIGHT_SECTION &&
  selectSpotlightBanners(state)?.length !== 0;
