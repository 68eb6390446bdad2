import { useCallback, useRef, useState } from 'react';

import { useParams } from '../entry/ParamsProvider';
import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { apiClient } from '../services/clients';
import { proofOf } from '../services/memberChanges';
import { outcomeOf, type TransferOutcome } from './transferOutcome';

export interface Recipient {
  /** A member who may receive points. */
  readonly Checked?: boolean;
  readonly FirstName?: string;
  readonly LastName?: string;
  /** Nobody answered: it may be a member all the same. */
  readonly hasFailed?: boolean;
}

const digitsOf = (cpf: string) => cpf.replace(/\D/g, '');
const isRefused = (error: unknown) => {
  const { status = 0 } = error as { readonly status?: number };
  return status >= 400 && status < 500;
};

/** The transfer that a member makes up from page to page. */
export const [PointsTransferProvider, usePointsTransfer] = createProvider(() => {
  const { partner } = useParams();
  const { memberNumberContext } = useMain();
  const [toMemberNumber, setToMemberNumber] = useState('');
  const [points, setPoints] = useState('');
  const [pointsTransferValidationData, setRecipient] = useState<Recipient | null>(null);
  const [pointsTransferData, setOutcome] = useState<TransferOutcome>({});
  const [loading, setLoading] = useState(false);
  // At once: a second press may come before the first one is drawn.
  const isBusy = useRef(false);

  const oneAtATime = useCallback(async <T>(run: () => Promise<T>) => {
    if (isBusy.current) return undefined;
    isBusy.current = true;
    setLoading(true);
    try {
      return await run();
    } finally {
      isBusy.current = false;
      setLoading(false);
    }
  }, []);

  /** Asks whether the recipient is a member, and gives the answer. */
  const getPointsTransferValidation = useCallback(
    () =>
      oneAtATime(async (): Promise<Recipient> => {
        let recipient: Recipient;
        try {
          const path = `pointsTransferValidation/${memberNumberContext}?ToMemberNumber=${digitsOf(toMemberNumber)}`;
          recipient = (await apiClient.get<Recipient | undefined>(path)).data ?? { hasFailed: true };
        } catch (error) {
          recipient = isRefused(error) ? { Checked: false } : { hasFailed: true };
        }
        setRecipient(recipient);
        return recipient;
      }),
    [oneAtATime, memberNumberContext, toMemberNumber],
  );

  /** Sends the points once, and gives the outcome; nothing while another transfer is on its way. */
  const sendPointsTransfer = useCallback(
    (code?: string, token?: string, transactionId?: string, capability?: string) =>
      oneAtATime(async () => {
        // What became of the transfer before says nothing of this one, unless that waits for this code.
        if (!code) setOutcome({});
        const outcome = await outcomeOf(
          async () =>
            apiClient.post('pointsTransfer', {
              MemberNumber: memberNumberContext,
              ToMemberNumber: digitsOf(toMemberNumber),
              Points: points,
              OriginRedempPartner_c: partner,
              ...(await proofOf(code, token, transactionId)),
              ...(capability && { Capability: capability }),
            }),
          { MFA_Token: token, MFA_TransactionID: transactionId },
        );
        setOutcome(outcome);
        return outcome;
      }),
    [oneAtATime, memberNumberContext, toMemberNumber, points, partner],
  );

  const cleanTransferData = useCallback((all = true) => {
    setOutcome({});
    setPoints('');
    if (!all) return;
    setToMemberNumber('');
    setRecipient(null);
  }, []);

  return {
    /** The recipient's CPF with its mask. */
    toMemberNumber,
    setToMemberNumber,
    /** Digits. */
    points,
    setPoints,
    pointsTransferValidationData,
    /** What became of the last transfer. */
    pointsTransferData,
    loading,
    getPointsTransferValidation,
    sendPointsTransfer,
    cleanTransferData,
  };
});

/** "B. Carvalho Lima". */
export const recipientName = (recipient: Recipient | null | undefined) =>
  `${recipient?.FirstName?.charAt(0) ?? ''}. ${recipient?.LastName ?? ''}`;
