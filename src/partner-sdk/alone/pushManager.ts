import { Platform } from 'react-native';

type Callback = () => void;

/** The push service of the programme's own app, as far as the programme uses it. */
export interface PushManager {
  readonly configure?: (file: string, callback: Callback) => void;
  readonly registerUserId: (id: string) => void;
  readonly registerApp: (useLocation: boolean, callback: Callback) => void;
  readonly registerForAllRemoteNotificationTypes: (callback: Callback) => void;
  readonly getDeviceID: (callback: Callback) => void;
  readonly getAPIKey: (callback: Callback) => void;
}

const ignore = () => {};

/** Lets the device get messages. An iPhone asks the member first. */
export function registerForPush(manager: PushManager) {
  const register = () => manager.registerApp(true, ignore);
  if (Platform.OS === 'ios') manager.registerForAllRemoteNotificationTypes(register);
  else register();
  manager.getDeviceID(ignore);
  manager.getAPIKey(ignore);
}
