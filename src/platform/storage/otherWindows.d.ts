// A browser may show the app in several windows, which share the device's storage. A phone has one window only.

/** Loads the app anew in this window. */
export declare function restartWindow(): void;

/** This window starts anew when another changes the entry in a way that demands it; a removed one is null. */
export declare function restartAfterChangeElsewhere(key: string, mustRestart: (text: string | null) => boolean): void;

/** A lock across all windows: the others wait for their turn. */
export declare function withWindowLock<T>(name: string, task: () => Promise<T>): Promise<T>;

/** How much later than one window the others may see what it has stored. */
export declare const STORAGE_LAG_MS: number;
