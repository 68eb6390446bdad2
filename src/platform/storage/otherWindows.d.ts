// A browser may show the app in several windows, which share the device's storage. A phone has one window only.

/** This window starts anew when another removes the entry. */
export declare function restartWhenRemovedElsewhere(key: string): void;

/** Of all windows only one does this at a time; the others wait for their turn. */
export declare function inOneWindow<T>(name: string, task: () => Promise<T>): Promise<T>;
