import { checkPermission, PERMISSION_STATUS, PERMISSION_TYPE, requestPermission } from '@/core/device/permissions';

export type LocationAccess = 'granted' | 'refused' | 'undecided';

let checking: Promise<LocationAccess> | undefined;
let hasAsked = false;

/**
 * Whether the app may know where the phone is. Calls that come while one runs share its answer, and only the first of
 * them has `onGranted` called. A customer who hasn't decided is asked once in a run of the app: the system's question
 * sends the app to the background and back, which leads here again.
 */
export function checkLocation(onGranted: () => void) {
  checking ??= check(onGranted).finally(() => {
    checking = undefined;
  });
  return checking;
}

async function check(onGranted: () => void): Promise<LocationAccess> {
  const answers = [
    await checkPermission(PERMISSION_TYPE.LOCATION),
    await checkPermission(PERMISSION_TYPE.LOCATION_WHEN_IN_USE),
  ];
  if (answers.includes(PERMISSION_STATUS.GRANTED)) {
    onGranted();
    return 'granted';
  }
  if (answers.includes(PERMISSION_STATUS.BLOCKED) || answers.includes(PERMISSION_STATUS.UNAVAILABLE)) return 'refused';
  if (!hasAsked) {
    hasAsked = true;
    requestPermission(PERMISSION_TYPE.LOCATION);
  }
  return 'undecided';
}
