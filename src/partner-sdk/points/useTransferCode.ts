import type { TypedCode } from '../navigation/Area';
import { usePointsTransfer } from './PointsTransferProvider';
import { useTransferOutcome } from './useTransferOutcome';

/** Sends the points with the code that the member was asked for. */
export function useTransferCode() {
  const { sendPointsTransfer } = usePointsTransfer();
  const leadOn = useTransferOutcome();
  return async ({ code, token, transactionId, capability }: TypedCode) => {
    const outcome = await sendPointsTransfer(code, token, transactionId, capability);
    if (outcome?.Authorized === false && !outcome.Fraud) return false;
    leadOn(outcome);
    return true;
  };
}
