/** The pages on which the app may open the partner programme. */
export const ZOVOrbyScreensEnum = {
  CATALOG: 'Catalog',
  EXTRACT: 'Extract',
  MY_EXCHANGES: 'MyExchanges',
} as const;
