import { useCallback, useRef, useState } from 'react';

import { submitOnce } from '../exchange/outcome';
import { type Code, buildProof } from '../exchange/spend';
import { useSingleRun } from '../exchange/useSingleRun';
import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useParams } from '../providers/ParamsProvider';
import { useMemberState } from '../providers/useMemberState';
import { apiClient } from '../services/clients';

export interface Recipient {
  /** Whether the CPF belongs to a member who may receive points. */
  readonly Checked?: boolean;
  readonly FirstName?: string;
  readonly LastName?: string;
  /** The request failed, so the CPF may still belong to a member. */
  readonly hasFailed?: boolean;
}

const digitsOf = (cpf: string) => cpf.replace(/\D/g, '');
const isRefused = (error: unknown) => {
  const { status = 0 } = error as { readonly status?: number };
  return status >= 400 && status < 500;
};

/** The transfer that the member fills in over several pages. */
export const [PointsTransferProvider, usePointsTransfer] = createProvider(() => {
  const { partner } = useParams();
  const { memberNumberContext } = useMain();
  const [toMemberNumber, setToMemberNumber] = useMemberState('');
  const [points, setPoints] = useMemberState('');
  const [pointsTransferValidationData, setRecipient] = useMemberState<Recipient | null>(null);
  const [isChecking, setChecking] = useState(false);
  const latestCheck = useRef(0);
  const { outcome: pointsTransferData, isLoading: isSending, runOnce, clearOutcome } = useSingleRun();

  /** Checks whether the recipient is a member. Resolves to undefined if the transfer has been reset meanwhile. */
  const getPointsTransferValidation = useCallback(async () => {
    const ownCheck = ++latestCheck.current;
    setChecking(true);
    let recipient: Recipient;
    try {
      const path = `pointsTransferValidation/${memberNumberContext}?ToMemberNumber=${digitsOf(toMemberNumber)}`;
      recipient = (await apiClient.get<Recipient | undefined>(path)).data ?? { hasFailed: true };
    } catch (error) {
      recipient = isRefused(error) ? { Checked: false } : { hasFailed: true };
    }
    if (ownCheck !== latestCheck.current) return undefined;
    setChecking(false);
    setRecipient(recipient);
    return recipient;
  }, [memberNumberContext, toMemberNumber, setRecipient]);

  /** Sends the points. Resolves to the outcome, or to undefined while another transfer is running. */
  const sendPointsTransfer = useCallback(
    (...code: Code) => {
      const [, MFA_Token, MFA_TransactionID] = code;
      const recipient = digitsOf(toMemberNumber);
      const send = async () =>
        apiClient.submit('pointsTransfer', {
          MemberNumber: memberNumberContext,
          ToMemberNumber: recipient,
          Points: points,
          OriginRedempPartner_c: partner,
          ...(await buildProof(code)),
        });
      // Tells recipients apart without their CPFs on the device.
      const id = `transfer ${recipient.slice(-3)}`;
      return runOnce(() => submitOnce(id, send, { MFA_Token, MFA_TransactionID }));
    },
    [runOnce, memberNumberContext, toMemberNumber, points, partner],
  );

  const cleanTransferData = useCallback(
    (all = true) => {
      clearOutcome();
      setPoints('');
      if (!all) return;
      latestCheck.current++;
      setChecking(false);
      setToMemberNumber('');
      setRecipient(null);
    },
    [clearOutcome, setPoints, setToMemberNumber, setRecipient],
  );

  return {
    /** CPF of the recipient, with its mask. */
    toMemberNumber,
    setToMemberNumber,
    /** Digits only. */
    points,
    setPoints,
    pointsTransferValidationData,
    /** Outcome of the last transfer. */
    pointsTransferData,
    loading: isChecking || isSending,
    getPointsTransferValidation,
    sendPointsTransfer,
    cleanTransferData,
  };
});

/** Initial and surname, as in "B. Carvalho Lima". */
export const recipientName = (recipient: Recipient | null | undefined) =>
  `${recipient?.FirstName?.charAt(0) ?? ''}. ${recipient?.LastName ?? ''}`;
