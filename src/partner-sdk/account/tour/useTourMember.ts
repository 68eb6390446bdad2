import { useEffect } from 'react';

import { useUser } from '../../providers/UserProvider';
import { loadBalance } from '../../store/balance';
import { useOrbyDispatch, useOrbySelector } from '../../store/hooks';

/** Loads the member for the tour and returns the formatted balance. */
export function useTourMember(memberNumber: string) {
  const { getUser } = useUser();
  const dispatch = useOrbyDispatch();
  useEffect(() => {
    void getUser();
    dispatch(loadBalance(memberNumber));
  }, [getUser, dispatch, memberNumber]);
  return useOrbySelector((state) => state.balance.balanceFormated);
}
