import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/state';

import { updateUserCoins } from '../prize/actions';
import { selectPrize } from '../prize/selectors';

/** The customer's points. Fetched where they are `needed` and neither the home nor my prizes did so; null until then. */
export function useFreshBalance(isNeeded: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { balance, errorFetchingOrbyBalance } = useAppSelector(selectPrize);
  // A balance that could not be renewed is none.
  const known = errorFetchingOrbyBalance ? null : balance;
  const fetch = useEffectEvent(() => {
    if (isNeeded && isFocused && known === null) dispatch(updateUserCoins());
  });
  useEffect(() => fetch(), [isFocused, isNeeded]);
  return known;
}
