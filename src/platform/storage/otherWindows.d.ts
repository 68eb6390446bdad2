// A browser may show the app in several windows with a common storage. Phones have one window only.

/** Reloads the app in this window. */
export declare function restartWindow(): void;

/**
 * Reloads this window when another one changes the stored entry and `mustRestart` returns true for its new value, null
 * if it was removed.
 */
export declare function restartAfterChangeElsewhere(key: string, mustRestart: (text: string | null) => boolean): void;

/** Runs the task under a lock that all windows share; the others wait. */
export declare function withWindowLock<T>(name: string, task: () => Promise<T>): Promise<T>;

/** Runs the task; resolves to undefined instead while one of this name is running, in any window. */
export declare function unlessRunning<T>(name: string, task: () => Promise<T>): Promise<T | undefined>;

/** Maximum delay in milliseconds until other windows see a stored value. */
export declare const STORAGE_LAG_MS: number;
