/*
 * Wraps both product list screens in `lazyScreen`; each module is imported only when its function
 * is called.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ProductsListScreenConnected = lazyScreen(
  async () => (await import('./listPage/ProductsListScreenConnected')).ProductsListScreenConnected,
);
export const DepartmentProductsListScreenConnected = lazyScreen(
  async () => (await import('./listPage/DepartmentProductsListScreenConnected')).DepartmentProductsListScreenConnected,
);
