import { requestLocationPermission, checkLocationAccess, type LocationAccess } from '@/core/location/locationAccess';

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

async function check(onGranted: () => void) {
  const access = await checkLocationAccess();
  if (access === 'granted') onGranted();
  if (access === 'undecided' && !hasAsked) {
    hasAsked = true;
    void requestLocationPermission();
  }
  return access;
}
