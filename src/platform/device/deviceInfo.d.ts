/** Device data that the back-ends receive. Texts may contain any character, so headers must convert them. */
export interface DeviceInfo {
  readonly os: 'android' | 'ios' | 'web';
  readonly appVersion: string;
  readonly buildVersion: string;
  readonly deviceId: string;
  readonly brand: string;
  readonly model: string;
  readonly name: string;
  readonly systemVersion: string;
  readonly apiLevel: string;
}
export declare const deviceInfo: DeviceInfo;
/** Stable until the app is uninstalled. */
export declare function uniqueDeviceId(): Promise<string>;
