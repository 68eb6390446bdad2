/*
 * Keeps the data behind a prize page fresh: one hook resets shared state and reloads on focus, the
 * other drops stores that no longer belong to the chosen SKU. Both work on state held in
 * providers, which outlives a single page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useVoucher } from '../exchange/VoucherProvider';
import { useLocations } from '../providers/LocationsProvider';
import { useMain } from '../providers/MainProvider';
import type { Sku } from '../providers/prizeRecord';
import { useProductDetail } from '../providers/ProductDetailProvider';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';

/** Loads prize and balance on each focus. On mount it also clears the stores and the last exchange. */
export function useLoadPrize(id: string, skuRepositoryId: string | undefined) {
  const { memberNumberContext } = useMain();
  const { getProductDetail } = useProductDetail();
  const { setLocations } = useLocations();
  const { clearVoucher } = useVoucher();
  const dispatch = useOrbyDispatch();

  useEffect(() => {
    setLocations([]);
    clearVoucher();
  }, [setLocations, clearVoucher]);

  // The callback must be memoised, because a new one on each render would run the effect, and thus
  // both requests, again.
  useFocusEffect(
    useCallback(() => {
      dispatch(loadBalance(memberNumberContext));
      void getProductDetail(id, skuRepositoryId);
    }, [dispatch, memberNumberContext, getProductDetail, id, skuRepositoryId]),
  );
}

/** Clears stores that were looked up for another SKU. */
export function useClearStaleStores(sku: Sku | undefined) {
  const { locations, locationsSku, setLocations } = useLocations();
  // Without a chosen SKU the stores stay, since there is nothing to compare them with.
  const isStale = locations.length > 0 && !!sku && locationsSku !== sku.repositoryId;
  // Acts on focus only, so that a page lying under another one doesn't clear the stores of the
  // page on top.
  useFocusEffect(
    useCallback(() => {
      if (isStale) setLocations([]);
    }, [isStale, setLocations]),
  );
}
