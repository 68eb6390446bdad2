import { notifyOutcome } from '@/platform/modal/DoubleTapGuard';

import type { ProtectedOperation, EnteredCode, UseCode } from '../navigation/Area';
import type { GenericErrorParams } from '../navigation/failureParams';
import { useFraudErrorPage } from '../providers/useFraudErrorPage';
import { getCurrentVisit, navigate } from '../services/navigation';
import { isDone, type Outcome } from './outcome';

/** Params of the page "ErrorStatus". */
export interface UnknownOutcomePage {
  readonly title: string;
  readonly subtitle: string;
  readonly buttonText: string;
  readonly redirect: () => void;
}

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
  /** Error page for an unknown outcome, with a link to where the member can check it instead of a retry. */
  readonly unknown: UnknownOutcomePage;
  /** Whether members blocked by the fraud check are sent to the help centre. */
  readonly hasFraudHelp?: boolean;
}

/**
 * Returns a function that runs the operation and opens the page for its outcome. Resolves to false if the entered code
 * was wrong.
 */
export function useOperation(operation: Operation) {
  const { origin, send, onDone, goBack, onRefused, failure, unknown, hasFraudHelp = true } = operation;
  const openFraudError = useFraudErrorPage(hasFraudHelp);

  async function runOperation(entered?: EnteredCode): Promise<boolean> {
    const visit = getCurrentVisit();
    const outcome = await send(entered);
    if (!outcome || visit.hasEnded()) return true;

    notifyOutcome();
    if (isDone(outcome)) onDone(outcome);
    else if (outcome.Fraud) openFraudError();
    else if (outcome.Authorized === false) {
      const { MFA_Token: token, MFA_TransactionID: transactionID } = outcome;
      navigate('Mfa', { fraudInfo: { fraudValidationOrigin: origin, token, transactionID, repeat: runOperation } });
      // A new transaction means that another code was sent, not that this one was wrong.
      return transactionID !== entered?.transactionId;
    } else if (outcome.hasErrorPage) return true;
    else if (outcome.isUnknown) navigate('ErrorStatus', unknown);
    else if (outcome.obstacle) {
      // That page shows the reason beside its button.
      if (entered) goBack();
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
export const useRepeat: UseCode = () => (entered) => entered.params.fraudInfo!.repeat!(entered);
