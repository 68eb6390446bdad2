import { deviceStorage, refuseConstruction } from './deviceStorage';

interface ExpiringRecord<T> {
  readonly saveTime: string;
  readonly expireDate: string | null;
  readonly value: T;
}

/** Stores JSON values on the device, with an optional time to live. */
export class StorageExpireService {
  constructor() {
    refuseConstruction();
  }

  /** Stores the value, without expiry if no seconds are given. Falsy values are ignored. */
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

  /** Parses a stored text. An expired or unreadable entry is removed, and null returned. */
  static checkCacheData<T>(text: string | null | undefined, key: string): T | null {
    if (!text) return null;
    try {
      const { expireDate, value } = JSON.parse(text) as ExpiringRecord<T>;
      if (!expireDate || Date.parse(expireDate) >= Date.now()) return value ?? null;
    } catch {
      // An unreadable entry is treated as missing.
    }
    void deviceStorage.remove(key);
    return null;
  }
}
