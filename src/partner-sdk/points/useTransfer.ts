import { isStandalone } from '../config/environments';
import { useOperation } from '../exchange/useOperation';
import { navigate, reset } from '../services/navigation';
import { usePointsTransfer } from './PointsTransferProvider';

const goBack = () => navigate('P2PSummary');

/** Returns a function that sends the points and opens the result. */
export function useTransfer() {
  const { sendPointsTransfer, cleanTransferData } = usePointsTransfer();
  return useOperation({
    origin: 'p2p',
    async send(entered) {
      const outcome = await sendPointsTransfer(
        entered?.code,
        entered?.token,
        entered?.transactionId,
        entered?.capability,
      );
      if (outcome?.Fraud) cleanTransferData();
      return outcome;
    },
    // Resets the stack, so that "back" doesn't return to the summary.
    onDone: () => reset({ index: 1, routes: [{ name: 'Home' }, { name: 'P2PSuccess' }] }),
    goBack,
    onRefused({ status }) {
      // The summary shows the message about the limit.
      if (status === 400) goBack();
      else navigate('P2PError');
      return true;
    },
    unknown: {
      title: 'Não sabemos se o envio foi concluído',
      subtitle: 'A resposta não chegou até aqui. Confira no seu histórico de atividades antes de enviar de novo.',
      buttonText: 'Ver histórico de atividades',
      redirect: () => {
        cleanTransferData();
        reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Extract' }] });
      },
    },
    hasFraudHelp: isStandalone,
  });
}
