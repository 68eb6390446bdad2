/*
 * Keeps the member's recent and finished orders as two separately paged lists, together with the
 * number of orders, and shares them through a provider. Callers name a status, and the call is
 * passed on to the matching list's loader. The lists and the quantity request build their
 * addresses from the current member number.
 */
import { useCallback } from 'react';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useMemberState } from '../providers/useMemberState';
import { apiClient } from '../services/clients';
import type { Order } from './records';
import { usePagedList } from './usePagedList';

export type OrdersStatus = 'RECENT' | 'NOT_RECENT';

/**
 * Serves both as the limit in the address and as the page size given to the list hook, so the two
 * can't drift apart.
 */
const PAGE_SIZE = 10;

function useOrdersOf(member: string, status: OrdersStatus) {
  // Memoised so that the list hook gets the same function until the member or status changes. For
  // recent orders at offset 10 the address ends in status=RECENT&limit=10&offset=10.
  const addressOf = useCallback(
    (offset: number) => `member/${member}/orders?status=${status}&limit=${PAGE_SIZE}&offset=${offset}`,
    [member, status],
  );
  return usePagedList<Order>(addressOf, PAGE_SIZE);
}

/** Orders that the member placed through the bag. */
export const [OrderProvider, useOrders] = createProvider(() => {
  const { memberNumberContext } = useMain();
  // Undefined means that no quantity is known. A failed request stores 0, so 0 alone doesn't prove
  // that the member has no orders.
  const [availableAmount, setAvailableAmount] = useMemberState<number | undefined>(undefined);
  const { list: ordersRecent, load: getRecent, loadMore: getMoreRecent } = useOrdersOf(memberNumberContext, 'RECENT');
  const {
    list: ordersFinished,
    load: getFinished,
    loadMore: getMoreFinished,
  } = useOrdersOf(memberNumberContext, 'NOT_RECENT');

  const getOrders = useCallback(
    (status: OrdersStatus) => (status === 'RECENT' ? getRecent() : getFinished()),
    [getRecent, getFinished],
  );
  const getMoreOrders = useCallback(
    (status: OrdersStatus) => (status === 'RECENT' ? getMoreRecent() : getMoreFinished()),
    [getMoreRecent, getMoreFinished],
  );

  const getOrdersQuantity = useCallback(async () => {
    try {
      const { data } = await apiClient.get<{ quantity?: number }>(`member/${memberNumberContext}/orders/quantity`);
      setAvailableAmount(data.quantity);
    } catch {
      setAvailableAmount(0);
    }
  }, [memberNumberContext, setAvailableAmount]);

  return {
    ordersRecent,
    ordersFinished,
    availableAmount,
    getOrders,
    getMoreOrders,
    getOrdersQuantity,
  };
});
