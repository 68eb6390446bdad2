/*
 * Holds the two requests of the fraud check and the contact details that codes are sent to.
 * sendFraudAnalyze asks for a code and turns the answer, whether a 200 or a 403, into one
 * FraudRecord; the token and transaction ID in it are what sendFingerPrintValidation takes
 * together with the code typed by the member. Both share one loading flag and resolve to undefined
 * on failure instead of throwing, so callers must handle that case.
 */
import { useCallback, useState } from 'react';

import { digitsOf } from '@/utils/digitsOf';

import { isStandalone } from '../config/environments';
import { createProvider } from '../providers/createProvider';
import { useUser } from '../providers/UserProvider';
import { type FraudResponse, HttpError } from '../services/client';
import { apiClient } from '../services/clients';
import { getFingerprint } from '../services/fingerprint';
import type { Capability } from '../services/memberChanges';
import { partnerStorage } from '../services/partnerStorage';
import { useMemberEmbedded } from './MemberEmbeddedProvider';

interface CodeResponse extends FraudResponse {
  /**
   * A 200 spells this name with underscores, a 403 in camel case; both end up as
   * passcodeAttemptsLeft in the record.
   */
  readonly passcode_attempts_left?: number | string;
}

/**
 * The flag may stand at the top level or inside data, in different spellings. The body is handed
 * on as it came, so the caller has to look at both.
 */
interface DeviceResponse {
  readonly Authorized?: boolean;
  readonly data?: { readonly authorized?: boolean };
}

/** Result of the fraud check for an operation that requires a code. */
export interface FraudRecord {
  readonly fraud?: boolean;
  readonly authorized?: boolean;
  readonly token?: string;
  readonly transactionID?: string;
  /** How many more codes the member may request. */
  readonly passcodeAttemptsLeft?: number | string;
  /**
   * sendFraudAnalyze fills idDevice, code and status only from a 403; after a 200 they are
   * undefined.
   */
  readonly idDevice?: string | number;
  readonly code?: string;
  readonly status?: number;
}

const FORBIDDEN = 403;
const ACTIVE = 'ORA_MEM_STATUS_ACTIVE';

/**
 * A 403 with a body is an answer of the fraud check rather than a failure, so its details are
 * kept. Any other status, or a 403 without a body, gives undefined.
 */
function toFraudRecord({ status, data }: HttpError): FraudRecord | undefined {
  if (status !== FORBIDDEN || !data) return undefined;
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

/** Requests codes from the fraud check, for members and for customers who are joining. */
export const [FraudProvider, useFraud] = createProvider(() => {
  const { user } = useUser();
  const { memberEmbedded } = useMemberEmbedded();
  const [isLoadingFraud, setLoading] = useState(false);
  // For customers who are joining the record may hold an old phone number, so codes go to the entered one.
  const isMember = user.StatusCode === ACTIVE;
  // An active member's codes go to the number on record, whatever was typed. A joining customer
  // who typed "(11) 98765-4321" gets them at 11987654321, and the record serves only if nothing
  // was entered. The e-mail address follows the same order.
  const codePhone = (isMember && user.Phone_c) || digitsOf(memberEmbedded?.phone) || user.Phone_c;
  const codeEmail = (isMember && user.Email_c) || memberEmbedded?.email || user.Email_c;

  /** Sends a code. Resolves to undefined if that failed. */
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
        // A token passed by the caller wins; the stored one is read only in standalone mode.
        // Without a member number the CPF entered during activation identifies the customer.
        const { status, data } = await apiClient.post<CodeResponse | undefined>('fraud/analyse', {
          CPF_c: user.MemberNumber || memberEmbedded?.cpf,
          FingerPrint: await getFingerprint(),
          EmailAddress: codeEmail,
          MobileNumber: codePhone,
          OriginIPAddress: '127.0.0.1',
          UpdateMember: updateMember,
          IntegrationContext: integrationContext,
          Token: token || (isStandalone ? await partnerStorage.get('@accessTokenVirla') : undefined),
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
        return error instanceof HttpError ? toFraudRecord(error) : undefined;
      } finally {
        setLoading(false);
      }
    },
    [user.MemberNumber, memberEmbedded?.cpf, codePhone, codeEmail],
  );

  /** Verifies a code to prove that this device belongs to the member. */
  const sendFingerPrintValidation = useCallback(
    async (code: string, token: string, transactionId: string, idDevice?: string | number, capability?: Capability) => {
      setLoading(true);
      try {
        // A numeric device ID such as 7 is sent as "7". The test for undefined keeps a missing one
        // from becoming the text "undefined".
        const { data } = await apiClient.post<DeviceResponse | undefined>('fraud/fingerprint', {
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
