/** Group names of the lines in a scan-and-go cart, as shown to the customer. */
export const ZOVScanGoMenuCategories = {
  /** Prepared by the coffee counter. */
  COFFEE: 'Café',
  GENERAL: 'Geral',
} as const;
export type ZOVScanGoMenuCategories = (typeof ZOVScanGoMenuCategories)[keyof typeof ZOVScanGoMenuCategories];
