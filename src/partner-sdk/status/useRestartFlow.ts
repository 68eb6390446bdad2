import { useVoucher } from '../exchange/VoucherProvider';
import type { FailureParams } from '../navigation/failureParams';
import { resetTo } from '../services/navigation';

/** Leaves a failure behind: the next exchange must not begin with the outcome of this one. */
export function useRestartFlow({ origin, goStart }: FailureParams) {
  const { clearVoucher } = useVoucher();
  return () => {
    if (origin === 'redemption') clearVoucher();
    if (goStart) goStart();
    else resetTo('HomePage');
  };
}
