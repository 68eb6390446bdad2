import type { Dispatch } from 'redux';

import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE } from '@/core/device/permissions';
import { requestSystemPermission } from '@/platform/permissions/permissions';

import { locationAuthorized, locationUnauthorized } from './actions';

export type LocationAccess = 'granted' | 'refused' | 'undecided';

const refusals: readonly PERMISSION_STATUS[] = [PERMISSION_STATUS.BLOCKED, PERMISSION_STATUS.UNAVAILABLE];

/** Whether the location permission is granted, always or while in use. Shows no dialog. */
export async function checkLocationAccess(): Promise<LocationAccess> {
  const answers = [
    await checkPermission(PERMISSION_TYPE.LOCATION),
    await checkPermission(PERMISSION_TYPE.LOCATION_WHEN_IN_USE),
  ];
  if (answers.includes(PERMISSION_STATUS.GRANTED)) return 'granted';
  return answers.some((answer) => refusals.includes(answer)) ? 'refused' : 'undecided';
}

let question: Promise<unknown> | undefined;
const listeners = new Set<() => void>();

/** Requests the permission. Concurrent calls share one system dialog. */
export function requestLocationPermission() {
  question ??= requestSystemPermission(PERMISSION_TYPE.LOCATION)
    .catch(() => {})
    .finally(() => {
      question = undefined;
      for (const listener of listeners) listener();
    });
  return question;
}

/** Calls the listener after each permission request, whoever made it. Returns the unsubscribe function. */
export function onLocationAnswer(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Syncs the store's flag with the system's permission; an undecided one leaves it unchanged. */
export async function updateLocationAccess(dispatch: Dispatch) {
  const access = await checkLocationAccess();
  if (access === 'granted') dispatch(locationAuthorized());
  if (access === 'refused') dispatch(locationUnauthorized());
}
