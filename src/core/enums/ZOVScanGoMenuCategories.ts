/** The groups of lines in a scan-and-go cart, as customers read them. */
export const ZOVScanGoMenuCategories = {
  /** What the coffee counter prepares. */
  COFFEE: 'Café',
  GENERAL: 'Geral',
} as const;
export type ZOVScanGoMenuCategories = (typeof ZOVScanGoMenuCategories)[keyof typeof ZOVScanGoMenuCategories];
