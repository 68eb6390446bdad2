/*
 * Gives the search and result screens of both shops to `lazyScreen` as dynamic imports. The
 * grocery and the wine variant of a screen are different exports of the same module, so they share
 * one import.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ProductSearchScreenConnected = lazyScreen(
  async () => (await import('./screens/ProductSearchScreenConnected')).ProductSearchScreenConnected,
);
export const ProductSearchResultScreen = lazyScreen(
  async () => (await import('./screens/ProductSearchResultScreen')).ProductSearchResultScreen,
);
export const AdegaProductSearchScreenConnected = lazyScreen(
  async () => (await import('./screens/ProductSearchScreenConnected')).AdegaProductSearchScreenConnected,
);
export const AdegaProductSearchResultScreen = lazyScreen(
  async () => (await import('./screens/ProductSearchResultScreen')).AdegaProductSearchResultScreen,
);
