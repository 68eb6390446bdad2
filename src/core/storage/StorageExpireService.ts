import { deviceStorage, refuseConstruction } from './deviceStorage';

interface ExpiringRecord<T> {
  readonly saveTime: string;
  readonly expireDate: string | null;
  readonly value: T;
}

/** JSON values in the device's storage with an optional time to live. */
export class StorageExpireService {
  constructor() {
    refuseConstruction();
  }

  /** Keeps the value, for ever when no seconds are given; a falsy value is not kept and changes nothing. */
  static async setItem(key: string, value: unknown, seconds?: number) {
    if (!value) return null;
    const now = Date.now();
    const record: ExpiringRecord<unknown> = {
      saveTime: new Date(now).toISOString(),
      expireDate: seconds ? new Date(now + seconds * 1000).toISOString() : null,
      value,
    };
    return deviceStorage.set(key, JSON.stringify(record));
  }

  static async getItem<T>(key: string): Promise<T | null> {
    return StorageExpireService.checkCacheData<T>(await deviceStorage.get(key), key);
  }

  static removeItem(key: string) {
    return deviceStorage.remove(key);
  }

  /** The value in a stored text; an expired or unreadable one is removed. */
  static checkCacheData<T>(text: string | null | undefined, key: string): T | null {
    if (!text) return null;
    try {
      const { expireDate, value } = JSON.parse(text) as ExpiringRecord<T>;
      if (!expireDate || Date.parse(expireDate) >= Date.now()) return value ?? null;
    } catch {
      // Unreadable: counts as absent.
    }
    void deviceStorage.remove(key);
    return null;
  }
}
