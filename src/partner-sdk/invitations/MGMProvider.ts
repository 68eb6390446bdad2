import { useCallback } from 'react';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { useMemberState } from '../providers/useMemberState';
import { apiClient } from '../services/clients';
import { readMemberNumber } from '../services/member';

/** A friend who joined with the member's code. */
export interface Referral {
  readonly ContactName: string;
  readonly StartDate: string;
  /** Points that the member received for the friend's first exchange. */
  readonly FirstRedempBonusEarned_c: number;
}

interface ReferralsResponse {
  readonly items?: readonly (Referral | null)[];
  /** Maximum number of friends who bring points. */
  readonly MaxBonus_c?: number;
}

const isRewarded = (referral: Referral | null): referral is Referral => Number(referral?.FirstRedempBonusEarned_c) > 0;

const none: readonly Referral[] = [];

/** Friends whom the member has invited. */
export const [MGMProvider, useMGM] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [contacts, setContacts] = useMemberState<readonly Referral[] | undefined>(undefined);
  const [maxContacts, setMaxContacts] = useMemberState(0);
  const [hasFailed, setFailed] = useMemberState(false);

  /** Resolves to false after a failure, which keeps the loaded friends. */
  const getMGMContacts = useCallback(async () => {
    setFailed(false);
    try {
      const number = memberNumberContext || (await readMemberNumber());
      const { status, data } = await apiClient.get<ReferralsResponse | undefined>(`members/${number}/referralsmgm`);
      if (status !== 200 || !data) throw new Error('no friends');
      setMaxContacts(data.MaxBonus_c ?? 0);
      setContacts((data.items ?? []).filter(isRewarded));
      return undefined;
    } catch {
      setFailed(true);
      return false;
    }
  }, [memberNumberContext, setContacts, setMaxContacts, setFailed]);

  return { getMGMContacts, contacts: contacts ?? none, maxContacts, isLoaded: !!contacts, hasFailed };
});
