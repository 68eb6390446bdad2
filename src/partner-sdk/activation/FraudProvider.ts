import { useCallback, useState } from 'react';

import { digitsOf } from '@/utils/digitsOf';

import { isAlone } from '../config/environments';
import { createProvider } from '../providers/createProvider';
import { useUser } from '../providers/UserProvider';
import { Refusal } from '../services/client';
import { apiClient } from '../services/clients';
import { knownFingerprint } from '../services/fingerprint';
import { partnerStorage } from '../services/partnerStorage';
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
const ACTIVE = 'ORA_MEM_STATUS_ACTIVE';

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
  // The programme may know an older phone of who is about to join: codes go to the one that was just given.
  const isMember = user.StatusCode === ACTIVE;
  const codePhone = (isMember && user.Phone_c) || digitsOf(memberEmbedded?.phone) || user.Phone_c;
  const codeEmail = (isMember && user.Email_c) || memberEmbedded?.email || user.Email_c;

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
          EmailAddress: codeEmail,
          MobileNumber: codePhone,
          OriginIPAddress: '127.0.0.1',
          UpdateMember: updateMember,
          IntegrationContext: integrationContext,
          Token: token || (isAlone ? await partnerStorage.get('@accessTokenVirla') : undefined),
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
    [user.MemberNumber, memberEmbedded?.cpf, codePhone, codeEmail],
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

  return { isLoadingFraud, codePhone, sendFraudAnalyze, sendFingerPrintValidation };
});
