/**
 * A browser may show the app in several windows, which share the device's storage. This one starts anew when another
 * removes the entry. A phone has one window only.
 */
export declare function restartWhenRemovedElsewhere(key: string): void;
