import { Platform } from 'react-native';

type Callback = () => void;

/** The methods of the standalone app's push service that the programme uses. */
export interface PushManager {
  readonly configure?: (file: string, callback: Callback) => void;
  readonly registerUserId: (id: string) => void;
  readonly registerApp: (useLocation: boolean, callback: Callback) => void;
  readonly registerForAllRemoteNotificationTypes: (callback: Callback) => void;
  readonly getDeviceID: (callback: Callback) => void;
  readonly getAPIKey: (callback: Callback) => void;
}

const ignore = () => {};

/** Registers the device for push messages. On iOS this asks for permission first. */
export function registerForPush(manager: PushManager) {
  const register = () => manager.registerApp(true, ignore);
  if (Platform.OS === 'ios') manager.registerForAllRemoteNotificationTypes(register);
  else register();
  manager.getDeviceID(ignore);
  manager.getAPIKey(ignore);
}
