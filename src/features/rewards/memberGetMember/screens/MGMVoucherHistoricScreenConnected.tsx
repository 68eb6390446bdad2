import { useLayoutEffect } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch } from '@/core/state';

import { fetchVoucherHistoric } from '../actions';
import { useData } from '../history/useData';
import { ZOVHistory } from '../history/ZOVHistory';

/** The vouchers that friends brought, day by day. */
function VoucherHistoricScreen() {
  const dispatch = useAppDispatch();
  // Before the page could say that there is nothing yet.
  useLayoutEffect(() => void dispatch(fetchVoucherHistoric()), [dispatch]);
  return <ZOVHistory {...useData()} />;
}

export const MGMVoucherHistoricScreenConnected = withBaseScreen(VoucherHistoricScreen, { reportsOpening: true });
