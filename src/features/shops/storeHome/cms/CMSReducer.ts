import {
  type CmsAction,
  type CmsDepartment,
  type CmsPageCacheEntry,
  FETCH_PAGE,
  FETCH_PAGE_END,
  FETCH_PAGE_FAILED,
  FETCH_PAGE_SUCCESS,
} from './actions';
import type { CmsPage } from './CmsPage';
import { fallbackPages } from './fallbackPages';

export type CmsState = Readonly<Record<CmsDepartment, CmsPageCacheEntry>> & {
  readonly isLoading: boolean;
  /** Also counts loads that ended at once with the cached page, which never render as loading. */
  readonly finishedLoads: number;
};

declare module '@/core/state' {
  interface RootState {
    cms: CmsState;
  }
}

const fallback = (page: CmsPage): CmsPageCacheEntry => ({
  page,
  ttl: 0,
  pageId: null,
  deliveryFrom: null,
  department: null,
});

const initial: CmsState = {
  ecom: fallback(fallbackPages.ecom),
  adega: fallback(fallbackPages.adega),
  isLoading: false,
  finishedLoads: 0,
};

export function CMSReducer(state = initial, action: CmsAction): CmsState {
  const finished = { isLoading: false, finishedLoads: state.finishedLoads + 1 };
  switch (action.type) {
    case FETCH_PAGE:
      return { ...state, isLoading: true };
    case FETCH_PAGE_END:
      return { ...state, ...finished };
    case FETCH_PAGE_SUCCESS:
      return { ...state, ...finished, [action.payload.department]: action.payload };
    case FETCH_PAGE_FAILED:
      return { ...initial, ...finished };
    default:
      return state;
  }
}
