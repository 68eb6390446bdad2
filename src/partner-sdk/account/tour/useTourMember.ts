import { useEffect } from 'react';

import { useUser } from '../../providers/UserProvider';
import { loadBalance } from '../../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../../store/hooks';

/** Loads whom the tour shows around, and gives the member's points. */
export function useTourMember(memberNumber: string) {
  const { getUser } = useUser();
  const dispatch = useOrbyDispatch();
  useEffect(() => {
    void getUser();
    dispatch(loadBalance(memberNumber));
  }, [getUser, dispatch, memberNumber]);
  return useOrbySelector((state) => state.balance.balanceFormated);
}
