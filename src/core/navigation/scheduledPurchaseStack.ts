import { navigate, replace } from './navigate';

/** Route names without a product prefix. */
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
const { SCREEN } = SCHEDULED_PURCHASE_STACK;

export const pushToName = () => navigate(SCREEN.CREATE);
/** Replaces the name's screen: confirming the name a second time would create another scheduled purchase. */
export const pushToForm = () => replace(SCREEN.FORM);
export const pushToSearchOptions = () => navigate(SCREEN.SEARCH_OPTIONS);
export const pushToSearchSliInput = () => navigate(SCREEN.SEARCH_SLI_INPUT);
export const pushToSearchResults = (params?: object) => navigate(SCREEN.SEARCH_RESULTS, params);
