import { useLayoutEffect } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch } from '@/core/state';

import { fetchVoucherHistoric } from '../actions';
import { useData } from '../history/useData';
import { ZOVHistory } from '../history/ZOVHistory';

function VoucherHistoricScreen() {
  const dispatch = useAppDispatch();
  // A layout effect: otherwise the empty state would flash before the loader.
  useLayoutEffect(() => void dispatch(fetchVoucherHistoric()), [dispatch]);
  return <ZOVHistory {...useData()} />;
}

export const MGMVoucherHistoricScreenConnected = withBaseScreen(VoucherHistoricScreen, { reportsOpening: true });
