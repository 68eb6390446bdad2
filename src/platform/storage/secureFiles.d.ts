import type { KeyValue } from './keyValue';

/**
 * Storage for secrets that exceed the phone's secure storage, such as photos in base64. If storing fails, the previous
 * value is removed too. Browsers keep them in memory only.
 */
export declare const secureFiles: KeyValue;
