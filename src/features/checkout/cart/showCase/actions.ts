import type { ActionsOf } from '@/core/ActionsOf';

export const UPDATE_SHOWCASE = 'SHOWCASE.UPDATE_SHOWCASE';
export const UPDATE_SHOWCASE_SUCCESS = 'SHOWCASE.UPDATE_SHOWCASE_SUCCESS';

export interface PriceRegion {
  readonly priceRegionCode: string;
  readonly mainRegion: boolean;
}

/** Price regions of a basket. */
export interface ShowCase {
  readonly showcase: readonly PriceRegion[];
  readonly unreachableAddress?: boolean;
}

/** Stores the basket's price regions, which exist only with the order management's prices. */
export const updateShowCase = (showCase: ShowCase | null | undefined) =>
  ({ type: UPDATE_SHOWCASE, payload: showCase }) as const;
export const updateShowCaseSuccess = (showCase: ShowCase) =>
  ({ type: UPDATE_SHOWCASE_SUCCESS, payload: showCase }) as const;

export type ShowCaseAction = ActionsOf<typeof import('./actions')>;
