import { isAlone } from '../config/environments';
import type { ProtectedOperation, EnteredCode, UseCode } from '../navigation/Area';
import type { GenericErrorParams } from '../navigation/failureParams';
import { useAuth } from '../providers/AuthProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { navigate, resetTo, getCurrentVisit } from '../services/navigation';
import { isDone, type Outcome } from './outcome';

/** An operation that a page's submit button starts, such as an exchange or a transfer of points. */
interface Operation {
  readonly origin: ProtectedOperation;
  /** Called with the entered code if one was required. Resolves to undefined while another run is in progress. */
  readonly send: (entered?: EnteredCode) => Promise<Outcome | undefined>;
  readonly onDone: (outcome: Outcome) => void;
  /** Returns to the page with the submit button. */
  readonly goBack: () => void;
  /** Handles specific refusals; returns false for the others. */
  readonly onRefused?: (outcome: Outcome) => boolean;
  /** Error page with a retry, for all other refusals. */
  readonly failure?: GenericErrorParams;
  /** Error page for an unknown outcome. Without it the page with the submit button shows a notice. */
  readonly unknown?: { readonly title: string; readonly subtitle: string };
  /** Whether members blocked by the fraud check are sent to the help centre. */
  readonly namesHelpCentre?: boolean;
}

/**
 * Returns a function that runs the operation and opens the page for its outcome. Resolves to false if the entered code
 * was wrong.
 */
export function useOperation(operation: Operation) {
  const { origin, send, onDone, goBack, onRefused, failure, unknown, namesHelpCentre = true } = operation;
  const callRightNow = useHelpCentre();
  const { logout } = useAuth();

  async function runOperation(entered?: EnteredCode): Promise<boolean> {
    const visit = getCurrentVisit();
    const outcome = await send(entered);
    if (!outcome || visit.hasEnded()) return true;

    if (isDone(outcome)) onDone(outcome);
    else if (outcome.Fraud && !namesHelpCentre) navigate('ErrorStatus', { headerVisible: true });
    else if (outcome.Fraud) {
      navigate('ErrorStatus', {
        headerVisible: true,
        subtitle: 'Para continuar a usar a Orby será necessário confirmar alguns dados com a Central de Ajuda da Orby.',
        buttonText: 'Abrir Central de Ajuda',
        redirect: () => callRightNow(),
        goBack: () => (isAlone ? void logout(() => resetTo('HomePage')) : resetTo('Home')),
      });
    } else if (outcome.Authorized === false) {
      const { MFA_Token: token, MFA_TransactionID: transactionID } = outcome;
      navigate('Mfa', { fraudInfo: { fraudValidationOrigin: origin, token, transactionID, repeat: runOperation } });
      // A new transaction means that another code was sent, not that this one was wrong.
      return transactionID !== entered?.transactionId;
    } else if (outcome.hasErrorPage && !outcome.isUnknown) return true;
    else if (outcome.isUnknown && unknown) {
      const goToExchanges = () => resetTo('MyExchanges');
      navigate('ErrorStatus', { ...unknown, buttonText: 'Ir para minhas trocas', redirect: goToExchanges });
    } else if (outcome.isUnknown || outcome.obstacle) {
      // That page shows the reason beside its button.
      if (entered || outcome.hasErrorPage) goBack();
    } else if (!onRefused?.(outcome)) {
      const tryAgain = () => {
        goBack();
        void runOperation();
      };
      navigate('GenericError', { ...failure, tryAgain });
    }
    return true;
  }
  return runOperation;
}

/** Repeats the operation with the entered code. */
export const useRepeat: UseCode = () => (entered) => entered.params.fraudInfo.repeat(entered);
