/** Combos of the coffee menu. A category whose first word is `COMBOS`, in any case, contains combos. */
export const ZOVScanGoMenuCombos = {
  ILLY: 'COMBOS ILLY',
  NESCAFE: 'COMBOS NESCAFE',
  COMBOS: 'combos',
} as const;
export type ZOVScanGoMenuCombos = (typeof ZOVScanGoMenuCombos)[keyof typeof ZOVScanGoMenuCombos];
