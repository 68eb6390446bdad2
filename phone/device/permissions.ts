import { inject } from 'vitest';

import type { Platform } from './nativeModules';

/** Permissions that a build must declare for the requests of Expo's modules. */
const needed: Readonly<Record<string, Record<Platform, string>>> = {
  requestCameraPermissionsAsync: { android: 'android.permission.CAMERA', ios: 'NSCameraUsageDescription' },
  requestMicrophonePermissionsAsync: {
    android: 'android.permission.RECORD_AUDIO',
    ios: 'NSMicrophoneUsageDescription',
  },
  requestForegroundPermissionsAsync: {
    android: 'android.permission.ACCESS_FINE_LOCATION',
    ios: 'NSLocationWhenInUseUsageDescription',
  },
  requestBackgroundPermissionsAsync: {
    android: 'android.permission.ACCESS_BACKGROUND_LOCATION',
    ios: 'NSLocationAlwaysAndWhenInUseUsageDescription',
  },
};

/**
 * Reports requests for undeclared permissions: on iOS they crash the app, and Android refuses them without a dialog.
 */
export function permissionCheck(platform: Platform, onFault: (fault: string) => void) {
  const declared = inject('declaredPermissions');
  return (method: string, asked?: unknown) => {
    const permission = method === 'requestPermission' ? String(asked) : needed[method]?.[platform];
    if (permission && !(permission in declared)) onFault(`app.config.ts declares no ${permission}`);
  };
}
