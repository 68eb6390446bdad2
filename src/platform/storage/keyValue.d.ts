/** The device's key-value storage for texts. */
export interface KeyValue {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
export declare const keyValue: KeyValue;
/** The same for secrets: encrypted by the phone. A browser has only its own storage. */
export declare const secureKeyValue: KeyValue;
