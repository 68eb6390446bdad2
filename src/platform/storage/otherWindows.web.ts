export function restartWhenRemovedElsewhere(key: string) {
  // The window that changes the storage does not hear of it.
  globalThis.addEventListener('storage', (event) => {
    if (event.key === key && event.newValue === null) location.reload();
  });
}
