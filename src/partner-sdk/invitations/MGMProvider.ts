import { useCallback, useState } from 'react';

import { createProvider } from '../providers/createProvider';
import { useMain } from '../providers/MainProvider';
import { apiClient } from '../services/clients';
import { readMemberNumber } from '../services/member';

/** A friend who joined with the member's code. */
export interface Referral {
  readonly ContactName: string;
  readonly StartDate: string;
  /** The points that the friend's first exchange brought the member. */
  readonly FirstRedempBonusEarned_c: number;
}

interface ReferralsAnswer {
  readonly items?: readonly (Referral | null)[];
  /** How many friends count. */
  readonly MaxBonus_c?: number;
}

const isRewarded = (referral: Referral | null): referral is Referral => Number(referral?.FirstRedempBonusEarned_c) > 0;

/** The friends whom the member has invited. */
export const [MGMProvider, useMGM] = createProvider(() => {
  const { memberNumberContext } = useMain();
  const [contacts, setContacts] = useState<readonly Referral[]>([]);
  const [maxContacts, setMaxContacts] = useState(0);

  /** False when the back-end doesn't tell: then all stays as it was. */
  const getMGMContacts = useCallback(async () => {
    try {
      const number = memberNumberContext || (await readMemberNumber());
      const { status, data } = await apiClient.get<ReferralsAnswer | undefined>(`members/${number}/referralsmgm`);
      if (status !== 200 || !data) return false;
      setMaxContacts(data.MaxBonus_c ?? 0);
      setContacts((data.items ?? []).filter(isRewarded));
      return undefined;
    } catch {
      return false;
    }
  }, [memberNumberContext]);

  return { getMGMContacts, contacts, maxContacts };
});
