import { deviceStorage, refuseConstruction } from './deviceStorage';

/** Texts and JSON values in the device's storage. */
export class StorageService {
  constructor() {
    refuseConstruction();
  }

  static getString(key: string) {
    return deviceStorage.get(key);
  }

  /** A falsy value is kept as the empty text. */
  static setString(key: string, value?: unknown) {
    return deviceStorage.set(key, value ? String(value as string) : '');
  }

  static async getObject<T>(key: string): Promise<T | null> {
    const text = await deviceStorage.get(key);
    return text ? (JSON.parse(text) as T) : null;
  }

  static setObject(key: string, value: unknown) {
    return deviceStorage.set(key, JSON.stringify(value) ?? '');
  }

  static remove(key: string) {
    return deviceStorage.remove(key);
  }
}
