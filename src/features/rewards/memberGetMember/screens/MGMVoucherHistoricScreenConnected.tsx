import { useEffect } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch } from '@/core/state';

import { fetchVoucherHistoric } from '../actions';
import { useData } from '../history/useData';
import { ZOVHistory } from '../history/ZOVHistory';

/** The vouchers that friends brought, day by day. */
function VoucherHistoricScreen() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(fetchVoucherHistoric()), [dispatch]);
  return <ZOVHistory {...useData()} />;
}

export const MGMVoucherHistoricScreenConnected = withBaseScreen(VoucherHistoricScreen, { reportsOpening: true });
