import { useCallback } from 'react';

import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE, requestPermission } from '@/core/device/permissions';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { setAuthorizedLocation } from './actions';

const refusals: readonly PERMISSION_STATUS[] = [PERMISSION_STATUS.DENIED, PERMISSION_STATUS.BLOCKED];

/**
 * Returns a function that syncs the store's flag with the system's permission, and requests the permission if it is
 * undecided.
 */
export function useLocation() {
  const dispatch = useAppDispatch();
  const isKnownAsGranted = useAppSelector((state) => state.location.hasLocationPermission);
  return useCallback(async () => {
    const status = await checkPermission(PERMISSION_TYPE.LOCATION_WHEN_IN_USE);
    const isGranted = status === PERMISSION_STATUS.GRANTED;
    if (isGranted !== isKnownAsGranted) dispatch(setAuthorizedLocation(isGranted));
    if (!isGranted && !refusals.includes(status)) requestPermission(PERMISSION_TYPE.LOCATION_WHEN_IN_USE);
  }, [dispatch, isKnownAsGranted]);
}
