import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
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
  const [counted, setCounted] = useState({ member: '', amount: 0 });
  // In the standalone app another member may sign in during the same visit.
  const availableAmount = counted.member === memberNumberContext ? counted.amount : 0;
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
      setCounted({ member: memberNumberContext, amount: data.items.length });
    } catch {
      // Keeps the last number.
    }
  }, [memberNumberContext]);

  const getVouchers = useCallback(async () => {
    await load();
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
