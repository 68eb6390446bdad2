import { useState } from 'react';

import { useUser } from '../providers/UserProvider';
import type { PartnerCode } from './memberBody';
import { useMemberEmbedded } from './MemberEmbeddedProvider';
import { useSingleFlight } from './useSingleFlight';

/** Consent to a partner's programme, for members and for customers who are joining. */
export function usePartnerConsent(partner: PartnerCode, isJoining: boolean) {
  const { user, setUser, changeUser } = useUser();
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const [isSaving, run] = useSingleFlight();
  /** Value that is being saved; undefined otherwise. */
  const [target, setTarget] = useState<boolean>();
  const [hasFailed, setFailed] = useState(false);
  const saved = isJoining ? !!memberEmbedded[`optin${partner}`] : (user[`OptIn_${partner}_c`] ?? null) !== null;

  async function save() {
    setFailed(false);
    setTarget(!saved);
    const field = `OptIn_${partner}_c`;
    const since = saved ? '' : new Date().toISOString();
    const outcome = await changeUser({ [field]: since });
    // Updates the record here, since reloading it may have failed.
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
