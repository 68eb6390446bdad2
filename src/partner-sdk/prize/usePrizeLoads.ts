import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { useVoucher } from '../exchange/VoucherProvider';
import { useMain } from '../providers/MainProvider';
import { useStatusBar } from '../providers/StatusBarProvider';
import { useUser } from '../providers/UserProvider';
import { loadBalance } from '../store/balance';
import { useOrbyDispatch } from '../store/hooks';
import { useLocations } from './LocationsProvider';
import type { Sku } from './prizeRecord';
import { useProductDetail } from './ProductDetailProvider';

/** "(11) 91234-5678" of the member's record, which begins with the country's code. */
export const phoneOfMember = (phone = '') => phone.slice(2).replace(/^(\d{2})(\d{5})(\d{4})$/, '($1) $2-$3');

/** Loads the prize and the points at each focus, and begins a new exchange at the first one. */
export function usePrizeLoads(id: string, skuRepositoryId: string | undefined) {
  const { memberNumberContext } = useMain();
  const { setStatusBarColor } = useStatusBar();
  const { getProductDetail } = useProductDetail();
  const { setLocations } = useLocations();
  const { clearVoucher, setCellPhone } = useVoucher();
  const { Phone_c } = useUser().user;
  const dispatch = useOrbyDispatch();

  useEffect(() => {
    setLocations([]);
    clearVoucher();
  }, [setLocations, clearVoucher]);
  useEffect(() => setCellPhone(phoneOfMember(Phone_c)), [Phone_c, setCellPhone]);

  useFocusEffect(
    useCallback(() => {
      void setStatusBarColor('rgba(0, 0, 0, 0.0)');
      dispatch(loadBalance(memberNumberContext));
      void getProductDetail(id, skuRepositoryId);
    }, [setStatusBarColor, dispatch, memberNumberContext, getProductDetail, id, skuRepositoryId]),
  );
}

/** Stores that were looked up for another partner, size or prize say nothing of this one. */
export function useStoresOf(sku: Sku | undefined) {
  const { locations, locationsSku, setLocations } = useLocations();
  const isStale = locations.length > 0 && !!sku && locationsSku !== sku.repositoryId;
  useFocusEffect(
    useCallback(() => {
      if (isStale) setLocations([]);
    }, [isStale, setLocations]),
  );
}
