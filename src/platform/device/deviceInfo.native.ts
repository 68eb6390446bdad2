/*
 * Reads the device data once when the module loads, with fallbacks instead of null: empty texts,
 * or "-1" without an API level. The unique id is fetched separately on first use.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import type { DeviceInfo } from './deviceInfo';

export const deviceInfo: DeviceInfo = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildVersion: Application.nativeBuildVersion ?? '',
  deviceId: Device.modelId ?? Device.modelName ?? '',
  brand: Device.manufacturer ?? Device.brand ?? '',
  model: Device.modelName ?? '',
  name: Device.deviceName ?? '',
  systemVersion: Device.osVersion ?? '',
  apiLevel: String(Device.platformApiLevel ?? -1),
};

/**
 * Holds the promise, not its result, so calls made at the same time share one request.
 */
let id: Promise<string> | undefined;

export const uniqueDeviceId = () =>
  (id ??=
    Platform.OS === 'ios'
      ? Application.getIosIdForVendorAsync().then((found) => found ?? '')
      : Promise.resolve(Application.getAndroidId()));
