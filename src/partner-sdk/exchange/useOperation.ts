import { isAlone } from '../config/environments';
import type { HeldUp, TypedCode, UseCode } from '../navigation/Area';
import type { GenericErrorParams } from '../navigation/failureParams';
import { useAuth } from '../providers/AuthProvider';
import { useHelpCentre } from '../providers/useHelpCentre';
import { navigate, resetTo, getCurrentVisit } from '../services/navigation';
import { isDone, type Outcome } from './outcome';

/** What the member sends off by a page's button, such as an exchange or a gift of points. */
interface Operation {
  readonly origin: HeldUp;
  /** With the code that was asked for, if any. Gives nothing while another one is on its way. */
  readonly send: (typed?: TypedCode) => Promise<Outcome | undefined>;
  readonly onDone: (outcome: Outcome) => void;
  /** Leads back to the page with the button. */
  readonly goBack: () => void;
  /** Opens what tells of certain refusals, and says whether it did. */
  readonly onRefused?: (outcome: Outcome) => boolean;
  /** For all others, which can be tried again. */
  readonly failure?: GenericErrorParams;
  /** Nobody knows whether it was done. Without it the page with the button says so. */
  readonly unknown?: { readonly title: string; readonly subtitle: string };
  /** Whom the fraud check holds up is sent to the help centre. */
  readonly namesHelpCentre?: boolean;
}

/** Gives what sends it off and opens what follows. It ends in false when the code was wrong. */
export function useOperation(operation: Operation) {
  const { origin, send, onDone, goBack, onRefused, failure, unknown, namesHelpCentre = true } = operation;
  const callRightNow = useHelpCentre();
  const { logout } = useAuth();

  async function runOperation(typed?: TypedCode): Promise<boolean> {
    const visit = getCurrentVisit();
    const outcome = await send(typed);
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
      // Another transaction brings a code of its own.
      return transactionID !== typed?.transactionId;
    } else if (outcome.isTold && !outcome.isUnknown) return true;
    else if (outcome.isUnknown && unknown) {
      const goToExchanges = () => resetTo('MyExchanges');
      navigate('ErrorStatus', { ...unknown, buttonText: 'Ir para minhas trocas', redirect: goToExchanges });
    } else if (outcome.isUnknown || outcome.lack) {
      // The page itself says so.
      if (typed || outcome.isTold) goBack();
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

/** Goes on with the code that the member has typed. */
export const useRepeat: UseCode = () => (typed) => typed.params.fraudInfo.repeat(typed);
