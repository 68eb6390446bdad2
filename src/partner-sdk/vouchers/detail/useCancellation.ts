import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useHelpCentre } from '../../providers/useHelpCentre';
import { getCurrentVisit } from '../../services/navigation';
import type { SkuDetails } from '../records';
import type { VoucherDialogData } from './VoucherDialog';

/** The partner's terms for cancelling a prize. */
export type Terms = Pick<SkuDetails, 'isCancellable' | 'cancellationRules'>;

const title = 'Cancelar item';
export const isNotCancellable: VoucherDialogData = {
  title,
  message:
    'O parceiro não permite que esse item seja cancelado. Abra a central de ajuda para saber zure sobre cancelamento de itens.',
  buttonText: 'Abrir Central de Ajuda',
};
const failed: VoucherDialogData = {
  title,
  message: 'Não foi possível verificar se este item pode ser cancelado.',
  buttonText: 'Tentar novamente',
};

/** Returns what the member must read before cancelling; undefined if there is nothing. */
function dialogOf({ isCancellable, cancellationRules }: Terms): VoucherDialogData | undefined {
  if (!isCancellable) return isNotCancellable;
  if (!cancellationRules || cancellationRules.length < 2) return undefined;
  return { title, message: cancellationRules, buttonText: 'Continuar', hasIconRight: true };
}

interface CancellationOptions {
  readonly getTerms: () => Promise<Terms>;
  /** Called when the member continues after reading the rules. */
  readonly onContinue: () => void;
  /** Opens the cancellation page. */
  readonly cancel: () => void;
}

/**
 * Returns `begin`, which checks the partner's terms and opens the cancellation page, and the props of the dialog for
 * these terms.
 */
export function useCancellation({ getTerms, onContinue, cancel }: CancellationOptions) {
  const callRightNow = useHelpCentre();
  const { isFocused } = useNavigation();
  const [data, setData] = useState<VoucherDialogData>();
  const [visible, setVisible] = useState(false);
  const [isChecking, setChecking] = useState(false);
  const closeModal = () => setVisible(false);

  async function begin() {
    const visit = getCurrentVisit();
    setChecking(true);
    const question = await getTerms().then(dialogOf, () => failed);
    setChecking(false);
    if (visit.hasEnded() || !isFocused()) return;
    if (!question) return cancel();
    setData(question);
    setVisible(true);
  }

  function handleContinue() {
    closeModal();
    if (data === isNotCancellable) callRightNow();
    else if (data === failed) void begin();
    else {
      onContinue();
      cancel();
    }
  }
  return { begin: () => void begin(), isChecking, dialog: { data, visible, closeModal, handleContinue } };
}
