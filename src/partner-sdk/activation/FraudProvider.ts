import { useCallback, useState } from 'react';

import { digitsOf } from '@/utils/digitsOf';

import { createProvider } from '../providers/createProvider';
import { useUser } from '../providers/UserProvider';
import { Refusal } from '../services/client';
import { apiClient } from '../services/clients';
import { knownFingerprint } from '../services/fingerprint';
import { useMemberEmbedded } from './MemberEmbeddedProvider';

export type Capability = 'sms' | 'call';

/** What the fraud check says of an operation that waits for a code. */
export interface FraudRecord {
  readonly fraud?: boolean;
  readonly authorized?: boolean;
  readonly token?: string;
  readonly transactionID?: string;
  /** How many more codes the member may ask for. */
  readonly passcodeAttemptsLeft?: number | string;
  readonly idDevice?: string | number;
  readonly code?: string;
  readonly status?: number;
}

const FORBIDDEN = 403;

function readRefusal({ status, data }: Refusal): FraudRecord {
  return {
    fraud: data.Fraud,
    authorized: data.Authorized,
    transactionID: data.TransactionID,
    token: data.Token,
    idDevice: data.IDDevice,
    passcodeAttemptsLeft: data.passcodeAttemptsLeft,
    code: data.event?.code,
    status,
  };
}

/** Asks the fraud check for codes, for members and for those who are about to join. */
export const [FraudProvider, useFraud] = createProvider(() => {
  const { user } = useUser();
  const { memberEmbedded } = useMemberEmbedded();
  const [isLoadingFraud, setLoading] = useState(false);

  /** Sends a code. Nothing comes back when that failed. */
  const sendFraudAnalyze = useCallback(
    async (
      updateMember: boolean,
      token?: string,
      transactionId?: string,
      capability?: Capability,
      integrationContext?: string,
    ): Promise<FraudRecord | undefined> => {
      setLoading(true);
      try {
        const { status, data } = await apiClient.post('fraud/analyse', {
          CPF_c: user.MemberNumber || memberEmbedded?.cpf,
          FingerPrint: await knownFingerprint(),
          EmailAddress: user.Email_c || memberEmbedded?.email,
          MobileNumber: user.Phone_c || digitsOf(memberEmbedded?.phone),
          OriginIPAddress: '127.0.0.1',
          UpdateMember: updateMember,
          IntegrationContext: integrationContext,
          Token: token,
          TransactionID: transactionId,
          Capability: capability,
        });
        if (status !== 200 || !data) return undefined;
        return {
          fraud: data.Fraud,
          authorized: data.Authorized,
          transactionID: data.TransactionID,
          token: data.Token,
          passcodeAttemptsLeft: data.passcode_attempts_left,
        };
      } catch (error) {
        const isHeld = error instanceof Refusal && error.status === FORBIDDEN && error.data;
        return isHeld ? readRefusal(error) : undefined;
      } finally {
        setLoading(false);
      }
    },
    [user, memberEmbedded],
  );

  /** Proves with a code that this device is the member's. */
  const sendFingerPrintValidation = useCallback(
    async (
      code: string,
      token: string,
      transactionId: string,
      idDevice?: string | number,
      capability?: Capability,
    ): Promise<{ readonly Authorized?: boolean; readonly data?: { readonly authorized?: boolean } } | undefined> => {
      setLoading(true);
      try {
        const { data } = await apiClient.post('fraud/fingerprint', {
          MemberId: user.MemberNumber,
          Code: code,
          Token: token,
          TransactionID: transactionId,
          IDDevice: idDevice === undefined ? undefined : String(idDevice),
          Capability: capability,
        });
        return data;
      } catch {
        return undefined;
      } finally {
        setLoading(false);
      }
    },
    [user.MemberNumber],
  );

  return { isLoadingFraud, sendFraudAnalyze, sendFingerPrintValidation };
});
