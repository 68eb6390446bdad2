import { type Answer, Refusal, RequestFailure } from '../services/client';

export interface TransferOutcome {
  readonly status?: number;
  /** No answer, or one that says nothing: the points may be on their way. */
  readonly isUnknown?: boolean;
  readonly code?: string;
  readonly message?: string;
  readonly title?: string;
  readonly buttonText?: string;
  readonly MFA_Token?: string | undefined;
  readonly MFA_TransactionID?: string | undefined;
  readonly Authorized?: boolean;
  readonly Fraud?: boolean;
}

/** Another amount may pass. */
export const isTooMuch = ({ code }: TransferOutcome) => code === 'OB0020' || code === 'OB0021';

const limitTexts = (code: string) =>
  isTooMuch({ code })
    ? { title: 'Quantidade máxima atingida', buttonText: 'Tentar outro valor' }
    : { title: 'Limite de transações atingido', buttonText: 'Voltar para o início' };

function refused({ status, data }: Refusal, proof: TransferOutcome): TransferOutcome {
  if (status >= 500) return { isUnknown: true };
  if (status === 400) {
    const { code = '', message = '' } = data?.event ?? {};
    return { status, code, message, ...limitTexts(code) };
  }
  if (status === 403 && data) {
    const { Token = proof.MFA_Token, TransactionID = proof.MFA_TransactionID, Authorized, Fraud } = data;
    return { status, MFA_Token: Token, MFA_TransactionID: TransactionID, Authorized, Fraud };
  }
  return { status };
}

/** Sends, and reads what became of it. `proof` is what the last refusal waited for. */
export async function outcomeOf(send: () => Promise<Answer>, proof: TransferOutcome): Promise<TransferOutcome> {
  try {
    await send();
    return { status: 200 };
  } catch (error) {
    if (error instanceof Refusal) return refused(error, proof);
    // The client has opened a page of its own, which says what is wrong.
    const hasOpenedPage = error instanceof RequestFailure && !!error.response;
    return hasOpenedPage ? {} : { isUnknown: true };
  }
}
