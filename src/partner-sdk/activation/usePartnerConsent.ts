import { useState } from 'react';

import { useUser } from '../providers/UserProvider';
import type { PartnerCode } from './memberBody';
import { useMemberEmbedded } from './MemberEmbeddedProvider';
import { useSingleFlight } from './useSingleFlight';

/** Whether somebody belongs to a partner's programme: a member, or who is about to become one. */
export function usePartnerConsent(partner: PartnerCode, isJoining: boolean) {
  const { user, setUser, changeUser } = useUser();
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const [isSaving, run] = useSingleFlight();
  /** Shown while it is being saved. */
  const [target, setTarget] = useState<boolean>();
  const [hasFailed, setFailed] = useState(false);
  const saved = isJoining ? !!memberEmbedded[`optin${partner}`] : (user[`OptIn_${partner}_c`] ?? null) !== null;

  async function save() {
    setFailed(false);
    setTarget(!saved);
    const field = `OptIn_${partner}_c`;
    const since = saved ? '' : new Date().toISOString();
    const outcome = await changeUser({ [field]: since });
    // It is saved also when the record can't be read again.
    if (outcome === true) setUser({ [field]: since || null });
    setTarget(undefined);
    setFailed(!outcome);
  }
  const flip = () => {
    if (isJoining) setMember((member) => ({ ...member, [`optin${partner}`]: !saved }));
    else void run(save);
  };
  return { isOn: target ?? saved, isSaving, hasFailed, flip };
}
