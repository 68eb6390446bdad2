export const restartWindow = () => location.reload();

export function restartAfterChangeElsewhere(key: string, mustRestart: (text: string | null) => boolean) {
  // The window that writes gets no `storage` event.
  globalThis.addEventListener('storage', (event) => {
    if (event.key === key && mustRestart(event.newValue)) restartWindow();
  });
}

// A page that came without https has no locks.
export const withWindowLock = async <T>(name: string, task: () => Promise<T>): Promise<T> => {
  const { locks } = globalThis.navigator as { locks?: LockManager };
  return locks ? locks.request(name, task) : task();
};

// Measured on a busy machine, where 300 were too few.
export const STORAGE_LAG_MS = 2000;
