/**
 * Reloads nothing and runs each task at once without a lock, so even two tasks of one name may
 * overlap.
 */
export const restartWindow = () => {};

export const restartAfterChangeElsewhere = () => {};

export const withWindowLock = <T>(_: string, task: () => Promise<T>) => task();

export const unlessRunning = <T>(_: string, task: () => Promise<T>) => task();

export const STORAGE_LAG_MS = 0;
