/*
 * Answers permission questions on phones by mapping each kind to a pair of functions: one reads
 * the current state, the other may show the system's dialog. Both yield the same two flags, which
 * resolvePermission turns into one answer.
 */
import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import { Linking, PermissionsAndroid, Platform } from 'react-native';

import type { PermissionAnswer, PermissionKind } from './permissions';

interface Response {
  readonly granted: boolean;
  readonly canAskAgain: boolean;
}
type Question = () => Promise<Response>;

const android = (permission: Parameters<typeof PermissionsAndroid.check>[0]): Record<'check' | 'ask', Question> => ({
  // Android's check returns a mere boolean, so a blocked permission reads as 'denied' here; only
  // the answer to `ask` can reveal 'blocked'.
  check: async () => ({ granted: await PermissionsAndroid.check(permission), canAskAgain: true }),
  async ask() {
    const answer = await PermissionsAndroid.request(permission);
    return { granted: answer === 'granted', canAskAgain: answer !== 'never_ask_again' };
  },
});
const whenInUse = {
  check: Location.getForegroundPermissionsAsync,
  ask: Location.requestForegroundPermissionsAsync,
};
/**
 * Outside iOS, both location kinds ask for foreground access only. A kind without questions, such
 * as the calendar on iOS, ends as 'unavailable'.
 */
const questions: Record<PermissionKind, Record<'check' | 'ask', Question> | undefined> = {
  CAMERA: { check: Camera.getCameraPermissionsAsync, ask: Camera.requestCameraPermissionsAsync },
  LOCATION_WHEN_IN_USE: whenInUse,
  LOCATION:
    Platform.OS === 'ios'
      ? { check: Location.getBackgroundPermissionsAsync, ask: Location.requestBackgroundPermissionsAsync }
      : whenInUse,
  MICROPHONE: { check: Camera.getMicrophonePermissionsAsync, ask: Camera.requestMicrophonePermissionsAsync },
  CALENDAR: Platform.OS === 'android' ? android('android.permission.READ_CALENDAR') : undefined,
};

/**
 * `granted` must be tested first, because `canAskAgain` can be true along with it, as in Android's
 * check. With both flags false the answer is 'blocked'.
 */
async function resolvePermission(kind: PermissionKind, question: 'check' | 'ask'): Promise<PermissionAnswer> {
  const response = await questions[kind]?.[question]();
  if (!response) return 'unavailable';
  if (response.granted) return 'granted';
  return response.canAskAgain ? 'denied' : 'blocked';
}

export const checkSystemPermission = (kind: PermissionKind) => resolvePermission(kind, 'check');
export const requestSystemPermission = (kind: PermissionKind) => resolvePermission(kind, 'ask');
export const openSystemSettings = () => Linking.openSettings();

// On iOS the push service requests the permission when it registers the device.
export async function requestNotificationPermission() {
  // Android has this runtime permission since API level 33, the number that `Platform.Version`
  // holds there.
  if (Platform.OS === 'android' && Number(Platform.Version) >= 33) {
    await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
  }
}
