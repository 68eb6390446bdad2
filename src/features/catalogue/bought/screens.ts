/*
 * Puts off importing the bought products' screens. Both come from one module and differ only in
 * the export that is picked.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const AlreadyBoughtScreenConnected = lazyScreen(
  async () => (await import('./screens/AlreadyBoughtScreenConnected')).AlreadyBoughtScreenConnected,
);
export const AdegaAlreadyBoughtScreenConnected = lazyScreen(
  async () => (await import('./screens/AlreadyBoughtScreenConnected')).AdegaAlreadyBoughtScreenConnected,
);
