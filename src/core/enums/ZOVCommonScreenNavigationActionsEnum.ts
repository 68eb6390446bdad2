/** Actions that the loyalty home runs when it opens. */
export const HomeScreenActions = {
  OPEN_PRODUCT_SCANNER: 'open-product-scanner',
  SCROLL_TO_BANNERS: 'scroll-to-banners',
  OPEN_TELVO_DELIVERY: 'open-telvo-delivery',
  DENY_SCAN_GO: 'deny-scan-go',
  OPEN_DIGITAL_STAMPS_ALERT: 'open-digital-stamps-alert',
} as const;

/**
 * An action added to `HomeScreenActions` appears here too. Its `as const` keeps the literal types
 * through the spread, so the union below stays exact.
 */
export const ZOVCommonScreenNavigationActionsEnum = { ...HomeScreenActions };
export type ZOVCommonScreenNavigationActionsEnum =
  (typeof ZOVCommonScreenNavigationActionsEnum)[keyof typeof ZOVCommonScreenNavigationActionsEnum];
