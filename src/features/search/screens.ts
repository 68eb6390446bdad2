import { lazyScreen } from '@/components/screen/lazyScreen';

export const ProductSearchScreenConnected = lazyScreen(
  async () => (await import('./screens/ProductSearchScreenConnected')).ProductSearchScreenConnected,
);
