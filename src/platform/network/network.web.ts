/*
 * Reports the browser's connection from `navigator.onLine` and the window's online and offline
 * events.
 */
import type { NetworkState } from './network';

/**
 * Only an explicit false counts as offline, so a missing `onLine` means connected.
 */
const state = (): NetworkState => ({ type: 'other', isConnected: navigator.onLine !== false, details: null });

// A browser could only find out through a third-party service.
export const ipAddress = () => Promise.resolve('0.0.0.0');

export const networkState = () => Promise.resolve(state());

export function onNetworkChange(listener: (state: NetworkState) => void) {
  // Removal needs the same function reference that was added.
  const notify = () => listener(state());
  globalThis.addEventListener?.('online', notify);
  globalThis.addEventListener?.('offline', notify);
  notify();
  return () => {
    globalThis.removeEventListener?.('online', notify);
    globalThis.removeEventListener?.('offline', notify);
  };
}
