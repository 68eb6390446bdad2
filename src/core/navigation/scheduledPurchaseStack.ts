/** Its route names carry no product. */
export const SCHEDULED_PURCHASE_STACK = {
  NAME: 'scheduled-purchase-stack',
  SCREEN: {
    WEBVIEW: 'webview',
    HOME: 'explanation',
    CREATE: 'name',
    FORM: 'form',
    SEARCH_OPTIONS: 'search-options',
    SEARCH_SLI_INPUT: 'search-sli-input',
    SEARCH_RESULTS: 'search-results',
  },
} as const;
