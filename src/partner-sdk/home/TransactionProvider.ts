/*
 * Keeps a member's statement and the expiry dates of their points in shared state, and hands both
 * out with the functions that change them. Changes to the statement go through change, which
 * writes a ref first and the React state second, so callbacks can read the newest value before the
 * next render. getTransaction loads the first page and getMore appends the following ones, both
 * through load, which drops a response if round has moved on in the meantime. getPointsToExpire
 * works apart from this and leaves the statement alone.
 */
import { useCallback, useRef, useState } from 'react';

import { dayjs } from '@/utils/dayjs';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useMemberState } from '../providers/useMemberState';
import { apiClient } from '../services/clients';

/** Transaction that earned or spent points. */
export interface Activity {
  readonly IconUrl?: string;
  readonly StatusCode?: string;
  readonly DisplayTransactionType?: string | null;
  readonly DisplayTransactionValue?: number | string;
  readonly TxnPartnerSubType_c?: string | null;
  readonly SubTypeMeaning?: string | null;
  readonly Description?: string | null;
  readonly PartyName?: string | null;
  readonly TransactionDate?: string;
  readonly TypeCode?: string | null;
  readonly RedemptionItems?: { readonly Value?: number | string | null } | null;
  readonly AccrualItems?: { readonly AccrualedValue?: number | string | null } | null;
}

/** Points that expire on the same day. */
export interface PointsToExpire {
  readonly AccrualedTotal?: number | string | null;
  readonly ExpirationDt?: string;
}

interface Page {
  readonly items: readonly Activity[];
  readonly totalResults?: number | string | null;
  readonly hasMore?: boolean;
  readonly count?: number | string | null;
}

interface ActivitiesResponse extends Omit<Page, 'items'> {
  /** Null for members without activities. */
  readonly items?: Page['items'] | null;
}

interface Statement {
  /** Null when the first page failed to load. */
  readonly transaction: readonly Activity[] | null | undefined;
  readonly total: number | undefined;
  readonly hasMore: boolean | undefined;
  /** Offset of the next page. */
  readonly offset: number;
  readonly noTransactions: boolean;
  readonly loading: boolean;
  readonly loadingGetMore: boolean;
  /** Whether the next page failed to load. */
  readonly hasMoreFailed: boolean;
}

/**
 * Sent as the limit of each request, and also the offset at which the second page begins.
 */
const PAGE_SIZE = 12;

/**
 * With loading true and noTransactions false, a list that has not been requested yet cannot be
 * mistaken for an empty one.
 */
const start: Statement = {
  transaction: undefined,
  total: undefined,
  hasMore: undefined,
  offset: PAGE_SIZE,
  noTransactions: false,
  loading: true,
  loadingGetMore: false,
  hasMoreFailed: false,
};

/** The member's activities, loaded page by page, and the expiry dates of their points. */
export const [TransactionProvider, useTransaction] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [statement, showStatement] = useState(start);
  const latest = useRef(start);
  /** Incremented when the list restarts or is left. Responses to earlier requests are ignored. */
  const round = useRef(0);
  // Both values return to undefined when another member is set, so the previous member's points
  // are not shown to the next one.
  const [pointsToExpireData, setPointsToExpire] = useMemberState<readonly PointsToExpire[] | undefined>(undefined);
  const [nextExpire, setNextExpire] = useMemberState<string | undefined>(undefined);

  // The ref changes at once, the state only with the next render. If changes were merged into the
  // rendered statement instead, two in a row could start from the same old value and the second
  // would undo the first.
  const change = useCallback((changes: Partial<Statement>) => {
    latest.current = { ...latest.current, ...changes };
    showStatement(latest.current);
  }, []);

  const load = useCallback(
    async (offset: number, show: (page: Page) => Partial<Statement>, failed: Partial<Statement>) => {
      const ownRound = round.current;
      // Starts as the failure result, so a rejected request and a body without a list end the same
      // way.
      let changes = failed;
      try {
        const path = `members/${memberNumberContext}/activities?offset=${offset}&limit=${PAGE_SIZE}`;
        const { data } = await apiClient.get<ActivitiesResponse | undefined>(path);
        // Null means that the member has no activities and becomes an empty list; a missing list
        // stays undefined and counts as a failure.
        const items = data?.items === null ? [] : data?.items;
        if (Array.isArray(items)) changes = show({ ...data, items });
      } catch {
        // The page shows a retry button.
      }
      if (ownRound === round.current) change(changes);
    },
    [change, memberNumberContext],
  );

  const getTransaction = useCallback(async () => {
    // Makes a next page that is still loading stale. Its response can then no longer reset
    // loadingGetMore, so the change below does.
    round.current++;
    change({ loading: true, loadingGetMore: false, hasMoreFailed: false });
    await load(
      0,
      ({ items, totalResults, hasMore }) => {
        const total = Number(totalResults ?? items.length);
        return { transaction: items, total, hasMore, offset: PAGE_SIZE, noTransactions: total <= 0, loading: false };
      },
      { transaction: null, noTransactions: false, loading: false },
    );
  }, [change, load]);

  const getMore = useCallback(async () => {
    // Read from the ref, so a second press before the next render already sees loadingGetMore and
    // sends no duplicate request.
    const { offset, loadingGetMore } = latest.current;
    if (loadingGetMore) return;
    change({ loadingGetMore: true, hasMoreFailed: false });
    // The offset moves only on success: from 12, a page with count 12 leads to 24. A failure keeps
    // 12, so a retry asks for the same page.
    await load(
      offset,
      ({ items, count, hasMore }) => ({
        transaction: [...(latest.current.transaction ?? []), ...items],
        offset: offset + Number(count ?? items.length),
        hasMore,
        loadingGetMore: false,
      }),
      { loadingGetMore: false, hasMoreFailed: true },
    );
  }, [change, load]);

  const getPointsToExpire = useCallback(async () => {
    try {
      const { data } = await apiClient.get<readonly PointsToExpire[]>(
        `members/${memberNumberContext}/getPointsToExpire`,
      );
      if (!Array.isArray(data)) throw new Error('no list');
      // The list may still hold points that have expired, which no exchange can save.
      const upcoming = data.filter(({ ExpirationDt = '' }) => !dayjs(ExpirationDt).isBefore(dayjs(), 'day'));
      setPointsToExpire(upcoming);
      // The first entry left by the filter, which is the earliest date only if the response is
      // sorted by date.
      setNextExpire(upcoming[0]?.ExpirationDt);
    } catch {
      setNextExpire(undefined);
    }
  }, [memberNumberContext, setPointsToExpire, setNextExpire]);

  const setTransactionData = useCallback(
    (transaction: readonly Activity[]) => {
      // Drops pages still on their way, so they cannot be appended to the list set here.
      // loadingGetMore is cleared because the dropped response would have done it, and getMore
      // returns early while it is true.
      round.current++;
      change({ transaction, loadingGetMore: false });
    },
    [change],
  );
  const setOffset = useCallback((offset: number) => change({ offset }), [change]);

  return {
    ...statement,
    pointsToExpireData,
    nextExpire: pointsToExpireData && nextExpire,
    getTransaction,
    getMore,
    getPointsToExpire,
    setTransactionData,
    setOffset,
  };
});
