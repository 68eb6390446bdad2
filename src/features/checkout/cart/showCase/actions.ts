export const UPDATE_SHOWCASE = 'SHOWCASE.UPDATE_SHOWCASE';
export const UPDATE_SHOWCASE_SUCCESS = 'SHOWCASE.UPDATE_SHOWCASE_SUCCESS';

export interface PriceRegion {
  readonly priceRegionCode: string;
  readonly mainRegion: boolean;
}

/** What a basket says about where its prices come from. */
export interface ShowCase {
  readonly showcase: readonly PriceRegion[];
  readonly unreachableAddress?: boolean;
}

/** Takes what came with the basket; only the order management's prices have regions. */
export const updateShowCase = (showCase: ShowCase | null | undefined) =>
  ({ type: UPDATE_SHOWCASE, payload: showCase }) as const;
export const updateShowCaseSuccess = (showCase: ShowCase) =>
  ({ type: UPDATE_SHOWCASE_SUCCESS, payload: showCase }) as const;

export type ShowCaseAction = ReturnType<typeof updateShowCase | typeof updateShowCaseSuccess>;
