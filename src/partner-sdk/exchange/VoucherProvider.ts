import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';

/** What became of an exchange, as the back-end told it. */
type Outcome = Readonly<Record<string, any>>;

const none: Outcome = {};

/** The exchange of points for prizes that a member makes up from page to page. */
export const [VoucherProvider, useVoucher] = createProvider(() => {
  const [voucher, setVoucher] = useState(none);
  const [cellPhone, setCellPhone] = useState('');

  const clearVoucher = useCallback(() => {
    setVoucher(none);
    setCellPhone('');
  }, []);

  return {
    /** What became of the last exchange. */
    voucher,
    /** Where a prize for a phone number goes. */
    cellPhone,
    setCellPhone,
    clearVoucher,
  };
});
