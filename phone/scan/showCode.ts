import type { withPhone } from '../journey';

type Phone = Parameters<Parameters<typeof withPhone>[1]>[0];

/** Holds a code in front of the camera, in the middle of its frame. */
export async function showCode(phone: Phone, type: 'qr' | 'ean13', data: string) {
  const camera = await phone.see(/^/, ({ name }) => /ExpoCamera/.test(name));
  const bounds = { origin: { x: 92, y: 165 }, size: { width: 10, height: 10 } };
  phone.send(camera, 'topBarcodeScanned', { type, data, bounds, cornerPoints: [] });
}
