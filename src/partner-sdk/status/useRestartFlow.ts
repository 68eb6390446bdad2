import { useVoucher } from '../exchange/VoucherProvider';
import type { FailureParams } from '../navigation/failureParams';
import { resetTo } from '../services/navigation';

/**
 * Returns a function that opens the home page. After an exchange it also clears the result, which the next exchange
 * would show.
 */
export function useRestartFlow({ origin, goStart }: FailureParams) {
  const { clearVoucher } = useVoucher();
  return () => {
    if (origin === 'redemption') clearVoucher();
    if (goStart) goStart();
    else resetTo('HomePage');
  };
}
