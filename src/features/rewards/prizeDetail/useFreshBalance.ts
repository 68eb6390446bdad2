import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { updateUserCoins } from '../prize/actions';
import { selectPrize } from '../prize/selectors';

/**
 * Returns the customer's points; null until known. Fetches them each time the screen gets the focus, since the customer
 * may have spent some in the partner programme.
 */
export function useFreshBalance(isNeeded: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { balance, errorFetchingOrbyBalance } = useAppSelector(selectPrize);
  // A balance that could not be refreshed counts as unknown.
  const known = errorFetchingOrbyBalance ? null : balance;
  const fetch = useEffectEvent(() => {
    // The number 0 stands for customers without an account there.
    if (isNeeded && isFocused && known !== 0) dispatch(updateUserCoins());
  });
  useEffect(() => fetch(), [isFocused, isNeeded]);
  return known;
}
