import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { apiClient } from '../services/clients';

const AVAILABLE = 'voucher?limit=500&q=StatusCode=ORA_VOUC_STATUS_AVLBL';

/** What the member exchanged one by one, without a bag. */
export const [MemberVoucherProvider, useMembreVoucher] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [availableAmount, setAvailableAmount] = useState(0);

  const getTotalAvailableVouchers = useCallback(async () => {
    try {
      const { data } = await apiClient.get<{ items: unknown[] }>(`members/${memberNumberContext}/${AVAILABLE}`);
      setAvailableAmount(data.items.length);
    } catch {
      // The last count stays.
    }
  }, [memberNumberContext]);

  return { availableAmount, getTotalAvailableVouchers };
});
