/** Screens on which the app can open the partner programme. */
export const ZOVOrbyScreensEnum = {
  CATALOG: 'Catalog',
  EXTRACT: 'Extract',
  MY_EXCHANGES: 'MyExchanges',
} as const;
