import { useCallback, useEffect, useRef, useState } from 'react';

import { type FraudResponse, HttpError, isInProgress, isUnclear } from '../services/client';
import { apiClient } from '../services/clients';
import { readMemberNumber } from '../services/member';
import {
  type Capability,
  type ChangedValues,
  changesOf,
  hasChanges,
  type Member,
  type MemberChanges,
  proofOf,
  readMember,
  saveMember,
} from '../services/memberChanges';
import { getCurrentVisit, resetTo } from '../services/navigation';
import { createProvider } from './createProvider';
import { useMain } from './MainProvider';
import { useFraudErrorPage } from './useFraudErrorPage';
import { useMemberState } from './useMemberState';

const FORBIDDEN = 403;

/** The entered code with the values that came with the request for it, and how the code was sent. */
export interface ChangeProof {
  readonly code?: string;
  readonly token?: string;
  readonly transactionId?: string;
  readonly capability?: Capability;
}

/** Arguments of `updateUser`: the changes, then the code, its token, its transaction and how it was sent. */
type Update = [
  ...changes: ChangedValues,
  code?: string,
  token?: string,
  transactionId?: string,
  capability?: Capability,
];

/** Route and params of the code page, which repeats the change with the entered code. */
const codePage = (updateMemberData: MemberChanges, { Token, TransactionID }: FraudResponse) =>
  [
    'Mfa',
    {
      fraudInfo: { fraudValidationOrigin: 'updateMember', token: Token, transactionID: TransactionID },
      updateMemberData,
    },
  ] as const;

const nobody: Partial<Member> = {};

/** The member's record. Pages load it when they need it. */
export const [UserProvider, useUser] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [user, setRecord] = useMemberState(nobody);
  const [hasUserFailed, setFailed] = useState(false);
  const latest = useRef(user);
  useEffect(() => {
    latest.current = user;
  }, [user]);
  const openFraudError = useFraudErrorPage();

  const updateRecord = useCallback(
    (record: Partial<Member>) => {
      latest.current = record;
      setRecord(record);
    },
    [setRecord],
  );
  const setUser = useCallback(
    (changes: Partial<Member>) => updateRecord({ ...latest.current, ...changes }),
    [updateRecord],
  );
  const cleanUser = useCallback(() => updateRecord(nobody), [updateRecord]);

  /** Resolves to the loaded record, or to the error; the previous record is kept then. */
  const getUser = useCallback(async (): Promise<Partial<Member> | Error> => {
    try {
      const number = memberNumberContext || (await readMemberNumber());
      const { data } = await apiClient.get<object | undefined>(`members/${number}`);
      if (!data) throw new Error('no member');
      const record = readMember(data);
      updateRecord(record);
      setFailed(false);
      return record;
    } catch (error) {
      setFailed(true);
      return error as Error;
    }
  }, [updateRecord, memberNumberContext]);

  /**
   * Resolves to true once saved, false for a wrong code, "newMFA" if another page has opened, such as that for a
   * further code, undefined after any other failure.
   */
  const changeUser = useCallback(
    async (changes: MemberChanges, proof: ChangeProof = {}): Promise<boolean | 'newMFA' | undefined> => {
      const visit = getCurrentVisit();
      const { code, token, transactionId, capability } = proof;
      const hasCode = !!(code || token || transactionId);
      try {
        if (!latest.current.PartyNumber) await getUser();
        const { PartyNumber } = latest.current;
        if (!PartyNumber) return undefined;
        const number = memberNumberContext || (await readMemberNumber());
        const body = { ...changes, ...(await proofOf(code, token, transactionId)), Capability: capability };
        const { status, data } = await saveMember(number, PartyNumber, body);
        if (status !== 200) return undefined;
        if (data?.Authorized === false) {
          visit.goBack();
          visit.navigate(...codePage(changes, data));
          return 'newMFA';
        }
        await getUser();
        return true;
      } catch (error) {
        if (isUnclear(error)) {
          const record = await getUser();
          const isRead = !(record instanceof Error);
          if (isRead && hasChanges(record, changes)) return true;
          if (isRead && !isInProgress(error)) return undefined;
          visit.navigate('ErrorStatus', {
            title: 'Não sabemos se a alteração foi salva',
            subtitle: 'A resposta não chegou até aqui. Confira seus dados antes de alterar de novo.',
            // The home loads the record again.
            redirect: () => resetTo('Home'),
          });
          return 'newMFA';
        }
        if (!(error instanceof HttpError) || error.status !== FORBIDDEN) return undefined;
        const response = error.data ?? {};
        if (hasCode) {
          if (response.Authorized !== false) return undefined;
          // A new phone number needs a second code, sent to that number.
          if (!changes.Phone_c) return false;
          visit.navigate(...codePage(changes, response));
          return 'newMFA';
        }
        if (response.Fraud) openFraudError(visit);
        else if (response.Fraud === false && response.Authorized === false) {
          visit.goBack();
          visit.navigate(...codePage(changes, response));
        }
        return undefined;
      }
    },
    [getUser, memberNumberContext, openFraudError],
  );

  /** Takes the arguments of `changeUser` by position. */
  const updateUser = useCallback(
    (...update: Update) => {
      const [code, token, transactionId, capability] = update.slice(9) as [string?, string?, string?, Capability?];
      return changeUser(changesOf(update.slice(0, 9)), { code, token, transactionId, capability });
    },
    [changeUser],
  );

  return { user, hasUserFailed, getUser, setUser, cleanUser, changeUser, updateUser };
});
