/*
 * Wraps two search screens so that their modules are imported when lazyScreen runs the callback,
 * not with this module.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ProductSearchScreenConnected = lazyScreen(
  async () => (await import('./screens/ProductSearchScreenConnected')).ProductSearchScreenConnected,
);
export const ProductSearchResultScreen = lazyScreen(
  async () => (await import('./screens/ProductSearchResultScreen')).ProductSearchResultScreen,
);
