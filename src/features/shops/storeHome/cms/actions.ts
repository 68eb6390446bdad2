import type { ActionsOf } from '@/core/ActionsOf';

import type { CmsPage } from './CmsPage';

export const FETCH_PAGE = 'CMS.FETCH_PAGE';
export const FETCH_PAGE_END = 'CMS.FETCH_PAGE_END';
export const FETCH_PAGE_SUCCESS = 'CMS.FETCH_PAGE_SUCCESS';
export const FETCH_PAGE_FAILED = 'CMS.FETCH_PAGE_FAILED';

/** Shops whose home has a layout from the back-end. */
export type CmsDepartment = 'ecom' | 'adega';

export interface CmsPageCacheEntry {
  readonly page: CmsPage;
  /** Expiry in milliseconds since 1970. */
  readonly ttl: number;
  readonly pageId: string | null | undefined;
  /** Price region or store that the page was requested for. */
  readonly deliveryFrom: string | number | null | undefined;
  readonly department: CmsDepartment | null;
}

/** Loads the layout of the current shop's home, unless the cached one is still valid. */
export const fetchPage = () => ({ type: FETCH_PAGE }) as const;
export const fetchPageEnd = () => ({ type: FETCH_PAGE_END }) as const;
export const fetchPageSuccess = (entry: CmsPageCacheEntry & { readonly department: CmsDepartment }) =>
  ({ type: FETCH_PAGE_SUCCESS, payload: entry }) as const;
export const fetchPageFailed = () => ({ type: FETCH_PAGE_FAILED }) as const;

export type CmsAction = ActionsOf<typeof import('./actions')>;
