import { deviceInfo } from '@/platform/device/deviceInfo';

export function isVersionUpTo(version: string, limit: string) {
  const own = version.split('.').map(Number);
  const other = limit.split('.').map(Number);
  for (let part = 0; part < Math.max(own.length, other.length); part++) {
    const difference = (own[part] ?? 0) - (other[part] ?? 0);
    if (difference !== 0) return difference < 0;
  }
  return true;
}

/** Whether the app's version is at or below the given one, which is the last version that must be updated. */
export const checkUpdateNecessity = (version: string) => isVersionUpTo(deviceInfo.appVersion, version);
