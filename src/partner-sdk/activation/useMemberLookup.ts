/*
 * Looks a customer up and reduces the answer to a status that a page can show. `lookUp` sets
 * `looking`, awaits `getUser`, classifies the result, and both stores and returns the status. An
 * active member's navigation is reset at once, unless the visit that started the lookup has ended.
 */
import { useCallback, useState } from 'react';

import { useParams } from '../providers/ParamsProvider';
import { useUser } from '../providers/UserProvider';
import { resetTo, getCurrentVisit } from '../services/navigation';
import { thisRouteExists } from '../utils/thisRouteExists';

/** Status of a customer in the programme. Active members are forwarded at once. */
export type MemberStatus = 'looking' | 'active' | 'mayJoin' | 'refused' | 'failed';

const NOT_FOUND = 404;
const joining = ['CUSTOM_MEM_STATUS_PRECADASTRO', 'CUSTOM_MEM_STATUS_PREFATURADO'];

function toMemberStatus(response: object): MemberStatus {
  // Errors are expected as values, not as rejections. One with status 404 means an unknown
  // customer, who may join; other errors give `failed`.
  if (response instanceof Error) return 'status' in response && response.status === NOT_FOUND ? 'mayJoin' : 'failed';
  const { StatusCode = '' } = response as { StatusCode?: string };
  if (StatusCode === 'ORA_MEM_STATUS_ACTIVE') return 'active';
  return joining.includes(StatusCode) ? 'mayJoin' : 'refused';
}

export function useMemberLookup() {
  const { initialRoute } = useParams();
  const { getUser } = useUser();
  const [status, setStatus] = useState<MemberStatus>('looking');

  const lookUp = useCallback(async () => {
    const visit = getCurrentVisit();
    setStatus('looking');
    const found = toMemberStatus(await getUser());
    setStatus(found);
    if (found === 'active' && !visit.hasEnded()) resetTo(thisRouteExists(initialRoute) ? initialRoute : 'Home');
    return found;
  }, [getUser, initialRoute]);

  return { status, lookUp };
}
