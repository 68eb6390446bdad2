/*
 * Shows the voucher history, loading it on opening and again on retry, with the displayed data
 * taken from the state by `useData`.
 */
import { useCallback, useLayoutEffect } from 'react';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { useAppDispatch } from '@/core/state';

import { fetchVoucherHistoric } from '../actions';
import { useData } from '../history/useData';
import { ZOVHistory } from '../history/ZOVHistory';

function VoucherHistoricScreen() {
  const dispatch = useAppDispatch();
  // Must keep its identity: the effect below depends on it, and a new function per render would
  // fetch after each one.
  const load = useCallback(() => void dispatch(fetchVoucherHistoric()), [dispatch]);
  // A layout effect: otherwise the empty state would flash before the loader.
  useLayoutEffect(load, [load]);
  return <ZOVHistory {...useData()} onRetry={load} />;
}

export const MGMVoucherHistoricScreenConnected = withBaseScreen(VoucherHistoricScreen, { reportsOpening: true });
