/*
 * Puts both product list screens behind dynamic imports, so that a screen's module loads when
 * lazyScreen calls its loader.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const ProductsListScreenConnected = lazyScreen(
  async () => (await import('./productsList/ProductsListScreenConnected')).ProductsListScreenConnected,
);
export const DepartmentProductsListScreenConnected = lazyScreen(
  async () =>
    (await import('./productsList/DepartmentProductsListScreenConnected')).DepartmentProductsListScreenConnected,
);
