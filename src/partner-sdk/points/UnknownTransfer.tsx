/*
 * Tells the member that the transfer may or may not have gone through, and leads to the statement
 * or to Home. Each way out, the back press included, first clears the transfer data and then
 * resets the stack.
 */
import { useCallback } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { reset, resetTo } from '../services/navigation';
import { usePointsTransfer } from './PointsTransferProvider';
import { UnknownResult } from './UnknownResult';

/** Replaces the summary when the outcome is unknown, so that the transfer can't be sent again. */
export function UnknownTransfer() {
  const { cleanTransferData } = usePointsTransfer();
  const goHome = useCallback(() => {
    cleanTransferData();
    resetTo('Home');
  }, [cleanTransferData]);
  useBackPress(goHome);
  return (
    <UnknownResult
      title="Não sabemos se o envio foi concluído"
      text="A resposta não chegou até aqui. Confira no seu histórico de atividades antes de enviar de novo."
      onStatement={() => {
        cleanTransferData();
        // Home lies beneath Extract, so back from the statement doesn't return here.
        reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Extract' }] });
      }}
      onStart={goHome}
    />
  );
}
