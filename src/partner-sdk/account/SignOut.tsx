/*
 * Asks for confirmation, signs the member out and then opens a page for either result. Pressing
 * the entry opens the dialog, which stays open with a loading button until logout settles. Success
 * leads to HomePage, failure to GenericError.
 */
import { useEffect, useState } from 'react';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { MenuRow } from '../components/MenuRow';
import { Dialog } from '../design-system/Dialog';
import { Text } from '../design-system/Text';
import { useAuth } from '../providers/AuthProvider';
import { getCurrentVisit } from '../services/navigation';

const DIALOG = 'minha-conta/modal-sair-da-conta';

/** Menu entry that signs the member out after a confirmation; only in the standalone app. */
export function SignOut() {
  const { logout } = useAuth();
  const { trackLogEvent, trackScreenView } = useAnalytics();
  const [isAsking, setAsking] = useState(false);
  const [isBusy, setBusy] = useState(false);

  // Logs a view each time the dialog opens. Closing it runs the effect again, but the condition
  // skips the log.
  useEffect(() => {
    if (isAsking) trackScreenView('page_view', DIALOG);
  }, [isAsking, trackScreenView]);

  const ask = () => {
    trackLogEvent('minha-conta', 'clique:botao', 'sair-da-conta');
    setAsking(true);
  };
  const close = () => {
    trackLogEvent(DIALOG, 'clique:botao', 'fechar');
    setAsking(false);
  };
  const signOut = async () => {
    // Taken before logout, so that the later navigation uses the visit in which the button was
    // pressed.
    const visit = getCurrentVisit();
    trackLogEvent(DIALOG, 'clique:botao', 'sair-da-conta');
    setBusy(true);
    // Turns a rejection into true and success into false. The lines below thus run in both cases,
    // and the dialog can't stay stuck in its loading state after a failed logout.
    const failure = await logout().then(
      () => false,
      () => true,
    );
    setBusy(false);
    setAsking(false);
    if (!failure) return visit.navigate('HomePage');
    return visit.navigate('GenericError', {
      title: 'Ops! Algo deu errado',
      message: 'Não foi possível sair da conta. Tente novamente zure tarde.',
      tag: true,
      contentEventCategory: 'minha-conta',
    });
  };

  return (
    <>
      <MenuRow title="Sair da conta" onPress={ask} />
      <Dialog
        visible={isAsking}
        hasHeader
        titleHeader="Sair da conta"
        onClose={close}
        hasPrimaryButton
        textPrimaryButton="Sair da conta"
        loadingPrimaryButton={isBusy}
        onPressPrimaryButton={() => void signOut()}
      >
        <Text>Você quer mesmo sair da sua conta Orby?</Text>
      </Dialog>
    </>
  );
}
