/*
 * Provides the member's vouchers page by page, the number of available ones, and the voucher
 * details. The list and the number come from separate requests, and both addresses contain the
 * member number, so another member gives new callbacks.
 */
import { useCallback } from 'react';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useMemberState } from '../providers/useMemberState';
import { apiClient } from '../services/clients';
import { AVAILABLE, type MemberVoucher } from './records';
import { usePagedList } from './usePagedList';
import { useVoucherDetails } from './useVoucherDetails';

const PAGE_SIZE = 20;
/** Upper limit for the number in the tab bar. */
const MOST = 500;

/** Prizes that the member exchanged one by one, without the bag. */
export const [MemberVoucherProvider, useMembreVoucher] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [availableAmount, setAvailableAmount] = useMemberState(0);
  const addressOf = useCallback(
    (offset: number) => `members/${memberNumberContext}/voucher?offset=${offset}&limit=${PAGE_SIZE}`,
    [memberNumberContext],
  );
  const {
    list: memberVoucherData,
    load,
    loadMore: getMoreVouchers,
  } = usePagedList<MemberVoucher>(addressOf, PAGE_SIZE);

  const getTotalAvailableVouchers = useCallback(async () => {
    try {
      const path = `members/${memberNumberContext}/voucher?limit=${MOST}&q=StatusCode=${AVAILABLE}`;
      const { data } = await apiClient.get<{ items: unknown[] }>(path);
      // Counts the entries of a single answer instead of reading a total, so the request asks for
      // up to 500 at once. A failed request leaves the number as it was.
      setAvailableAmount(data.items.length);
    } catch {
      // Keeps the last number.
    }
  }, [memberNumberContext, setAvailableAmount]);

  const getVouchers = useCallback(async () => {
    await load();
    // Not awaited: callers wait for the list only, and the number follows later. It can't cause an
    // unhandled rejection, since the function catches its own errors.
    void getTotalAvailableVouchers();
  }, [load, getTotalAvailableVouchers]);

  return {
    memberVoucherData,
    availableAmount,
    getVouchers,
    getMoreVouchers,
    getTotalAvailableVouchers,
    ...useVoucherDetails(memberNumberContext),
  };
});
