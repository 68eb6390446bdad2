/*
 * Defers loading the reader's screen to a dynamic import.
 */
import { lazyScreen } from '@/components/screen/lazyScreen';

export const QrCodeReaderScreenConnected = lazyScreen(
  async () => (await import('./screens/QrCodeReaderScreenConnected')).QrCodeReaderScreenConnected,
);
