/** What the back-ends are told of the phone. Texts may hold any character. */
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
/** Stays the same for as long as the app is installed. */
export declare function uniqueDeviceId(): Promise<string>;
