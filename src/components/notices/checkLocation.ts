import { requestLocationPermission, checkLocationAccess, type LocationAccess } from '@/core/location/locationAccess';

let checking: Promise<LocationAccess> | undefined;
let hasAsked = false;

/**
 * Resolves to the app's location permission. Simultaneous calls share one check, and only the first one's `onGranted`
 * is called. An undecided customer is asked once per run of the app, since the system's dialog sends the app to the
 * background and back, which triggers another check.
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
