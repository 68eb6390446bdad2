import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { updateUserCoins } from '../prize/actions';
import { selectPrize } from '../prize/selectors';

/** Returns the customer's points; null until known. Fetches them if needed and no other screen has done so. */
export function useFreshBalance(isNeeded: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { balance, errorFetchingOrbyBalance } = useAppSelector(selectPrize);
  // A balance that could not be refreshed counts as unknown.
  const known = errorFetchingOrbyBalance ? null : balance;
  const fetch = useEffectEvent(() => {
    if (isNeeded && isFocused && known === null) dispatch(updateUserCoins());
  });
  useEffect(() => fetch(), [isFocused, isNeeded]);
  return known;
}
