import { deviceInfo, uniqueDeviceId } from '../device/deviceInfo';

/**
 * Stands in for the SDK of the device-identity vendor. Returns a fingerprint by which a back-end recognises a device:
 * JSON text that only the vendor reads.
 */
export const deviceFingerprint = {
  async collect(): Promise<string> {
    const { os, brand, model, systemVersion } = deviceInfo;
    return JSON.stringify({ id: await uniqueDeviceId(), os, brand, model, systemVersion, collectedAt: Date.now() });
  },
};
