/*
 * Wraps each screen's dynamic import in lazyScreen, so that importing this module doesn't load the
 * screens themselves. Each loader picks the named export.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const CameraScreenConnected = lazyScreen(
  async () => (await import('./screens/CameraScreenConnected')).CameraScreenConnected,
);
export const ScanProductScreen = lazyScreen(
  async () => (await import('./screens/ScanProductScreen')).ScanProductScreen,
);
export const TypeBarcodeScreenConnected = lazyScreen(
  async () => (await import('./screens/TypeBarcodeScreenConnected')).TypeBarcodeScreenConnected,
);
