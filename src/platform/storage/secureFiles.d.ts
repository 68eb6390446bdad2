import type { KeyValue } from './keyValue';

/**
 * For secrets that are too large for the phone's secure storage, such as photos, as base64. What can't be stored leaves
 * nothing behind, not even what was there before. A browser keeps them in memory only.
 */
export declare const secureFiles: KeyValue;
