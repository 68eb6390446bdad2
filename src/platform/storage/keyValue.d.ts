/** Key-value storage of the device. */
export interface KeyValue {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}
export declare const keyValue: KeyValue;
/** Like `keyValue`, for secrets: encrypted on phones. Browsers only have their normal storage. */
export declare const secureKeyValue: KeyValue;
