import { isAlone } from '../config/environments';
import { useOperation } from '../exchange/useOperation';
import { navigate, reset } from '../services/navigation';
import { usePointsTransfer } from './PointsTransferProvider';

const goBack = () => navigate('P2PSummary');

/** Gives what sends the points, and opens what follows. */
export function useTransfer() {
  const { sendPointsTransfer, cleanTransferData } = usePointsTransfer();
  return useOperation({
    origin: 'p2p',
    async send(typed) {
      const outcome = await sendPointsTransfer(typed?.code, typed?.token, typed?.transactionId, typed?.capability);
      if (outcome?.Fraud) cleanTransferData();
      return outcome;
    },
    // Nobody gets back to the confirmation of what was sent.
    onDone: () => reset({ index: 1, routes: [{ name: 'Home' }, { name: 'P2PSuccess' }] }),
    goBack,
    onRefused({ status }) {
      // The summary tells of limits.
      if (status === 400) goBack();
      else navigate('P2PError');
      return true;
    },
    namesHelpCentre: isAlone,
  });
}
