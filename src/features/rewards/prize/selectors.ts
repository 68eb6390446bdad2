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

/** Also before the first fetch has begun. */
export const selectIsPreviewLoading = (state: RootState) =>
  state.prize.loadingPrizesPreview || (isUnknown(state) && !state.prize.errorFetchingPreview);

/** As long as nobody knows whether the customer takes part, a failure is told, and no invitation. */
export const selectTakesPart = (state: RootState) => state.prize.userParticipate || isUnknown(state);

/** A balance that could not be renewed is no balance. */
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
/** What the season's theme says above all on my prizes. */
export const selectWarning = ({ appSettings }: RootState) =>
  (appSettings.theme?.style as { readonly myPrizes?: Warning } | undefined)?.myPrizes ?? noWarning;
