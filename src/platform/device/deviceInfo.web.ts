/*
 * Derives device data from the browser's user agent when the module loads, and keeps a generated
 * device id in storage. Without a navigator the fallbacks apply.
 */
import { keyValue } from '../storage/keyValue';
import type { DeviceInfo } from './deviceInfo';

const { userAgent = '' } = (globalThis.navigator as Navigator | undefined) ?? {};
/**
 * The leftmost match counts: "Chrome/120.0 Safari/537" gives Chrome and 120.
 */
const browser = /(Firefox|Edg|Chrome|Safari)\/(\d+)/.exec(userAgent);

export const deviceInfo: DeviceInfo = {
  os: 'web',
  appVersion: process.env.EXPO_PUBLIC_VERSION ?? '1.0.0',
  buildVersion: '1',
  deviceId: browser?.[1] ?? 'browser',
  brand: browser?.[1] ?? 'browser',
  model: browser?.[1] ?? 'browser',
  name: 'browser',
  systemVersion: browser?.[2] ?? '0',
  apiLevel: '-1',
};

/**
 * Sharing the promise prevents two early calls from each creating and storing a different id.
 */
let id: Promise<string> | undefined;

async function getOrCreateId() {
  const known = await keyValue.getItem('deviceId');
  if (known) return known;
  // `randomUUID` is missing on pages without HTTPS.
  const made = Array.from({ length: 4 }, () => Math.random().toString(36).slice(2, 10)).join('');
  await keyValue.setItem('deviceId', made);
  return made;
}

export const uniqueDeviceId = () => (id ??= getOrCreateId());
