/** What a store offers to customers who buy with their phone. */
export const ZOVScanGoModes = {
  /** Scanning goods and ordering from the coffee menu. */
  SCAN_GO_VIRTUAL_MENU: 'SCAN_GO_VIRTUAL_MENU',
  VIRTUAL_MENU: 'VIRTUAL_MENU',
  SCAN_GO: 'SCAN_GO',
} as const;
export type ZOVScanGoModes = (typeof ZOVScanGoModes)[keyof typeof ZOVScanGoModes];
