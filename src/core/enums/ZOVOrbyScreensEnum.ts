/** The routes on which the partner programme may open. */
export const ZOVOrbyScreensEnum = {
  CATALOG: 'Catalog',
  MY_EXCHANGES: 'MyExchanges',
  EXTRACT: 'Extract',
} as const;
