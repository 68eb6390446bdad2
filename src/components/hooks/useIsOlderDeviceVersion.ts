import { deviceInfo } from '@/platform/device/deviceInfo';

/** Whether a phone is too slow for decorative animations; always false in browsers. */
export function isOlderDevice({
  os,
  apiLevel,
  systemVersion,
}: Pick<typeof deviceInfo, 'os' | 'apiLevel' | 'systemVersion'>) {
  if (os === 'web') return false;
  if (os === 'android') return Number(apiLevel) <= 27;
  return Number.parseInt(systemVersion || '0', 10) <= 13;
}

const isOlder = isOlderDevice(deviceInfo);

export const useIsOlderDeviceVersion = () => isOlder;
