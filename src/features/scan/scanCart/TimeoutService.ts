import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { refuseConstruction } from '@/core/storage/deviceStorage';
import { StorageService } from '@/core/storage/StorageService';

const KEY = 'TIMEOUT_SCANANDGO';
const VALID_MS = 3_600_000;

interface Cart {
  readonly productList?: readonly unknown[] | null;
}

/** Expires a cart that hasn't been changed for an hour. */
export class TimeoutService {
  constructor() {
    refuseConstruction();
  }

  static setTimeStamp(value: number) {
    return StorageService.setString(KEY, String(value));
  }

  static async getTimeStamp() {
    return (await StorageService.getString(KEY)) ?? 0;
  }

  /** Whether the cart may still be changed; if so, the hour starts again. */
  static async isValid(mode: ZOVScanGoModes | null, cart?: Cart | null) {
    if (mode === ZOVScanGoModes.VIRTUAL_MENU) return true;
    const now = Date.now();
    // A failing device storage must not cost the customer a full trolley.
    const last = Number(await TimeoutService.getTimeStamp().catch(() => 0)) || 0;
    const isExpired = last > 0 && cart?.productList?.length !== 0 && now > last + VALID_MS;
    TimeoutService.setTimeStamp(isExpired ? 0 : now).catch(() => {});
    return !isExpired;
  }
}
