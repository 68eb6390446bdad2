import type { RootState } from '@/core/state';

import type { MyPrizesInfo } from './challenge/mission';

declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly myPrizesInfo?: MyPrizesInfo;
    readonly myPrizes?: { readonly orby?: { readonly siteUrl?: string } };
  }
}

export const selectPrize = (state: RootState) => state.prize;
export const selectHasPreviewFailed = (state: RootState) => state.prize.errorFetchingPreview;
export const selectOrbyCreditsRule = (state: RootState) => state.prize.orbyCreditsRule;

const isUnknown = ({ prize }: RootState) => prize.prizesPreview.points === undefined;

/** Also true before the first fetch starts. */
export const selectIsPreviewLoading = (state: RootState) =>
  state.prize.loadingPrizesPreview || (isUnknown(state) && !state.prize.errorFetchingPreview);

/** Also true while membership is unknown: the screen must show a failure then, not an invitation to join. */
export const selectTakesPart = (state: RootState) => state.prize.userParticipate || isUnknown(state);

/** Also true for a known balance that could not be refreshed. */
export const selectHasBalanceFailed = ({ prize }: RootState) =>
  prize.errorFetchingPreview || prize.errorFetchingOrbyBalance;

const none: MyPrizesInfo = {};
export const selectMyPrizesInfo = ({ appSettings }: RootState) => appSettings.settings?.myPrizesInfo ?? none;
export const selectOrbyUrl = ({ appSettings }: RootState) => appSettings.settings?.myPrizes?.orby?.siteUrl;

interface Warning {
  /** HTML. */
  readonly warningMessage?: string;
  readonly warningBackgroundColor?: string;
}

const noWarning: Warning = {};
/** Warning about my prizes in the season's theme. */
export const selectWarning = ({ appSettings }: RootState) =>
  (appSettings.theme?.style as { readonly myPrizes?: Warning } | undefined)?.myPrizes ?? noWarning;
