import { deviceStorage, refuseConstruction } from './deviceStorage';

/** Stores texts and JSON values on the device. */
export class StorageService {
  constructor() {
    refuseConstruction();
  }

  static getString(key: string) {
    return deviceStorage.get(key);
  }

  /** Falsy values are stored as an empty text. */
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
