export const restartWindow = () => location.reload();

export function restartAfterChangeElsewhere(key: string, mustRestart: (text: string | null) => boolean) {
  // The window that writes receives no `storage` event.
  globalThis.addEventListener('storage', (event) => {
    if (event.key === key && mustRestart(event.newValue)) restartWindow();
  });
}

// Pages without HTTPS have no locks.
const locks = () => (globalThis.navigator as { locks?: LockManager }).locks;

export const withWindowLock = async <T>(name: string, task: () => Promise<T>): Promise<T> =>
  locks()?.request(name, task) ?? task();

export const unlessRunning = async <T>(name: string, task: () => Promise<T>): Promise<T | undefined> =>
  locks()?.request(name, { ifAvailable: true }, async (lock) => (lock ? task() : undefined)) ?? task();

// Measured on a busy machine, where 300 ms were too short.
export const STORAGE_LAG_MS = 2000;
