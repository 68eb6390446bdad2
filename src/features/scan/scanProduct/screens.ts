import { lazyScreen } from '@/components/screen/lazyScreen';

export const ScanProductScreen = lazyScreen(
  async () => (await import('./screens/ScanProductScreen')).ScanProductScreen,
);
export const TypeBarcodeScreenConnected = lazyScreen(
  async () => (await import('./screens/TypeBarcodeScreenConnected')).TypeBarcodeScreenConnected,
);
