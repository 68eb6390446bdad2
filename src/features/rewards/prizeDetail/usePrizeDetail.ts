import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';

import { type RootState, useAppSelector } from '@/core/state';

import { clearPrize, fetchPrize } from '../wallet/actions';
import { selectWallet } from '../wallet/selectors';
import type { PrizeDetail } from '../wallet/WalletService';

/**
 * Returns the detail of one prize. All prize pages share one place in the store, and two can be open in different tabs:
 * a page fetches its prize again when it gets the focus and finds another one there.
 */
export function usePrizeDetail(redeemType: string, redeemId: string) {
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const own = useRef<PrizeDetail>(undefined);

  useEffect(() => {
    const held = () => store.getState().wallet.prizeDetail;
    if (!isFocused) return undefined;
    if (held() !== own.current) store.dispatch(fetchPrize(redeemType, redeemId));
    return () => {
      own.current = held();
    };
  }, [store, isFocused, redeemType, redeemId]);

  useEffect(
    () => () => {
      if (store.getState().wallet.prizeDetail === own.current) store.dispatch(clearPrize());
    },
    [store],
  );

  const { prizeDetail, isLoadingPrize } = useAppSelector(selectWallet);
  return { prize: prizeDetail, isLoading: !!isLoadingPrize || !prizeDetail.type };
}
