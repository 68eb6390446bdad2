/** Tab indexes of the older scan-and-go footer. */
export const ZOVScanGoFooterEnum = {
  CART_TAB: 0,
  MENU_COFFEE_TAB: 1,
  CART_FINISH_TAB: 2,
} as const;
export type ZOVScanGoFooterEnum = (typeof ZOVScanGoFooterEnum)[keyof typeof ZOVScanGoFooterEnum];
