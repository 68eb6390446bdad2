import { useVoucher } from '../exchange/VoucherProvider';
import { resetTo } from '../services/navigation';

export interface FailureParams {
  readonly title?: string;
  readonly message?: string;
  readonly origin?: string;
  /** In place of the home page. */
  readonly goStart?: () => void;
}

/** Leaves a failure behind: the next exchange must not begin with the outcome of this one. */
export function useWayToStart({ origin, goStart }: FailureParams) {
  const { clearVoucher } = useVoucher();
  return () => {
    if (origin === 'redemption') clearVoucher();
    if (goStart) goStart();
    else resetTo('HomePage');
  };
}
