import { deviceInfo, uniqueDeviceId } from '../device/deviceInfo';

/**
 * Stands in for the device-identity vendor's SDK: by its fingerprint, JSON text that only the vendor reads, a back-end
 * knows a device again.
 */
export const deviceFingerprint = {
  async collect(): Promise<string> {
    const { os, brand, model, systemVersion } = deviceInfo;
    return JSON.stringify({ id: await uniqueDeviceId(), os, brand, model, systemVersion, collectedAt: Date.now() });
  },
};
