import { useCallback } from 'react';

import { navigate, reset } from '../services/navigation';
import { usePointsTransfer } from './PointsTransferProvider';
import type { TransferOutcome } from './transferOutcome';

/** Gives what leads on after a transfer was sent, from the summary or with a code. */
export function useTransferOutcome() {
  const { cleanTransferData } = usePointsTransfer();
  return useCallback(
    (outcome: TransferOutcome | undefined) => {
      if (!outcome) return;
      const { status, Fraud, Authorized, isUnknown } = outcome;
      if (Fraud) {
        cleanTransferData();
        navigate('ErrorStatus', { headerVisible: true });
      } else if (Authorized === false) {
        navigate('Mfa', {
          fraudInfo: {
            fraudValidationOrigin: 'p2p',
            token: outcome.MFA_Token,
            transactionID: outcome.MFA_TransactionID,
          },
        });
        // Nobody gets back to the confirmation of what was sent.
      } else if (status === 200) reset({ index: 1, routes: [{ name: 'Home' }, { name: 'P2PSuccess' }] });
      // The summary shows both.
      else if (status === 400 || isUnknown) navigate('P2PSummary');
      else if (status) navigate('P2PError');
    },
    [cleanTransferData],
  );
}
