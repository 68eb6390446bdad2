import { useEffect } from 'react';

import { useMain } from '../../providers/MainProvider';
import { useUser } from '../../providers/UserProvider';

/** Loads the member's record, which the home does as well. A link may open another page first. */
export function useMemberRecord() {
  const { memberNumberContext } = useMain();
  const { getUser } = useUser();
  useEffect(() => {
    if (memberNumberContext) void getUser();
  }, [memberNumberContext, getUser]);
}
