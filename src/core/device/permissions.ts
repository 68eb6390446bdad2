/*
 * Thin functions over the platform's permission calls, for callers that work with its own words
 * instead of the app's status enum.
 */
import {
  requestNotificationPermission,
  requestSystemPermission,
  checkSystemPermission,
  openSystemSettings,
  type PermissionKind,
} from '@/platform/permissions/permissions';

export const PERMISSION_TYPE = {
  CAMERA: 'CAMERA',
  LOCATION_WHEN_IN_USE: 'LOCATION_WHEN_IN_USE',
  LOCATION: 'LOCATION',
  MICROPHONE: 'MICROPHONE',
  CALENDAR: 'CALENDAR',
} as const satisfies Record<PermissionKind, PermissionKind>;

export const PERMISSION_STATUS = {
  UNAVAILABLE: 'unavailable',
  DENIED: 'denied',
  GRANTED: 'granted',
  BLOCKED: 'blocked',
  NOT_CHECKED: 'not-checked',
  ERROR: 'Erro',
} as const;
export type PERMISSION_STATUS = (typeof PERMISSION_STATUS)[keyof typeof PERMISSION_STATUS];

/**
 * A failed check resolves to `ERROR` instead of rejecting, so callers have to handle that value.
 */
export const checkPermission = (kind: PermissionKind): Promise<PERMISSION_STATUS> =>
  checkSystemPermission(kind).catch(() => PERMISSION_STATUS.ERROR);

/** Requests the permission. `then` is called after any answer. */
export function requestPermission(kind: PermissionKind, then: () => void = () => {}) {
  // `then` isn't told the answer, so it has to check again to learn whether access was granted. If
  // the request fails, it isn't called at all.
  requestSystemPermission(kind).then(
    () => then(),
    () => {},
  );
}

export const goToSettings = () => openSystemSettings();

export const requestReceiveNotifications = () => requestNotificationPermission(['alert', 'sound']);
