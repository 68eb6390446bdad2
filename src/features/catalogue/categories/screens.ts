/*
 * Defers the import of the category detail screen's module through lazyScreen.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const CategoryDetailScreenConnected = lazyScreen(
  async () => (await import('./screens/CategoryDetailScreenConnected')).CategoryDetailScreenConnected,
);
