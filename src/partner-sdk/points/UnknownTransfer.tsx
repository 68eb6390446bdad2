import { useCallback } from 'react';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { reset, resetTo } from '../services/navigation';
import { usePointsTransfer } from './PointsTransferProvider';
import { UnknownResult } from './UnknownResult';

/** In place of the summary, whose button must not be pressed again. */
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
        reset({ index: 1, routes: [{ name: 'Home' }, { name: 'Extract' }] });
      }}
      onStart={goHome}
    />
  );
}
