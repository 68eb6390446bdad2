import { inject } from 'vitest';

import type { Platform } from './nativeModules';

/** What the build must declare for the methods of Expo's modules that ask the customer. */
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

/** Asking for what the build doesn't declare ends the app on an iPhone, and Android refuses without asking. */
export function permissionCheck(platform: Platform, onFault: (fault: string) => void) {
  const declared = inject('declaredPermissions');
  return (method: string, asked?: unknown) => {
    const permission = method === 'requestPermission' ? String(asked) : needed[method]?.[platform];
    if (permission && !(permission in declared)) onFault(`app.config.ts declares no ${permission}`);
  };
}
