import { useCallback, useRef } from 'react';

import { useMemberState } from '../providers/useMemberState';
import { apiClient } from '../services/clients';
import { pruneNulls } from '../utils/pruneNulls';

interface Page<T> {
  readonly items: readonly T[];
  readonly hasMore?: boolean;
  readonly count?: number | string;
}

export interface PagedList<T> {
  /** Undefined until the first page has loaded. */
  readonly items?: readonly T[];
  readonly hasMore: boolean;
  /** Whether the first page is loading. */
  readonly loading: boolean;
  readonly loadingMore: boolean;
  /** Whether the first page failed to load. */
  readonly error: boolean;
  readonly hasMoreFailed: boolean;
}

const idle = { hasMore: false, loading: false, loadingMore: false, error: false, hasMoreFailed: false };

/** Returns a list that is loaded page by page. `addressOf` must be memoised. */
export function usePagedList<T>(addressOf: (offset: number) => string, pageSize: number) {
  const [list, setList] = useMemberState<PagedList<T>>(idle);
  const nextOffset = useRef(0);
  const isBusy = useRef(false);
  /** Counts reloads, so that responses from before the latest one are dropped. */
  const reloads = useRef(0);

  const fetchPage = useCallback(
    async (offset: number, show: (page: Page<T>, count: number) => void, fail: () => void) => {
      const ownReload = reloads.current;
      isBusy.current = true;
      let page: Page<T> | undefined;
      try {
        ({ data: page } = await apiClient.get<Page<T> | undefined>(addressOf(offset)));
      } catch {
        // The list shows a retry button.
      }
      if (ownReload !== reloads.current) return;
      isBusy.current = false;
      // An empty page may have null instead of a list.
      const items = page?.items === null ? [] : page?.items;
      // Broken records are null. They count for the next offset.
      if (Array.isArray(items)) show(pruneNulls({ ...page, items }), Number(page?.count ?? items.length));
      else fail();
    },
    [addressOf],
  );

  const load = useCallback(async () => {
    reloads.current++;
    setList((old) => ({ ...old, ...idle, hasMore: old.hasMore, loading: true }));
    await fetchPage(
      0,
      ({ items, hasMore = false }) => {
        nextOffset.current = pageSize;
        setList({ ...idle, items, hasMore });
      },
      () => setList((old) => ({ ...old, loading: false, error: true })),
    );
  }, [fetchPage, pageSize, setList]);

  const loadMore = useCallback(async () => {
    if (isBusy.current) return;
    setList((old) => ({ ...old, loadingMore: true, hasMoreFailed: false }));
    await fetchPage(
      nextOffset.current,
      ({ items, hasMore = false }, count) => {
        nextOffset.current += count;
        setList((old) => ({
          ...old,
          items: [...(old.items ?? []), ...items],
          hasMore,
          loadingMore: false,
        }));
      },
      () => setList((old) => ({ ...old, loadingMore: false, hasMoreFailed: true })),
    );
  }, [fetchPage, setList]);

  return { list, load, loadMore };
}
