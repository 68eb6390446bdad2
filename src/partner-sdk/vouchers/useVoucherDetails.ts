import { useCallback, useRef, useState } from 'react';

import { apiClient } from '../services/clients';
import type { MemberVoucher, PointsTransaction, SkuDetails } from './records';

interface Details {
  /** Absent until it has come. */
  readonly voucherDetails: MemberVoucher | undefined;
  readonly skuDetails: SkuDetails;
  readonly transactionDetails: PointsTransaction;
}

interface Answer {
  readonly voucher?: MemberVoucher;
  readonly skuDetails?: SkuDetails | null;
  readonly transactionDetails?: PointsTransaction | null;
}

const nothing: Details = { voucherDetails: undefined, skuDetails: {}, transactionDetails: {} };

/** The one voucher that is looked at, with its prize and its payment. */
export function useVoucherDetails(member: string) {
  const [details, setDetails] = useState(nothing);
  const wanted = useRef('');

  /** Ends in false when the voucher could not be loaded. */
  const getVoucherDetails = useCallback(
    async (id: string) => {
      wanted.current = id;
      // Another voucher's rules must not stand beside this one.
      setDetails(nothing);
      try {
        const { data } = await apiClient.get<Answer | undefined>(`members/${member}/voucher/${id}`);
        if (!data?.voucher) return false;
        const { voucher, skuDetails, transactionDetails } = data;
        if (wanted.current === id)
          setDetails({
            voucherDetails: voucher,
            skuDetails: skuDetails ?? {},
            transactionDetails: transactionDetails ?? {},
          });
        return true;
      } catch {
        return false;
      }
    },
    [member],
  );
  return { ...details, getVoucherDetails };
}
