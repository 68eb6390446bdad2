import { useCallback, useRef, useState } from 'react';

import { apiClient } from '../services/clients';
import { pruneNulls } from '../utils/pruneNulls';
import type { MemberVoucher, PointsTransaction, SkuDetails } from './records';

interface Details {
  /** Undefined until it has loaded. */
  readonly voucherDetails: MemberVoucher | undefined;
  readonly skuDetails: SkuDetails;
  readonly transactionDetails: PointsTransaction;
}

interface DetailsResponse {
  readonly voucher?: MemberVoucher;
  readonly skuDetails?: SkuDetails | null;
  readonly transactionDetails?: PointsTransaction | null;
}

const nothing: Details = { voucherDetails: undefined, skuDetails: {}, transactionDetails: {} };

/** Returns the opened voucher with its prize and payment, and the function that loads it. */
export function useVoucherDetails(member: string) {
  const [details, setDetails] = useState(nothing);
  const wanted = useRef('');

  /** Resolves to false if the voucher couldn't be loaded. */
  const getVoucherDetails = useCallback(
    async (id: string) => {
      wanted.current = id;
      // Clears the previous voucher, whose rules must not appear beside this one.
      setDetails(nothing);
      try {
        const { data } = await apiClient.get<DetailsResponse | undefined>(`members/${member}/voucher/${id}`);
        if (!data?.voucher) return false;
        const { voucher, skuDetails, transactionDetails } = pruneNulls(data);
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
