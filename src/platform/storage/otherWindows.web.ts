export function restartWhenRemovedElsewhere(key: string) {
  // The window that changes the storage does not hear of it.
  globalThis.addEventListener('storage', (event) => {
    if (event.key === key && event.newValue === null) location.reload();
  });
}

// A page that came without https has no locks.
export const inOneWindow = async <T>(name: string, task: () => Promise<T>): Promise<T> => {
  const { locks } = globalThis.navigator as { locks?: LockManager };
  return locks ? locks.request(name, task) : task();
};
