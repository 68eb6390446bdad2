/*
 * Wraps three product pages in `lazyScreen`, so that each page's module is loaded through its own
 * dynamic import and not together with this one. The wine store reuses the department page.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const StoreProductDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/StoreProductDetailScreenConnected')).StoreProductDetailScreenConnected,
);
export const DepartmentProductDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/DepartmentProductDetailScreenConnected')).DepartmentProductDetailScreenConnected,
);
export const ProductDetailcreenConnected = lazyScreen(
  async () => (await import('./screens/ProductDetailcreenConnected')).ProductDetailcreenConnected,
);
/** `departmentPropsOf` holds what differs in the wine store. */
export const AdegaProductDetailScreenConnected = DepartmentProductDetailScreenConnected;
