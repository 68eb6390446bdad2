import { navigate, replace } from './navigate';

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
const { SCREEN } = SCHEDULED_PURCHASE_STACK;

export const pushToName = () => navigate(SCREEN.CREATE);
/** In the place of the name: there another press would make another scheduled purchase. */
export const pushToForm = () => replace(SCREEN.FORM);
export const pushToSearchOptions = () => navigate(SCREEN.SEARCH_OPTIONS);
export const pushToSearchSliInput = () => navigate(SCREEN.SEARCH_SLI_INPUT);
